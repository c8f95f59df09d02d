import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

type SpinnerProps = Omit<ActivityIndicatorProps, 'accessibilityLabel' | 'role'> & { 'aria-label': string };

/** Turns while something is on its way, and says what. */
export function Spinner({ 'aria-label': label, ...rest }: SpinnerProps) {
  // On phones it takes a name under this one only.
  return <ActivityIndicator {...rest} accessible role="progressbar" accessibilityLabel={label} />;
}
