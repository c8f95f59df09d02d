export { RadonQuery, radonQuery } from './radon-query';
export { RadonService, radonService } from './radon-service';
export { radonStore } from './radon-store';
