import { StyleSheet, View } from 'react-native';
import { FlashMessageType } from '@/domain/shared-constants/flash-message';
import { toastsQuery } from '@/foundation/mobile-toasts/toasts-query';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { useStatusBarHeight } from '@/platform/status-bar/use-status-bar-height';
import { useStored } from '@/state/use-stored';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { Toast } from '@/ui/ui-molecules/toast/toast';
import { SPACING } from '@/ui-assets/spacing';

/** Draws all toasts above everything else. What lies beside them can still be touched. */
export function Toasts() {
  const toasts = useStored(toastsQuery.toasts$);
  return (
    // It stays when it is empty: the last toast still has to leave, and screen readers watch it for new ones.
    <View aria-live="polite" pointerEvents="box-none" style={[styles.column, { top: useStatusBarHeight() }]}>
      {toasts.map((toast) => (
        <FailAlone key={toast.id}>
          <Toast
            title={toast.title}
            message={toast.message}
            type={toast.type}
            variant={toast.variant}
            imageUrl={toast.imageUrl}
            // Nothing else takes an error away, and it may lie over a button.
            onClose={
              toast.type === FlashMessageType.Error ? () => toastsService.closeToast(toast) : undefined
            }
          />
        </FailAlone>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    right: 0,
    left: 0,
    alignItems: 'center',
    gap: SPACING.xs,
    padding: SPACING.sm,
  },
});
