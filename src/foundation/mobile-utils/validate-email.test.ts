import { validateEmail } from './validate-email';

it.each([
  'anne@kalvora.dk',
  'Anne.Marie@Post.Kalvora.DK',
  'søren@kalvora.dk',
  '"anne marie"@kalvora.dk',
  'anne@[999.1.1.1]',
  'anne@-kalvora-.dk',
])('accepts %s', (email) => {
  expect(validateEmail(email)).toBe(true);
});

it.each([
  undefined,
  '',
  'anne',
  'anne@kalvora',
  'anne@kalvora.d',
  'anne@kalvora.d2',
  '.anne@kalvora.dk',
  'anne.@kalvora.dk',
  'an..ne@kalvora.dk',
  'an ne@kalvora.dk',
  'anne@kalvora.dk ',
  'anne@marie@kalvora.dk',
])('refuses %p', (email) => {
  expect(validateEmail(email)).toBe(false);
});
