import { useAppUpdate } from '@/foundation/app-update-context';
import {
  ForceUpdateModal,
  type ForceUpdateModalProps,
} from '@/ui/ui-organisms/force-update-modal/force-update-modal';

export function ForceUpdate({ navigation }: Pick<ForceUpdateModalProps, 'navigation'>) {
  const { suggestedUpdate, requiresUpdate, toggleSuggestedUpdate } = useAppUpdate();
  return (
    <ForceUpdateModal
      navigation={navigation}
      suggestedUpdate={suggestedUpdate}
      requiresUpdate={requiresUpdate}
      toggleSuggestedUpdate={toggleSuggestedUpdate}
    />
  );
}
