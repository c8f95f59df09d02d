/** What somebody types into in a browser. */
export function focusedField(): HTMLInputElement | undefined {
  const { activeElement } = document;
  return activeElement instanceof HTMLInputElement ? activeElement : undefined;
}
