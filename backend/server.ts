// What `node backend/server.ts` runs.
import { startBackend } from './index.ts';

const port = Number(process.env.PORT || 4000);
try {
  const { origin } = await startBackend({ port, controls: true });
  console.log(`The back end listens at ${origin}`);
  console.log(`What it sends by SMS and e-mail is shown at ${origin}/control/identity/sentMessages`);
} catch (error) {
  const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(taken ? `Port ${port} is taken: choose another with PORT=4001` : error);
  process.exit(1);
}
