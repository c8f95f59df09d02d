export { SitemapsService, sitemapsService } from './sitemaps-service';
