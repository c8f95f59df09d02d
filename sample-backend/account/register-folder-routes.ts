/*
 * Serves the folders of a user, which hold ids of saved homes and not the homes themselves. The
 * handlers change the account's `saved` object in place and leave storing it to others. Creating,
 * renaming and deleting work on the folder, while adding and removing items share one helper that
 * differs only in how it joins two lists of ids.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { FavoriteFolder } from '@/api-client/records/user';
import { HttpError } from '../http-error';
import type { IdentityService } from '../identity/identity-service';
import type { SavedFolder, SavedThings } from './saved-things';
import { serveUserOperations, type UserCall } from './serve-user-operations';

/** Which saved homes go into or out of a folder: ids of addresses and of previews. */
type FolderItems = { folderID?: string; homeIDs?: string[] };

/** Folders in which users of the web site sort their saved homes. */
export function registerFolderRoutes(server: FastifyInstance, identity: IdentityService) {
  // Takes the rule for the new list and returns a handler. With a and b in the folder and b and c
  // given, adding leaves a, b, c and removing leaves a. Without `homeIDs` the folder stays as it
  // is, and without `folderID` the search for it ends in a 404.
  const changeItems = (change: (homeIDs: string[], given: string[]) => string[]) => (call: UserCall) => {
    const { folderID = '', homeIDs = [] } = call.body('favoriteItemFolder') as FolderItems;
    const folder = findFolder(call.account.saved, folderID);
    folder.homeIDs = change(folder.homeIDs, homeIDs);
    return folder;
  };

  serveUserOperations(server, identity, {
    getItemsFromAllUserFolders: ({ account: { saved } }) => saved.folders,
    userFavoriteFolderCreate: ({ account: { saved }, body }) => {
      const folder: SavedFolder = { folderID: randomUUID(), name: body('favoriteFolder').name, homeIDs: [] };
      saved.folders.push(folder);
      return folder;
    },
    userFavoriteFolderUpdate: ({ account: { saved }, body }) => {
      const { folderID = '', name }: FavoriteFolder = body('favoriteFolder');
      return Object.assign(findFolder(saved, folderID), { name });
    },
    userFavoriteFolderDelete: ({ account: { saved }, path }) => {
      // The homes in the folder stay saved. An unknown id changes nothing and is no error.
      saved.folders = saved.folders.filter(({ folderID }) => folderID !== path('folderID'));
      return undefined;
    },
    addItemsToUserFolder: changeItems((known, given) => [...new Set([...known, ...given])]),
    removeItemFromUserFolder: changeItems((known, given) => known.filter((id) => !given.includes(id))),
  });
}

/**
 * Returns the stored folder itself and no copy, so that changes by the callers reach the account.
 */
function findFolder({ folders }: SavedThings, id: string) {
  const folder = folders.find(({ folderID }) => folderID === id);
  if (!folder) throw new HttpError(404, 'No such folder');
  return folder;
}
