import { noteLeaving } from '../last-leaving';

/** Offers a text to other apps. */
export type Share = (content: { message: string }) => Promise<void>;

export const share: Share = (content) => {
  noteLeaving();
  return installed(content);
};

export function installShare(adapter: Share) {
  installed = adapter;
}

let installed: Share = async () => {};
