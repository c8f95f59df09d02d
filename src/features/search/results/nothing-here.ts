/** Where the map shows none of the homes. The list beside it says the same. */
export const NOTHING_HERE = { title: 'Ingen boliger her', text: 'Zoom ud, eller ændr dine filtre.' };
