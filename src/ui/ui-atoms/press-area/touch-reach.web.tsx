import { View } from 'react-native';

/** Browsers know no `hitSlop`: an unseen box around the control takes the presses beside it. */
export function TouchReach({ reach }: { reach: number }) {
  return <View style={{ position: 'absolute', top: -reach, right: -reach, bottom: -reach, left: -reach }} />;
}
