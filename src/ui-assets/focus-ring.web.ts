import { COLORS } from './colors';

// Shown to those who move by keyboard. Fields show the caret, and a panel that opens has the focus without being
// a stop on the way.
const style = document.createElement('style');
style.textContent = `
  :focus-visible { outline: 2px solid ${COLORS.bg.position}; outline-offset: 2px; }
  input:focus-visible, textarea:focus-visible, [tabindex="-1"]:focus-visible { outline: none; }
`;
document.head.append(style);
