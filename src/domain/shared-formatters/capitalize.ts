export function capitalize(text: string | null | undefined): string {
  return text ? text.replace(/^./u, (first) => first.toLocaleUpperCase('da-DK')) : '';
}
