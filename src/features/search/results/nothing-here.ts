/** Where the map shows none of the homes. The list beside it says the same. */
export const NOTHING_HERE = { title: 'Ingen boliger her', text: 'Zoom ud, eller ændr dine filtre.' };

/** Where there are none beyond the map, either: no other look at it would help. */
export const NOTHING_ANYWHERE = { title: 'Ingen boliger i søgningen', text: 'Prøv at justere kriterierne.' };
