import { Text } from '@/ui/ui-atoms/text/text';
import { cardStyles } from './card-styles';

/** One text, which wraps by itself and costs a long list less than a row of views. */
export function AttributesList({ facts }: { facts: readonly string[] }) {
  return <Text style={cardStyles.detail}>{facts.join(' · ')}</Text>;
}
