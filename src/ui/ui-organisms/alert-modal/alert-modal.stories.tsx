import { StyleSheet, View } from 'react-native';
import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { settings } from '@/settings';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { AlertModal } from './alert-modal';

type Props = React.ComponentProps<typeof AlertModal>;

export default { title: 'Organisms/AlertModal', component: AlertModal } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  render: () => (
    <Opener label="Open alert">
      {(isVisible, close) => (
        <AlertModal isVisible={isVisible} onOK={close} onCancel={close}>
          <View style={styles.row}>
            <View style={styles.texts}>
              <Text style={styles.title}>Du forlader nu appen</Text>
              <Text style={styles.text}>Linket tager dig til en side på {settings.webDomain}.</Text>
            </View>
            <Icon name="External" size="md" style={{ color: COLORS.content.primary }} />
          </View>
        </AlertModal>
      )}
    </Opener>
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
  title: { fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: COLORS.content.primary },
  text: { fontSize: 12, lineHeight: 20, color: COLORS.content.primary },
});
