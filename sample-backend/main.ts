/*
 * Starts the sample backend with settings from the environment, on port 8787 unless PORT says
 * otherwise, and ends the process with code 1 if starting fails.
 */
import { createServer } from './server';

const port = Number(process.env.PORT ?? 8787);

createServer({
  port,
  dataFolder: process.env.DATA_FOLDER,
  isOpenToNetwork: Boolean(process.env.SAMPLE_BACKEND_FOR_PHONES),
}).then(
  () => console.log(`The sample backend answers at http://localhost:${port}`),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
