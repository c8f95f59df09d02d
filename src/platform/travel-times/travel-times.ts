import { settings } from '@/settings';
import { httpClient } from '../http/http-client';

const REGION = 'westcentraleurope';

export type TravelType = 'car' | 'bike' | 'walk' | 'transit';

export type TravelPoint = { id: string; lat: number; lng: number };

export type TravelTimesRequest = {
  source: TravelPoint;
  targets: readonly TravelPoint[];
  travelType: TravelType;
  /** Places farther away than this are left out of the answer. */
  maxTravelTimeSeconds: number;
};

export type TravelTimeResult = {
  /** `travelTime` in seconds, `length` in metres. */
  targets: { id: string; travelTime: number; length: number }[];
};

/**
 * Gives one result for each source, and none in a build without the service. The same question is sent only
 * once.
 */
export async function fetchTravelTimes(request: TravelTimesRequest): Promise<TravelTimeResult[]> {
  if (!settings.travelTimesUrl) return [];
  const question = JSON.stringify({ region: REGION, ...request });
  const answer = answers.get(question) ?? ask(question);
  answers.set(question, answer);
  answer.catch(() => answers.delete(question));
  return answer;
}

const answers = new Map<string, Promise<TravelTimeResult[]>>();

async function ask(question: string) {
  const { data } = await httpClient.post<TravelTimeResult[]>(settings.travelTimesUrl, question, {
    headers: { 'Content-Type': 'application/json', 'X-API-Key': settings.travelTimesKey || undefined },
  });
  // Whatever else comes in its place must not be kept: trying again would never help.
  if (!Array.isArray(data?.[0]?.targets)) throw new Error('The answer holds no travel times');
  return data;
}
