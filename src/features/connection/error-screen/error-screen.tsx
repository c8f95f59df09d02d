import { restart } from '@/platform/restart/restart';
import { ErrorPage } from './error-page';

export function ErrorScreen() {
  return <ErrorPage onTryAgain={restart} />;
}
