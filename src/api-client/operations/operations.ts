import { addressOperations } from './address-operations';
import { areaOperations } from './area-operations';
import { caseOperations } from './case-operations';
import { foreclosureOperations } from './foreclosure-operations';
import { miscellaneousOperations } from './miscellaneous-operations';
import type { Operation } from './operation';
import { previewOperations } from './preview-operations';
import { promotionOperations } from './promotion-operations';
import { realtorOperations } from './realtor-operations';
import { tileOperations } from './tile-operations';
import { userOperations } from './user-operations';
import { webSiteOperations } from './web-site-operations';

/** Every operation of the backend, by name: its method and path are the routes that a backend has to serve. */
export const operations = {
  ...caseOperations,
  ...addressOperations,
  ...previewOperations,
  ...userOperations,
  ...areaOperations,
  ...realtorOperations,
  ...miscellaneousOperations,
  ...promotionOperations,
  ...tileOperations,
  ...foreclosureOperations,
  ...webSiteOperations,
};

export type OperationName = keyof typeof operations;

/** What `OperationAnswer<'searchCases'>` holds is the decoded body of the answer. */
export type OperationAnswer<Name extends OperationName> = TypesOf<Name>['answer'];

/** The record that a call takes: values of the path and the query, and the body, by name. */
export type OperationParameters<Name extends OperationName> = TypesOf<Name>['parameters'];

/** The same values one by one, the required ones first. */
export type OperationPositions<Name extends OperationName> = TypesOf<Name>['positions'];

type TypesOf<Name extends OperationName> =
  (typeof operations)[Name] extends Operation<infer Answer, infer Parameters, infer Positions>
    ? { answer: Answer; parameters: Parameters; positions: Positions }
    : never;
