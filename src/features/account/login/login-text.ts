import { StyleSheet } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';

export const LOGIN_TEXT = StyleSheet.create({
  title: { ...TYPE.headline, fontWeight: 'bold', color: COLORS.content.primary },
  body: { ...TYPE.lead, color: COLORS.content.secondary },
  link: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  error: { ...TYPE.small, color: COLORS.red.primary },
});
