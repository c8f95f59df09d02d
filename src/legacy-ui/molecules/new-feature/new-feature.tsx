/*
 * Draws a small badge that opens a full overlay with a title, a description and an OK button.
 * Whether it is open is local state: pressing the badge sets it, and both the overlay's own
 * `onClose` and the OK button clear it. `Badge` is drawn twice, in the button and again in the
 * corner of the opened box. Nothing is reported to the owner, so whether the news has been read is
 * not known outside.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Overlay } from '@/ui/hosts/sheet-host/overlay';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { colors } from '../../tokens/colors';
import { shadows } from '../../tokens/shadows';
import { rounded, spacings } from '../../tokens/sizes';

export type NewFeatureProps = { title: string; description: string };

/** A badge that tells of something new when it is pressed. */
export function NewFeature({ title, description }: NewFeatureProps) {
  // Starts closed at each mount and is not stored, so the badge can be opened again and again.
  const [isOpen, setIsOpen] = useState(false);
  // Laid over `ground`, so that the scroll view takes the size of the window and its background
  // fills the overlay. The box can then be centred within the whole window.
  const window = useDimensions('window');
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
      <Overlay isVisible={isOpen} label={title} placement="full" onClose={close}>
        <ScrollView style={[styles.ground, window]} contentContainerStyle={styles.middle}>
          <View style={styles.box}>
            <View style={styles.corner}>
              <Badge />
            </View>
            <MobileUiIcon name="house_tree" style={styles.icon} />
            <Heading type="large" textStyle={styles.text}>
              {title}
            </Heading>
            <MobileUiText textStyle={styles.text}>{description}</MobileUiText>
            <MobileUiButton title="OK" style={styles.ok} onPress={close} />
          </View>
        </ScrollView>
      </Overlay>
    </>
  );
}

/**
 * Plain drawing with no press handling of its own, which is why it can also stand inside the
 * opened box. The button around it carries the spoken label, with the title in it.
 */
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

/**
 * In `mark` the negative margin pulls the round "i" in over the end of the pill. In `middle`,
 * `flexGrow` lets the content fill the scroll view, so a short box is centred while a tall one can
 * still be scrolled.
 */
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
  ground: { backgroundColor: colors.grayBackground },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: spacings.medium },
  box: {
    alignItems: 'center',
    gap: spacings.small,
    width: '83%',
    padding: spacings.small,
    borderRadius: rounded.base,
    backgroundColor: colors.white,
    ...shadows.base,
  },
  corner: { alignSelf: 'flex-end' },
  icon: { width: 120, height: 120, color: colors.red },
  text: { textAlign: 'center' },
  ok: { width: '100%' },
});
