export * from './drawings';
export * from './line-icons';
