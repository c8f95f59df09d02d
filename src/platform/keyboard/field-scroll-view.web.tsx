import { ScrollView, type ScrollViewProps } from 'react-native';

/** Scrolls fields. Browsers keep the one that is typed into in sight. */
export function FieldScrollView(props: ScrollViewProps) {
  return <ScrollView {...props} keyboardShouldPersistTaps="handled" />;
}
