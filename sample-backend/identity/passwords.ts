/*
 * Stores a password as a random salt and the scrypt key derived from it, both in hex with a colon
 * between, and checks one by deriving again with the stored salt.
 */
import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const derive = promisify<string, Buffer, number, Buffer>(scrypt);
/**
 * In bytes. timingSafeEqual throws on buffers of unequal length, so hashes stored under another
 * length would raise an error instead of giving false.
 */
const KEY_LENGTH = 32;

export async function hashPassword(password: string) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await derive(password, salt, KEY_LENGTH)).toString('hex')}`;
}

export async function isPassword(password: string, hash: string) {
  // People who come from another provider have none.
  if (!hash) return false;
  const [salt = '', key = ''] = hash.split(':');
  return timingSafeEqual(
    await derive(password, Buffer.from(salt, 'hex'), KEY_LENGTH),
    Buffer.from(key, 'hex'),
  );
}
