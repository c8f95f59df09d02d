/** "12 34 56 78", without the code of the country. */
export function formatPhoneNumber(phone: string | number): string {
  return (
    String(phone)
      // Denmark's code comes first: "+4512345678" without a space would lose a digit to a longer one.
      .replace(/\+45|\+\d{1,3}|\s/g, '')
      .replace(/(?!^)(?=(..)+$)/g, ' ')
  );
}
