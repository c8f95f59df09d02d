export { RemoteConfigParam } from './remote-config-param';
export { RemoteConfigQuery, remoteConfigQuery } from './remote-config-query';
export { RemoteConfigService, remoteConfigService } from './remote-config-service';
