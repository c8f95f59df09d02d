import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStatusBarHeight } from '@/platform/status-bar/use-status-bar-height';
import { AddressPresentationHeader } from '@/ui/ui-molecules/address-presentation-header/address-presentation-header';
import { SPACING } from '@/ui-assets/spacing';

/** Stands above a page that does not begin with pictures. The way back has the same place as on one that does. */
export function SolidHeader(props: ComponentProps<typeof AddressPresentationHeader>) {
  return (
    <View style={[styles.header, { marginTop: useStatusBarHeight() || SPACING.lg }]}>
      <AddressPresentationHeader {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ header: { justifyContent: 'center', height: 64 } });
