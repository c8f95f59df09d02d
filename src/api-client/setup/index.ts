export { CaseDistinction, EnergyLabel } from '@/api-client/enums';
export { createConfiguration } from './create-configuration';
export * from './factories';
export { setupInterceptors } from './setup-interceptors';
