import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Trouble } from '@/ui/ui-molecules/trouble/trouble';
import { Page } from '@/ui/ui-organisms/page/page';

/** One message in the middle of the screen. */
export function PlainPage(message: ComponentProps<typeof Trouble>) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Page.Container>
      <Page.Content>
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom }]}
        >
          <Trouble {...message} />
        </ScrollView>
      </Page.Content>
    </Page.Container>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
