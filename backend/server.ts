// What `node backend/server.ts` runs.
import { startBackend } from './index.ts';

const port = Number(process.env.PORT || 4000);
try {
  const { origin } = await startBackend({ port, controls: process.env.CONTROLS !== 'off' });
  console.log(`The back end listens at ${origin}`);
} catch (error) {
  const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(taken ? `Port ${port} is taken: choose another with PORT=4001` : error);
  process.exit(1);
}
