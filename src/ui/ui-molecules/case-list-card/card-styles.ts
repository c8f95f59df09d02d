import { StyleSheet } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';

/** The texts of the card of a home. */
export const cardStyles = StyleSheet.create({
  price: { ...TYPE.body, flexShrink: 1, fontWeight: 'bold', color: COLORS.content.primary },
  largePrice: { fontSize: 16 },
  address: { ...TYPE.small, color: COLORS.content.primary },
  largeAddress: { fontSize: 14 },
  detail: { ...TYPE.small, color: COLORS.content.secondary },
});
