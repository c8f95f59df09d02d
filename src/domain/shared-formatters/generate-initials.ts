/** Up to two letters for a name or an e-mail address. */
export function generateInitials(nameOrEmail: string): string {
  const name = nameOrEmail.trim();
  const words = name.split(' ');
  if (words.length === 1 && name.includes('@')) return generateInitials(name.slice(0, name.indexOf('@')));

  const initials = words.length === 1 ? name.slice(0, 2) : `${words[0]?.[0]}${words.at(-1)?.[0]}`;
  return initials.toLocaleUpperCase('da-DK');
}
