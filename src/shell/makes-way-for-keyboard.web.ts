export { useKeyboardShown as useMakesWayForKeyboard } from '@/platform/keyboard/use-keyboard-shown';
