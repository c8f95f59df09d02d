import { StyleSheet, View } from 'react-native';
import { colors } from '../../tokens/colors';
import { iconSizes, spacings } from '../../tokens/sizes';
import { energySliderLabels } from '../energy-slider/energy-slider-labels';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';

/** The finer labels, such as A2015, are grey. */
export function MobileUiEnergyLabel({ tag }: { tag?: string }) {
  if (!tag) return null;
  const { color } = energySliderLabels.find(({ energyLabel }) => energyLabel === tag) ?? {
    color: colors.grays.DEFAULT,
  };
  return (
    <View
      accessible
      role="img"
      aria-label={`Energimærke ${tag}`}
      style={[styles.square, { backgroundColor: color }]}
    >
      <MobileUiText bold color={colors.white}>
        {tag.toUpperCase()}
      </MobileUiText>
    </View>
  );
}

const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    // Wider only for a label of several letters.
    minWidth: iconSizes.mediumSmall,
    height: iconSizes.mediumSmall,
    marginTop: spacings.micro,
    borderRadius: spacings.micro,
  },
});
