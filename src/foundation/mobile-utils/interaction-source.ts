import { InteractionSourceEnum } from '@/api-client/enums';
import { isAndroid, isIOS } from './platform-flags';

/**
 * Tells the portal where a visit came from. A Huawei phone reports Android and counts as such; the portal's
 * Huawei values are for what is neither Android nor iOS.
 */
export function resolveInteractionSource(fromPushNotification: boolean): InteractionSourceEnum {
  if (isIOS) {
    return fromPushNotification ? InteractionSourceEnum.IosPushNotification : InteractionSourceEnum.IosApp;
  }
  if (isAndroid) {
    return fromPushNotification
      ? InteractionSourceEnum.AndroidPushNotification
      : InteractionSourceEnum.AndroidApp;
  }
  return fromPushNotification
    ? InteractionSourceEnum.HuaweiPushNotification
    : InteractionSourceEnum.HuaweiApp;
}

/** The same for homes that come soon, which know neither push messages nor other systems. */
export function calculateCasePreviewInteractionSource(): InteractionSourceEnum | undefined {
  return isIOS || isAndroid ? resolveInteractionSource(false) : undefined;
}
