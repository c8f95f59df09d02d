import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Realtor } from '@/api-client/records/realtor';
import { ReferralBar } from '@/ui/ui-molecules/referral-bar/referral-bar';
import { COLORS } from '@/ui-assets/colors';

type RealtorBarProps = {
  realtor?: Realtor;
  /** What the button says, where it is not the usual. */
  label?: string;
  onSeeAtRealtor: () => void;
};

/** Stays at the bottom of the screen while the page above it is scrolled. */
export function RealtorBar({ realtor, label, onSeeAtRealtor }: RealtorBarProps) {
  const { bottom } = useSafeAreaInsets();
  const { logo, name } = realtor?.realtorBranch ?? {};
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <ReferralBar
        logoUri={logo?.imageSources[0]?.url}
        realtorName={name}
        label={label}
        onSeeAtRealtor={onSeeAtRealtor}
      />
    </View>
  );
}

/** Some pages leave the bar out when it would have neither logo nor name. */
export function hasBranch(realtor: RealtorBarProps['realtor']) {
  const { logo, name } = realtor?.realtorBranch ?? {};
  return !!logo?.imageSources[0]?.url && !!name;
}

const styles = StyleSheet.create({ bar: { backgroundColor: COLORS.white } });
