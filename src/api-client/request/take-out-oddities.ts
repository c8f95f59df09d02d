import {
  FIELD_KINDS,
  MEANT_TO_BE_NULL,
  NEEDS_OF_ENTRY,
  NEEDS_OF_RECORD,
  NEVER_EMPTY,
  type Needs,
} from '@/api-client/records/field-kinds';
import type { FieldKind } from '@/api-client/records/kind-by-field';

/**
 * Takes out of an answer what can't be used: fields that hold something else than they should, and records without
 * what they need. So an odd picture leaves its home, and an odd home its list, and the rest stays as it is. Says so
 * in one line.
 *
 * A field that is null is one that the backend has nothing for, as if it were missing: no reader has to tell them apart.
 */
export function takeOutOddities(answer: unknown, source: string): void {
  const taken: string[] = [];
  read(answer, '', '', '', taken);
  if (taken.length > 0) console.warn(`Left out of the answer to ${source}: ${taken.join(', ')}`);
}

/** Gives nothing for a value that can't be used. The owner is the name of the record that it stands in. */
function read(value: unknown, name: string, owner: string, path: string, taken: string[]): unknown {
  const kind = FIELD_KINDS.get(name) ?? FIELD_KINDS.get(`${owner}.${name}`);
  if (Array.isArray(value)) {
    if (kind && kind !== 'list' && kind !== 'recordOrList') return undefined;
    readEntries(value, name, path, taken);
    return value.length === 0 && NEVER_EMPTY.has(name) ? undefined : value;
  }
  if (isRecord(value)) {
    if (kind && kind !== 'record' && kind !== 'recordOrList') return undefined;
    readFields(value, name, path, taken);
    return hasAll(value, NEEDS_OF_RECORD.get(name)) ? value : undefined;
  }
  if (!kind || typeof value === kind) return value;
  return convert(value, kind);
}

function readEntries(list: unknown[], name: string, path: string, taken: string[]) {
  if (path === '' && list.every(isSeries)) {
    list.forEach((series, index) => {
      if (series) readEntries(series, name, `[${index}]`, taken);
    });
    return;
  }
  const needs = NEEDS_OF_ENTRY.get(name);
  const usable = list.filter((entry, index) => {
    const entryPath = `${path}[${index}]`;
    if (isRecord(entry)) readFields(entry, name, entryPath, taken);
    const isUsable = isRecord(entry) ? hasAll(entry, needs) : !needs && entry !== null;
    if (!isUsable) taken.push(entryPath);
    return isUsable;
  });
  if (usable.length < list.length) list.splice(0, list.length, ...usable);
}

/** Statistics come as lists that are told apart by their place, so one without figures, which is null, keeps it. */
function isSeries(entry: unknown): entry is unknown[] | null {
  return entry === null || Array.isArray(entry);
}

function readFields(record: Record<string, unknown>, owner: string, path: string, taken: string[]) {
  for (const [name, value] of Object.entries(record)) {
    if (value === null) {
      if (!MEANT_TO_BE_NULL.has(name)) record[name] = undefined;
      continue;
    }
    const fieldPath = path ? `${path}.${name}` : name;
    const usable = read(value, name, owner, fieldPath, taken);
    if (usable === value) continue;
    record[name] = usable;
    if (usable === undefined) taken.push(fieldPath);
  }
}

/** A number may come as a text, and a text as a number. */
function convert(value: unknown, kind: FieldKind) {
  if (kind === 'string' && typeof value === 'number') return String(value);
  if (kind !== 'number' || typeof value !== 'string' || value.trim() === '') return undefined;
  const number = Number(value);
  return Number.isFinite(number) ? number : undefined;
}

function hasAll(record: Record<string, unknown>, needs: Needs = []) {
  return needs.every((fields) => [fields].flat().some((field) => record[field] !== undefined));
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
