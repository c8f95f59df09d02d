import type { ReactNode } from 'react';
import { COLORS } from '@/ui-assets/colors';
import { PlainPage } from '../plain-page';

type ErrorPageProps = {
  onTryAgain: () => void;
  /** Other ways on. */
  children?: ReactNode;
};

export function ErrorPage(ways: ErrorPageProps) {
  return (
    <PlainPage
      icon="info_small"
      iconStyle={{ color: COLORS.red.primary }}
      title="Hov, noget gik galt"
      text="Der skete desværre en fejl."
      {...ways}
    />
  );
}
