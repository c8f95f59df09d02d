import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { Heading } from '../heading/heading';
import { PressArea } from '../press-area/press-area';
import { Text } from '../text/text';

type CaseDescriptionProps = { title?: string; body?: string; onReadMore?: () => void };

const LONGEST_BODY = 170;

export function CaseDescription({ title, body, onReadMore }: CaseDescriptionProps) {
  return (
    <View style={styles.description}>
      {!!title && (
        <Heading level={2} style={styles.title}>
          {title}
        </Heading>
      )}
      {!!body && <Text style={styles.body}>{shortened(body)}</Text>}
      <PressArea role="link" reach={11} style={styles.link} onPress={onReadMore}>
        <Text style={styles.linkText}>Læs mere hos ejendomsmægler</Text>
        <Icon name="External" size="sm" />
      </PressArea>
    </View>
  );
}

export default CaseDescription;

function shortened(body: string) {
  return body.length > LONGEST_BODY ? `${body.slice(0, LONGEST_BODY)}...` : body;
}

const styles = StyleSheet.create({
  description: { gap: SPACING.md },
  title: { ...TYPE.headline, fontWeight: 'bold', color: COLORS.content.primary },
  body: { ...TYPE.body, color: COLORS.content.secondary },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: SPACING.xs },
  linkText: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
});
