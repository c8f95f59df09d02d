/**
 * Sets how many results a search asks for at once.
 */
export const searchCasesPerPage = 50;
export const searchCasesMaxPerPage = 1000;
export const searchPreviewsPerPage = 50;
