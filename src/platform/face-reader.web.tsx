import type { Look } from './faces/engine';

const load = () => import('./faces/reader');

export const openReader = async () => (await load()).openReader();

export const readFaces = async (picture: string, look?: Look) => (await load()).readFaces(picture, look);

/** Only phones need a page of their own. */
export const FaceReaderPage = () => null;
