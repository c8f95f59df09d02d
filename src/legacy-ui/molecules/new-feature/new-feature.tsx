import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { colors } from '../../tokens/colors';
import { rounded, spacings } from '../../tokens/sizes';

export type NewFeatureProps = { title: string; description: string };

/** A badge that tells of something new when it is pressed. */
export function NewFeature({ title, description }: NewFeatureProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Pressable
        noEffect
        aria-label={`Nyt: ${title}`}
        reach={8}
        style={styles.button}
        onPress={() => setIsOpen(true)}
      >
        <Badge />
      </Pressable>
      <Dialog isVisible={isOpen} label={title} style={styles.content} onClose={close}>
        <View style={styles.corner}>
          <Badge />
        </View>
        <MobileUiIcon name="house_tree" style={styles.icon} />
        <Heading type="large" textStyle={styles.text}>
          {title}
        </Heading>
        <MobileUiText textStyle={styles.text}>{description}</MobileUiText>
        <MobileUiButton title="OK" style={styles.ok} onPress={close} />
      </Dialog>
    </>
  );
}

function Badge() {
  return (
    <View style={styles.badge}>
      <View style={styles.pill}>
        <MobileUiText type="small" bold>
          Nyt
        </MobileUiText>
      </View>
      <View style={styles.mark}>
        <MobileUiText bold color={colors.white}>
          i
        </MobileUiText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  badge: { flexDirection: 'row', alignItems: 'center' },
  pill: {
    paddingVertical: spacings.micro,
    paddingLeft: spacings.mini,
    paddingRight: spacings.Small,
    borderRadius: rounded.base,
    backgroundColor: colors.pink,
  },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: spacings.medium,
    height: spacings.medium,
    marginLeft: -spacings.small,
    borderRadius: rounded.full,
    backgroundColor: colors.red,
  },
  content: { alignItems: 'center', gap: spacings.small },
  corner: { alignSelf: 'flex-end' },
  icon: { width: 120, height: 120, color: colors.red },
  text: { textAlign: 'center' },
  ok: { width: '100%' },
});
