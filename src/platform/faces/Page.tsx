'use dom';

import { useEffect, useEffectEvent } from 'react';
import type { DOMProps } from 'expo/dom';
import type { Face, Look } from './engine';
import { openReader, readFaces } from './reader';

export interface Question {
  id: number;
  /** A JPEG picture as Base64; without one the reader only gets ready. */
  picture?: string;
  look?: Look;
}

export interface Answer {
  id: number;
  faces?: Face[];
  problem?: string;
}

interface PageProps {
  question?: Question;
  onAnswer: (answer: Answer) => Promise<void>;
  dom?: DOMProps;
}

const answer = async ({ id, picture, look }: Question): Promise<Answer> => {
  try {
    if (picture) return { id, faces: await readFaces(picture, look) };
    await openReader();
    return { id, faces: [] };
  } catch (error) {
    return { id, problem: String(error) };
  }
};

/** Looks for faces in a web view: phones have no WebAssembly outside of one. */
export default function Page({ question, onAnswer }: PageProps) {
  const respond = useEffectEvent(async () => {
    if (question) await onAnswer(await answer(question));
  });
  const id = question?.id;
  useEffect(() => void respond(), [id]);
  return null;
}
