import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { MobileUiButton } from '@/legacy-ui/atoms/mobile-ui-button/mobile-ui-button';
import { colors } from '@/legacy-ui/tokens/colors';
import { PlainPage } from '../plain-page';

type ErrorPageProps = {
  onTryAgain: () => void;
  /** Other ways on. */
  children?: ReactNode;
};

export function ErrorPage({ onTryAgain, children }: ErrorPageProps) {
  return (
    <PlainPage
      icon="info_small"
      iconStyle={{ color: colors.red }}
      title="Hov, noget gik galt"
      text="Der skete desværre en fejl."
    >
      <MobileUiButton title="Prøv igen" style={styles.button} onPress={onTryAgain} />
      {children}
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  button: { width: 255, maxWidth: '100%' },
});
