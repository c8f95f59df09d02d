export { SparEnergiQuery, sparEnergiQuery } from './spar-energi-query';
export { SparEnergiService, sparEnergiService } from './spar-energi-service';
export { sparEnergiStore } from './spar-energi-store';
