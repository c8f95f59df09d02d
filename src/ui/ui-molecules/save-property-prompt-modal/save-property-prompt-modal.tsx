import { StyleSheet, View } from 'react-native';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { SheetActions } from '@/ui/hosts/sheet/sheet-actions';
import { Button } from '@/ui/ui-atoms/button/button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type SavePropertyPromptModalProps = {
  isVisible: boolean;
  onSave: () => void;
  onCancel: () => void;
};

const TITLE = 'Følg boligen';

export function SavePropertyPromptModal({ isVisible, onSave, onCancel }: SavePropertyPromptModalProps) {
  return (
    <Dialog isVisible={isVisible} label={TITLE} maxWidth={328} style={styles.content}>
      <View style={styles.head}>
        <View style={styles.circle}>
          <Icon name="Heart" style={styles.heart} />
        </View>
        <Heading level={2} style={styles.title}>
          {TITLE}
        </Heading>
      </View>
      <Text style={styles.text}>
        Få straks besked via push eller email, når der er prisændringer, "Åbent hus", når boligen tages af
        markedet, eller når salgsprisen er tilgængelig.
      </Text>
      <SheetActions text="Annuller" onPressText={onCancel}>
        <Button variant="secondary" onPress={onSave}>
          Gem boligen
        </Button>
      </SheetActions>
    </Dialog>
  );
}

export default SavePropertyPromptModal;

const styles = StyleSheet.create({
  content: { gap: SPACING.lg },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 39,
    height: 39,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.red.primary,
  },
  heart: { color: COLORS.white },
  title: { ...TYPE.title, flex: 1, fontWeight: 'bold', color: COLORS.content.primary },
  text: { ...TYPE.body, color: COLORS.content.secondary },
});
