import { BackHandler } from 'react-native';
import type { BackButton } from './back-button';

export const phoneBackButton: Partial<BackButton> = {
  onPress: (listener) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};
