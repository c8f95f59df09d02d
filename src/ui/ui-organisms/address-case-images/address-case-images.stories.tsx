import { StyleSheet, View } from 'react-native';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { listingImage } from '@/domain/samples/pictures';
import { Text } from '@/ui/ui-atoms/text/text';
import { AddressCaseImages } from './address-case-images';

type Props = React.ComponentProps<typeof AddressCaseImages>;

export default {
  title: 'Organisms/AddressCaseImages',
  component: AddressCaseImages,
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<Props>;

const images = ['3f2a9c', '81bd07', 'c96e54'].map(listingImage);

export const Default: StoryVariant<Props> = { args: { images } };
export const Children: StoryVariant<Props> = { args: { images, children: <Box /> } };
export const Fallback: StoryVariant<Props> = { args: { images: [] } };

function Box() {
  return (
    <View style={styles.box}>
      <Text>children</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: '#FFDFDC',
  },
});
