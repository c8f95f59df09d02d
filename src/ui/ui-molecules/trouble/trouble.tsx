import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/ui-atoms/button/button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { useLargerOnTablets } from '@/ui/ui-atoms/text/use-larger-on-tablets';
import { COLORS } from '@/ui-assets/colors';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import type { IconStyle } from '@/ui-assets/icon/icon.types';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type TroubleProps = {
  icon: IconName;
  iconStyle?: IconStyle;
  title: string;
  text: string;
  /** Among other things, whose texts are no larger on tablets. */
  isPartOfPage?: boolean;
  onTryAgain: () => void;
  /** Other ways on. */
  children?: ReactNode;
};

/** Says what went wrong, in the middle of the page or of the part of it that failed. */
export function Trouble({
  icon,
  iconStyle,
  title,
  text,
  isPartOfPage = false,
  onTryAgain,
  children,
}: TroubleProps) {
  const sized = useLargerOnTablets();
  return (
    <View style={styles.column}>
      <Icon name={icon} size="custom" style={[styles.icon, iconStyle]} />
      <Heading level={1} style={[styles.title, isPartOfPage ? TYPE.lead : sized(16)]}>
        {title}
      </Heading>
      <Text style={[styles.text, isPartOfPage ? TYPE.body : sized(14)]}>{text}</Text>
      <View style={styles.actions}>
        <View style={styles.button}>
          <Button variant="secondary" fullWidth onPress={onTryAgain}>
            Prøv igen
          </Button>
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: SPACING.xl },
  icon: { width: 86, height: 86, marginBottom: SPACING.lg },
  title: { fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
  text: { maxWidth: 400, marginTop: SPACING.xs, textAlign: 'center', color: COLORS.content.secondary },
  actions: { alignItems: 'center', alignSelf: 'stretch', gap: SPACING.md, marginTop: SPACING.xl },
  button: { width: '80%', maxWidth: 250 },
});
