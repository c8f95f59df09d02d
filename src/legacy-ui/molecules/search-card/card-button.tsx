import { colors } from '@/ui/mobile-ui/colors';
import { MobileUiIcon } from '@/ui/mobile-ui/mobile-ui-icon/mobile-ui-icon';
import { Pressable } from '@/ui/mobile-ui/pressable/pressable';
import type { IconName } from '@/ui-assets/icon/icon';
import { TOUCH_TARGET } from '@/ui-assets/spacing';

type CardButtonProps = { 'aria-label': string; icon: IconName; size: number; onPress?: () => void };

/** A red icon beside the title of a search. */
export function CardButton({ 'aria-label': label, icon, size, onPress }: CardButtonProps) {
  return (
    <Pressable aria-label={label} reach={Math.max(0, (TOUCH_TARGET - size) / 2)} onPress={onPress}>
      <MobileUiIcon name={icon} style={{ width: size, height: size, color: colors.red }} />
    </Pressable>
  );
}
