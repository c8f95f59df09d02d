import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { ConsentAlert } from '@/ui/ui-organisms/consent-alert/consent-alert';

const LABELS = {
  searches: 'Giv os lov til at sende dig nyt om dine gemte søgninger.',
  homes: 'Giv os lov til sende dig nyt om dine gemte boliger.',
} as const;

type ConsentQuestionProps = { about: keyof typeof LABELS; style?: StyleProp<ViewStyle>; onClose: () => void };

/** Asks for leave to send news about what people have saved, and leads to where they give it. */
export function ConsentQuestion({ about, style, onClose }: ConsentQuestionProps) {
  const { navigate } = useNavigation();
  return (
    // Another question takes the place of the first as a new one does.
    <Animated.View key={about} entering={ENTERING} exiting={FadeOutDown} style={style}>
      <ConsentAlert
        label={LABELS[about]}
        onPress={() => navigate('More', { screen: 'MoreConsent' })}
        onRemove={onClose}
      />
    </Animated.View>
  );
}

const ENTERING = FadeInDown.delay(200).duration(250);
