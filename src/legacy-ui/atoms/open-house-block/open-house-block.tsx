import { StyleSheet, View } from 'react-native';
import type { OpenHouse } from '@/api-client/records/case';
import { colors } from '../../tokens/colors';
import { spacings } from '../../tokens/sizes';
import { MobileUiText } from '../mobile-ui-text/mobile-ui-text';
import { formatOpenHouseTime } from './format-open-house-time';

export type OpenHouseBlockProps = {
  type?: 'small' | 'large';
  withRegistration?: boolean;
  /** When it begins. */
  date?: string;
  /** Tells how long it lasts. */
  openHouse?: Pick<OpenHouse, 'duration'>;
};

/** Lies over the left edge of a picture. */
export function OpenHouseBlock({
  type = 'large',
  withRegistration = false,
  date,
  openHouse,
}: OpenHouseBlockProps) {
  if (type === 'small') {
    return (
      <View style={[styles.block, styles.small]}>
        <MobileUiText type="small" bold color={colors.white}>
          Åbent hus
        </MobileUiText>
        {withRegistration && (
          <MobileUiText type="small" color={colors.white}>
            m. tilmelding
          </MobileUiText>
        )}
      </View>
    );
  }
  return (
    <View style={[styles.block, styles.large]}>
      <MobileUiText bold color={colors.white}>
        ÅBENT HUS
      </MobileUiText>
      {withRegistration && <MobileUiText color={colors.white}>med tilmelding</MobileUiText>}
      <MobileUiText color={colors.white}>{formatOpenHouseTime(date, openHouse?.duration)}</MobileUiText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { position: 'absolute', left: 0, backgroundColor: colors.theme.blue.DEFAULT },
  small: {
    top: spacings.micro,
    width: '55%',
    paddingVertical: spacings.micro,
    paddingLeft: spacings.macro,
  },
  large: { bottom: spacings.medium15, padding: spacings.mini },
});
