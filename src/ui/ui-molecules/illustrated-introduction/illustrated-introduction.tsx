import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type IllustratedIntroductionProps = {
  illustration: IconName;
  width: number;
  height: number;
  title: string;
  text: string;
  /** What people can do about it. */
  children?: ReactNode;
};

/** Fills a page that has nothing else to show. */
export function IllustratedIntroduction({
  illustration,
  width,
  height,
  title,
  text,
  children,
}: IllustratedIntroductionProps) {
  return (
    <View style={styles.column}>
      <Icon name={illustration} size="custom" style={{ width, height }} />
      <Heading level={2} style={styles.title}>
        {title}
      </Heading>
      <Text style={styles.text}>{text}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: '35%',
    paddingHorizontal: SPACING.lg,
  },
  title: {
    ...TYPE.title,
    marginTop: SPACING.lg,
    fontWeight: 'bold',
    textAlign: 'center',
    color: COLORS.content.primary,
  },
  text: {
    ...TYPE.lead,
    maxWidth: 400,
    marginTop: SPACING.xs,
    textAlign: 'center',
    color: COLORS.content.secondary,
  },
});
