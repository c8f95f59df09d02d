import { StyleSheet } from 'react-native';
import { SPACING } from '@/ui-assets/spacing';

export const FORM = StyleSheet.create({
  // The gap has room for what is wrong with the field above it.
  fields: { gap: 28, marginTop: SPACING.lg, marginBottom: SPACING.xs },
});
