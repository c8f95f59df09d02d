import { sha256 } from '@/platform/digest/digest';

type Visit = { clientIP: string; userAgent: string; width: number; height: number; salt: string };

/** Tells one visitor from another without keeping who they are. Empty when anything is missing. */
export function generateFingerprint({ clientIP, userAgent, width, height, salt }: Partial<Visit>): string {
  const parts = [clientIP, userAgent, width, height, salt];
  return parts.every(Boolean) ? sha256(parts.join('')) : '';
}
