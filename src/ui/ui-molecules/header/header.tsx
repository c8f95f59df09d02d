import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { TYPE } from '@/ui-assets/type';

type HeaderProps = { title: string; onBack: () => void };

export function Header({ title, onBack }: HeaderProps) {
  return (
    <View style={styles.row}>
      <PressArea aria-label="Tilbage" reach={10} onPress={onBack}>
        <Icon name="ArrowLeft" size="md" style={styles.arrow} />
      </PressArea>
      <Heading level={1} style={styles.title}>
        {title}
      </Heading>
    </View>
  );
}

export default Header;

const ARROW_WIDTH = 24;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  arrow: { color: COLORS.content.primary },
  title: {
    ...TYPE.lead,
    flex: 1,
    // As wide as the arrow, so that the title stands in the middle of the whole row.
    marginRight: ARROW_WIDTH,
    fontWeight: 'bold',
    textAlign: 'center',
    color: COLORS.content.primary,
  },
});
