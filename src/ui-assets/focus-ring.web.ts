import { COLORS } from './colors';

// Shown to those who move by keyboard. Fields are left out: they show the caret.
const style = document.createElement('style');
style.textContent = `
  :focus-visible { outline: 2px solid ${COLORS.bg.position}; outline-offset: 2px; }
  input:focus-visible, textarea:focus-visible { outline: none; }
`;
document.head.append(style);
