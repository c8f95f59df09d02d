import { View } from 'react-native';
import { frame, paddedFrame } from '@/catalogue/frames';
import { Held } from '@/catalogue/held';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Button } from '@/ui/ui-atoms/button/button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { TooltipContainer } from './tooltip-container';

type Props = React.ComponentProps<typeof TooltipContainer>;

export default {
  title: 'Molecules/TooltipContainer',
  component: TooltipContainer,
  decorators: [paddedFrame(24)],
} satisfies StoryMeta<Props>;

const atStart = frame({ alignItems: 'flex-start' });
const atEnd = frame({ alignItems: 'flex-end' });

export const Top: StoryVariant<Props> = { render: () => <TooltipToggle placement="top" /> };

export const Bottom: StoryVariant<Props> = { render: () => <TooltipToggle placement="bottom" /> };

export const TopStart: StoryVariant<Props> = { ...Top, decorators: [atStart] };

export const BottomStart: StoryVariant<Props> = { ...Bottom, decorators: [atStart] };

export const TopEnd: StoryVariant<Props> = { ...Top, decorators: [atEnd] };

export const BottomEnd: StoryVariant<Props> = { ...Bottom, decorators: [atEnd] };

function TooltipToggle({ placement }: Pick<Props, 'placement'>) {
  return (
    <Held start={false}>
      {(isShown, setIsShown) =>
        isShown ? (
          <TooltipContainer
            visible
            title="Se nyt i gemte søgninger og boliger"
            body="Hvis du er logget ind, kan du nu under Nyt se nye boliger i dine gemte søgninger og opdateringer på dine gemte boliger."
            placement={placement}
            onClose={() => setIsShown(false)}
          >
            <View style={{ padding: 16, borderWidth: 1, borderColor: COLORS.border.secondary }}>
              <Text style={{ color: COLORS.content.primary }}>Text having a tooltip</Text>
            </View>
          </TooltipContainer>
        ) : (
          <Button variant="secondary" onPress={() => setIsShown(true)}>
            Activate tooltip
          </Button>
        )
      }
    </Held>
  );
}
