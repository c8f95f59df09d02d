// Finds files and exports in `src/` that neither the app nor a list of public names needs. An export that only its own
// file needs may stay for tests and stories, where one imports it. It follows names from declaration to declaration,
// and never asks for types.
import { readdirSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import * as ts from 'typescript/ast';
import { API } from 'typescript/sync';

const ENTRIES = ['index.ts', 'src/platform/install.web.ts'];
const LIST_OF_PUBLIC_NAMES = /\/index\.ts$/;
/** Public as well, though in no list of their library. */
const PUBLIC_FILES = [
  'src/api-client/request/request-functions.ts',
  'src/data-access/web-site/foreclosures/foreclosure-summary-factory.ts',
  'src/data-access/web-site/search/distinct-search-params.ts',
  'src/foundation/mobile-app-state/navigation-ref.ts',
  'src/legacy-ui/hooks/use-previous-sold-addresses.ts',
  'src/shell/catalogue-toggle.tsx',
];
const FOR_TESTS_AND_STORIES =
  /\.(test|stories)\.tsx?$|-for-tests\.tsx?$|^src\/(catalogue|domain\/samples)\/|\/icons-gallery\.tsx$/;

/**
 * What needs what. "a.ts" stands for what the file does when it is loaded, "a.ts:b" for what it calls b itself,
 * "a.ts#b" for what it exports as b, and "a.ts#*" for all that it exports.
 */
const needs = new Map();
const compiler = new API();
const allFiles = ['src', 'sample-backend', 'journeys', 'scripts'].flatMap(codeIn);
const filesByPlace = Map.groupBy(allFiles, (file) =>
  file.replace(/(\.(web|native|ios|android))?\.tsx?$/, ''),
);
for (const file of new Set([...ENTRIES, ...allFiles])) readFile(file);

const isOfTheApp = (file) => file.startsWith('src/') && !FOR_TESTS_AND_STORIES.test(file);
const files = allFiles.filter(isOfTheApp);
const listsOfPublicNames = files.filter((file) => LIST_OF_PUBLIC_NAMES.test(file));
const needed = allNeededBy([...ENTRIES, ...PUBLIC_FILES, ...listsOfPublicNames]);
const neededBesides = allNeededBy(allFiles.filter((file) => !isOfTheApp(file)));

const unneeded = files.flatMap((file) => (needed.has(file) ? unneededExports(file) : [file]));
if (unneeded.length > 0) {
  console.error(`Neither the app nor a list of public names needs\n  ${unneeded.join('\n  ')}`);
  process.exitCode = 1;
}

function codeIn(folder) {
  return readdirSync(folder, { recursive: true })
    .map((file) => `${folder}/${file.replaceAll('\\', '/')}`)
    .filter((file) => /(?<!\.d)\.tsx?$/.test(file))
    .sort();
}

function allNeededBy(starts) {
  // Grows while it is gone through.
  const found = new Set(starts.map((file) => `${file}#*`));
  for (const name of found) for (const other of needs.get(name) ?? []) found.add(other);
  return found;
}

function unneededExports(file) {
  return [...needs.get(`${file}#*`)].filter((name) => {
    const [origin, exported] = name.split('#');
    const isForTests = needed.has(`${file}:${exported}`) && neededBesides.has(name);
    // A default repeats a name.
    const isWanted = exported === 'default' || needed.has(name) || isForTests;
    return origin === file && exported && !isWanted;
  });
}

function readFile(file) {
  addNeed(`${file}#*`, file);
  const { sourceFile } = compiler.createSourceFileFromFile(file);
  for (const statement of sourceFile.statements) {
    if (ts.isImportDeclaration(statement)) readImport(file, statement);
    else if (ts.isExportDeclaration(statement)) readExportList(file, statement);
    else readCode(file, statement);
  }
}

function readImport(file, { moduleSpecifier, importClause }) {
  for (const source of filesBehind(moduleSpecifier.text, file)) {
    const { name, namedBindings } = importClause ?? {};
    if (!importClause) addNeed(file, `${source}#*`);
    if (name) addNeed(`${file}:${name.text}`, `${source}#default`);
    if (namedBindings?.name) addNeed(`${file}:${namedBindings.name.text}`, `${source}#*`);
    for (const { name, propertyName = name } of namedBindings?.elements ?? []) {
      addNeed(`${file}:${name.text}`, `${source}#${propertyName.text}`);
    }
  }
}

function readExportList(file, { moduleSpecifier, exportClause }) {
  const sources = moduleSpecifier
    ? filesBehind(moduleSpecifier.text, file).map((source) => `${source}#`)
    : [`${file}:`];
  for (const source of sources) {
    if (!exportClause) addNeed(`${file}#*`, `${source}*`);
    for (const { name, propertyName = name } of exportClause?.elements ?? []) {
      addExport(file, name.text, source + propertyName.text);
    }
  }
}

function readCode(file, statement) {
  const names = declaredNames(statement);
  const kinds = statement.modifiers?.map(({ kind }) => kind) ?? [];
  const isDefault = ts.isExportAssignment(statement) || kinds.includes(ts.SyntaxKind.DefaultKeyword);
  if (isDefault) addExport(file, 'default', `${file}:${names[0] ?? 'default'}`);
  else if (kinds.includes(ts.SyntaxKind.ExportKeyword)) {
    for (const name of names) addExport(file, name, `${file}:${name}`);
  }

  // A statement that declares nothing runs when the file is loaded.
  const users =
    isDefault && names.length === 0 ? [`${file}:default`] : names.map((name) => `${file}:${name}`);
  for (const name of namesUsedIn(statement, file)) {
    for (const user of users.length > 0 ? users : [file]) addNeed(user, name);
  }
}

function namesUsedIn(node, file) {
  if (ts.isIdentifier(node)) return [`${file}:${node.text}`];
  const names = filesBehind(loadedPath(node), file).map((source) => `${source}#*`);
  node.forEachChild((child) => {
    // "a.b" and "{ b: a }" use a alone, while "{ a }" does use a.
    const isLabel = ts.isIdentifier(child) && child === node.name && !ts.isShorthandPropertyAssignment(node);
    if (!isLabel) names.push(...namesUsedIn(child, file));
  });
  return names;
}

/** Of "import('./a')" and "require('./a')", in code and in types. */
function loadedPath(node) {
  if (ts.isImportTypeNode(node)) return node.argument.literal.text;
  const isLoading =
    ts.isCallExpression(node) &&
    (node.expression.kind === ts.SyntaxKind.ImportKeyword || node.expression.text === 'require');
  return isLoading ? node.arguments[0].text : undefined;
}

function declaredNames(statement) {
  const declarations = statement.declarationList?.declarations ?? [statement];
  return declarations.flatMap(({ name }) => boundNames(name));
}

function boundNames(name) {
  if (!name) return [];
  return name.elements ? name.elements.flatMap((element) => boundNames(element.name)) : [name.text];
}

/** None for a package. Several where a platform has a file of its own. */
function filesBehind(path = '', file) {
  const place = path.startsWith('@/') ? path.replace('@', 'src') : join(dirname(file), path);
  return /^(@\/|\.)/.test(path) ? (filesByPlace.get(place) ?? filesByPlace.get(`${place}/index`) ?? []) : [];
}

function addExport(file, name, meaning) {
  addNeed(`${file}#*`, `${file}#${name}`);
  addNeed(`${file}#${name}`, meaning);
  addNeed(`${file}#${name}`, file);
}

function addNeed(user, name) {
  if (!needs.has(user)) needs.set(user, new Set());
  needs.get(user).add(name);
}
