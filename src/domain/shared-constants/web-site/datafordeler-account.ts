import { settings } from '@/settings';

/** Empty in the app, where anyone could read them. */
export const { datafordelerUsername, datafordelerPassword } = settings;
