import { type ReactNode, use, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { FlashMessageType } from '@/domain/shared-constants/flash-message';
import { toastsQuery } from '@/foundation/mobile-toasts/toasts-query';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import type { FlashMessage } from '@/foundation/mobile-toasts/toasts-store';
import { TopOfApp } from '@/platform/keyboard/above-keyboard';
import { useStatusBarHeight } from '@/platform/status-bar/use-status-bar-height';
import { useStored } from '@/state/use-stored';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { useDoubleTapGuard } from '@/ui/ui-atoms/press-area/double-tap-guard';
import { Toast } from '@/ui/ui-molecules/toast/toast';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

/**
 * Draws all toasts above the app that it holds. What lies beside them can still be touched. Errors stay, so the app makes
 * way for them: they would lie over the very button by which people want to try again.
 */
export function Toasts({ children }: { children?: ReactNode }) {
  const toasts = useStored(toastsQuery.toasts$);
  const [lastClosed, setLastClosed] = useState<string>();
  const guard = useDoubleTapGuard(lastClosed);
  const [heights, setHeights] = useState<Record<string, number>>({});
  const errorHeights = toasts.filter(isError).flatMap(({ id }) => heights[id] ?? []);
  return (
    <>
      <BelowErrors heights={errorHeights} guard={guard}>
        {children}
      </BelowErrors>
      {/* It stays when it is empty: the last toast still has to leave, and screen readers watch it for new ones. */}
      <View
        aria-live="polite"
        pointerEvents="box-none"
        style={[styles.column, { top: useStatusBarHeight() }]}
      >
        {toasts.map((toast) => (
          <FailAlone key={toast.id}>
            <Toast
              title={toast.title}
              message={toast.message}
              subject={toast.subjects?.flatMap(({ name }) => name || []).join(' · ')}
              type={toast.type}
              variant={toast.variant}
              imageUrl={toast.imageUrl}
              onClose={() => {
                toastsService.closeToast(toast);
                setLastClosed(toast.id);
              }}
              {...(isError(toast) && {
                isLasting: true,
                onLayout: ({ nativeEvent }) =>
                  setHeights((held) => ({ ...held, [toast.id]: nativeEvent.layout.height })),
              })}
            />
          </FailAlone>
        ))}
      </View>
    </>
  );
}

type BelowErrorsProps = { heights: readonly number[]; guard: ViewProps; children: ReactNode };

/** Above it, the phone's own signs are clear of the app too. */
function BelowErrors({ heights, guard, children }: BelowErrorsProps) {
  const insets = use(SafeAreaInsetsContext);
  const statusBarHeight = useStatusBarHeight();
  const isBelow = heights.length > 0;
  const paddingTop = isBelow
    ? heights.reduce((sum, height) => sum + height + GAP, statusBarHeight + PADDING)
    : 0;
  return (
    <SafeAreaInsetsContext value={isBelow && insets ? { ...insets, top: 0 } : insets}>
      <TopOfApp value={paddingTop}>
        <View style={[styles.frame, { paddingTop }]}>
          {/* What is laid over the whole app would ignore the padding alone. */}
          <View {...guard} style={styles.app}>
            {children}
          </View>
        </View>
      </TopOfApp>
    </SafeAreaInsetsContext>
  );
}

function isError({ type }: FlashMessage) {
  return type === FlashMessageType.Error;
}

const GAP = SPACING.xs;
const PADDING = SPACING.sm;

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: COLORS.bg.page },
  app: { flex: 1 },
  column: {
    position: 'absolute',
    right: 0,
    left: 0,
    alignItems: 'center',
    gap: GAP,
    padding: PADDING,
  },
});
