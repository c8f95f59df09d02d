import { createHash } from 'node:crypto';
import { generateFingerprint } from './generate-fingerprint';

it('makes a fingerprint of a whole visit only', () => {
  const visit = { clientIP: '10.0.0.1', userAgent: 'Søfart', width: 390, height: 844, salt: 'pepper' };
  const digest = createHash('sha256').update('10.0.0.1Søfart390844pepper').digest('hex');
  expect(generateFingerprint(visit)).toBe(digest);
  expect(generateFingerprint({ ...visit, width: 0 })).toBe('');
});
