export * from './entity-store';
export * from './persist-store';
export * from './use-observable';
