import { StyleSheet, View } from 'react-native';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { Divider } from '@/ui/ui-atoms/divider/divider';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type TimeOnMarketExplanationProps = { isVisible: boolean; onClose: () => void };

export function TimeOnMarketExplanation({ isVisible, onClose }: TimeOnMarketExplanationProps) {
  return (
    <Dialog
      isVisible={isVisible}
      label="Samlet og aktuel liggetid"
      style={styles.content}
      onClose={onClose}
      onBackdropPress={onClose}
    >
      <IconButton aria-label="Luk information" style={styles.close} onPress={onClose}>
        <Icon name="Close" style={styles.closeIcon} />
      </IconButton>
      <Divider gap={0} />
      <Explanation
        title="Samlet liggetid:"
        text="Listen bliver sorteret efter det samlede antal dage, en bolig har været til salg inden for de seneste 3 år."
      />
      <Explanation
        title="Aktuel liggetid:"
        text="Listen bliver sorteret efter det antal dage, en bolig har været til salg hos den nuværende ejendomsmægler. En eventuel tidligere salgsperiode bliver ikke talt med i aktuel liggetid."
      />
    </Dialog>
  );
}

function Explanation({ title, text }: { title: string; text: string }) {
  return (
    <View>
      <Heading level={2} style={styles.title}>
        {title}
      </Heading>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACING.md },
  close: { alignSelf: 'flex-end', marginTop: -SPACING.xs, marginRight: -SPACING.xs },
  closeIcon: { color: COLORS.content.primary },
  title: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  text: { ...TYPE.body, marginTop: SPACING.xxs, color: COLORS.content.secondary },
});
