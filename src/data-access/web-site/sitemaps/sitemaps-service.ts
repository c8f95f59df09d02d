import type { Observable } from 'rxjs';
import { createSitempsApi } from '@/api-client/setup/factories';
import { sentRequestBody } from '@/data-access/utils/sent-request';

export class SitemapsService {
  private readonly api = createSitempsApi();

  fetchSitemapIndex(): Observable<unknown> {
    return sentRequestBody(this.api.sitemapIndex());
  }

  fetchSitemapFile(sitemapFileNumber: number | string): Observable<unknown> {
    return sentRequestBody(this.api.sitemapFile({ sitemapFileNumber }));
  }
}

export const sitemapsService = new SitemapsService();
