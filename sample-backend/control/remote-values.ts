/*
 * Keeps the app's remote parameters in memory and serves them, with changes laid over the defaults
 * until a reset.
 */
import type { FastifyInstance } from 'fastify';
import { settings } from '@/settings';

const DEFAULTS: Record<string, string | boolean> = {
  minimum_version_ios: '1.0.0',
  minimum_version_android: '1.0.0',
  required_user_pool_id: settings.appClientId,
  feat_highlighted_cases: true,
};

/** The parameters that the app asks for at its start. */
export class RemoteValues {
  private values = DEFAULTS;

  change(values: Record<string, string | boolean>) {
    // Makes a new object, since `values` may be `DEFAULTS` itself: writing into that would leave
    // the reset without effect.
    this.values = { ...this.values, ...values };
    return this.values;
  }

  reset() {
    this.values = DEFAULTS;
  }

  registerRoutes(server: FastifyInstance) {
    server.get('/remote-config', async () => this.values);
  }
}
