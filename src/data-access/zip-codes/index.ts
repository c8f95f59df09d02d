export { groupZipCodes } from './group-zip-codes';
export { ZipCodesQuery, zipCodesQuery } from './zip-codes-query';
export { ZipCodesService, zipCodesService } from './zip-codes-service';
export { zipCodesStore } from './zip-codes-store';
