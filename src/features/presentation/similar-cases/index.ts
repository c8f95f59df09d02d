export { SimilarCasesQuery, similarCasesQuery } from './similar-cases-query';
export { SimilarCasesService, similarCasesService } from './similar-cases-service';
export { similarCasesStore } from './similar-cases-store';
