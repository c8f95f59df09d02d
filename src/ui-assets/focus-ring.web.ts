import { COLORS } from './colors';

// Shown to those who move by keyboard. Fields show the caret, and a panel that opens has the focus without being
// a stop on the way. Lists cut off what stands beyond a card, and its pictures would cover a ring inside it: that one
// lies above them.
const style = document.createElement('style');
style.textContent = `
  :focus-visible { outline: 2px solid ${COLORS.bg.position}; outline-offset: 2px; }
  input:focus-visible, textarea:focus-visible, [tabindex="-1"]:focus-visible { outline: none; }
  [data-card]:focus-visible { outline: none; }
  [data-card]:focus-visible::after {
    content: ''; position: absolute; inset: 0; z-index: 1; pointer-events: none;
    border: 2px solid ${COLORS.bg.position}; border-radius: 8px;
  }
  [data-card=with-margins]:focus-visible::after { inset: -8px 12px; border-radius: 16px; }
`;
document.head.append(style);

// Browsers are content with a strip of a card at the edge of a row. After the key, as no page is sliding in then, which
// this would move as well.
window.addEventListener('keyup', ({ key }) => {
  const card = key === 'Tab' && document.activeElement?.closest('[data-card]');
  if (card) card.scrollIntoView({ block: 'nearest', inline: 'nearest' });
});
