import { Button } from '@/ui/ui-atoms/button/button';

type TravelTimeModalFooterProps = { enabled: boolean; onPress: () => void };

export function TravelTimeModalFooter({ enabled, onPress }: TravelTimeModalFooterProps) {
  return (
    <Button variant="secondary" fullWidth disabled={!enabled} onPress={onPress}>
      Gem rejsetid
    </Button>
  );
}
