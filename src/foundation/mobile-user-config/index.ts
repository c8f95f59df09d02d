export { USER_MAX_TRAVEL_TIME_CALCULATIONS, UserConfigQuery, userConfigQuery } from './user-config-query';
export { UserConfigService, userConfigService } from './user-config-service';
export { UserConfig, type UserConfigState, userConfigPersist, userConfigStore } from './user-config-store';
