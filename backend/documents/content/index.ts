// What the documents, collections and nodes hold when the back end starts. `{origin}` stands for its address.
import { identityContent } from './identity.ts';

export const content: Record<string, unknown> = { ...identityContent };
