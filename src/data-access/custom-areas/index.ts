export { CustomAreasQuery, customAreasQuery } from './custom-areas-query';
export { CustomAreasService, customAreasService } from './custom-areas-service';
