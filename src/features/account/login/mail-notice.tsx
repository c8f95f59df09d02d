import { StyleSheet, View } from 'react-native';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { LOGIN_TEXT } from './login-text';

type MailNoticeProps = { title: string; text: string };

/** Takes the place of the form that was just sent, so screen readers have to hear of it. */
export function MailNotice({ title, text }: MailNoticeProps) {
  return (
    <View role="alert" style={styles.notice}>
      <Icon name="LoginMailIncoming" size="custom" />
      <Heading level={1} style={[LOGIN_TEXT.title, styles.text]}>
        {title}
      </Heading>
      <Text style={[LOGIN_TEXT.body, styles.text]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: SPACING.md, paddingTop: SPACING.lg },
  text: { textAlign: 'center' },
});
