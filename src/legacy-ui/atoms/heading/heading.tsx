import { View } from 'react-native';
import { MobileUiText, type MobileUiTextProps } from '../mobile-ui-text/mobile-ui-text';

type HeadingProps = MobileUiTextProps & {
  /** 1 for the title of a page, 2 for its sections and for dialogs. */
  level?: 1 | 2;
};

/** A bold title, for eyes and for screen readers. */
export function Heading({ level = 2, ...text }: HeadingProps) {
  return (
    // Phones pass over the role of a view that is not one stop for screen readers.
    <View accessible role="heading" aria-level={level}>
      <MobileUiText bold {...text} />
    </View>
  );
}
