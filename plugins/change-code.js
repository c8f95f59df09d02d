/**
 * Changes a piece of generated code. Where that is done already, as `expo prebuild --no-clean` goes over an earlier
 * project, it stays so. Where new versions of the packages generate something else, no project comes out.
 */
module.exports = (code, before, after) => {
  if (code.includes(after)) return code;
  if (!code.includes(before))
    throw new Error(`No longer generated:\n${before}\n\nSo this has no place:\n${after}`);
  return code.replace(before, () => after);
};
