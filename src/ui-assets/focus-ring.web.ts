import { COLORS } from './colors';

// Shown to those who move by keyboard. Fields show the caret, and a panel that opens has the focus without being
// a stop on the way. Lists cut off what stands beyond a card or a row, and pictures would cover a ring inside it: that
// one lies above them.
const style = document.createElement('style');
style.textContent = `
  :focus-visible { outline: 2px solid ${COLORS.bg.position}; outline-offset: 2px; }
  input:focus-visible, textarea:focus-visible, [tabindex="-1"]:focus-visible { outline: none; }
  [data-ring]:focus-visible { outline: none; }
  [data-ring]:focus-visible::after {
    content: ''; position: absolute; inset: 0; z-index: 1; pointer-events: none;
    border: 2px solid ${COLORS.bg.position}; border-radius: 8px;
  }
  [data-ring=within-margins]:focus-visible::after { inset: -8px 12px; border-radius: 16px; }
  [data-ring=around-field]:focus-visible::after { inset: 1px; border-radius: 999px; }
  [data-without-rings] :focus-visible { outline: none; }
  [data-without-rings] :focus-visible::after { content: none; }
`;
document.head.append(style);

// Browsers are content when a strip of what keys have reached shows at the edge of a list. After the key, as no page is
// sliding in then, which this would move as well.
window.addEventListener('keyup', ({ key }) => {
  const reached = key === 'Tab' && document.activeElement?.closest('[data-ring]');
  if (reached) reached.scrollIntoView({ block: 'nearest', inline: 'nearest' });
});
