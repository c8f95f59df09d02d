import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/ui-atoms/button/button';

type OpenerProps = {
  startsOpen?: boolean;
  label?: string;
  children: (isVisible: boolean, close: () => void) => ReactElement;
};

/** What sheets and dialogs are shown with: a button that opens them. */
export function Opener({ startsOpen = true, label = 'Open modal', children }: OpenerProps) {
  const [isVisible, setIsVisible] = useState(startsOpen);
  return (
    <View style={styles.canvas}>
      <Button variant="secondary" onPress={() => setIsVisible(true)}>
        {label}
      </Button>
      {children(isVisible, () => setIsVisible(false))}
    </View>
  );
}

const styles = StyleSheet.create({
  canvas: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
