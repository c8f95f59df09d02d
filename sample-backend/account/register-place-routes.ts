/*
 * Serves the user's own places from the list in the account. The server gives each place its id on
 * creation, and the later calls find it by that id in the path.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { HttpError } from '../http-error';
import type { IdentityService } from '../identity/identity-service';
import { serveUserOperations } from './serve-user-operations';

/** The user's own places, such as home and work. */
export function registerPlaceRoutes(server: FastifyInstance, identity: IdentityService) {
  serveUserOperations(server, identity, {
    getUserPointsOfInterest: ({ account: { saved } }) => ({ userPointsOfInterest: saved.places }),

    postUserPointOfInterest: ({ account: { saved }, body }) => {
      // The new id comes after the body, so it wins over one that the body may hold.
      const place = { ...body('postUserPointOfInterest'), userPointOfInterestID: randomUUID() };
      saved.places.push(place);
      return { userPointOfInterest: place };
    },

    putUserPointOfInterest: ({ account: { saved }, path, body }) => {
      const userPointOfInterestID = path('userPointOfInterestID');
      const place = saved.places.find((known) => known.userPointOfInterestID === userPointOfInterestID);
      if (!place) throw new HttpError(404, 'No such place');
      // Fields missing from the body keep their old values. The id comes last, so that a body with
      // another id cannot move the place to it.
      Object.assign(place, body('postUserPointOfInterest'), { userPointOfInterestID });
      return { userPointOfInterest: place };
    },

    deleteUserPointOfInterest: ({ account: { saved }, path }) => {
      const id = path('userPointOfInterestID');
      // An unknown id leaves the list as it was and is no error, unlike in the update above.
      saved.places = saved.places.filter(({ userPointOfInterestID }) => userPointOfInterestID !== id);
      return undefined;
    },
  });
}
