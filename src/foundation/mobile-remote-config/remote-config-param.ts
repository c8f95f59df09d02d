import { authConfig } from '@/domain/shared-constants/auth-config';

export const RemoteConfigParam = {
  MinimumVersionIOS: 'minimum_version_ios',
  MinimumVersionAndroid: 'minimum_version_android',
  RequiredUserPoolId: 'required_user_pool_id',
  FeatHighlightedCases: 'feat_highlighted_cases',
} as const;

export const DEFAULTS = {
  [RemoteConfigParam.MinimumVersionIOS]: '5.6.1',
  [RemoteConfigParam.MinimumVersionAndroid]: '5.6.1',
  [RemoteConfigParam.RequiredUserPoolId]: authConfig.appClientId,
  [RemoteConfigParam.FeatHighlightedCases]: false,
};
