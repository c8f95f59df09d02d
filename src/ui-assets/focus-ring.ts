// Phones show by themselves where the focus is; the browser's ring stands in the web version of this file.
export {};
