// Finds faces in pictures. On phones a page does it that the app ships and shows in a web view out of sight.
import { lazy, Suspense, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Face, Look } from './faces/engine';
import type { Answer, Question } from './faces/Page';

const Page = lazy(() => import('./faces/Page'));

interface Asked extends Question {
  settle: (answer: Answer) => void;
}

/** The page answers one after another. */
let asked: Asked[] = [];
let count = 0;
const followers = new Set<() => void>();

const change = (next: Asked[]) => {
  asked = next;
  followers.forEach((tell) => tell());
};

const follow = (tell: () => void) => {
  followers.add(tell);
  return () => void followers.delete(tell);
};

const ask = (question: Omit<Question, 'id'>) =>
  new Promise<Face[]>((resolve, reject) => {
    count += 1;
    const settle = ({ faces, problem }: Answer) => (faces ? resolve(faces) : reject(new Error(problem)));
    change([...asked, { ...question, id: count, settle }]);
  });

const receive = async (answer: Answer) => {
  asked.find(({ id }) => id === answer.id)?.settle(answer);
  change(asked.filter(({ id }) => id !== answer.id));
};

/** Makes everything ready, which takes a moment the first time. */
export const openReader = async (): Promise<unknown> => ask({});

/** The faces in a JPEG picture, given as Base64. */
export const readFaces = (picture: string, look?: Look): Promise<Face[]> => ask({ picture, look });

/** Stands beside the app's screens; the page itself comes with the first question. */
export const FaceReaderPage = () => {
  const question = useSyncExternalStore(follow, () => asked[0]);
  if (count === 0) return null;
  const plain = question && { id: question.id, picture: question.picture, look: question.look };
  return (
    <View style={styles.hidden} pointerEvents="none">
      <Suspense>
        <Page question={plain} onAnswer={receive} dom={{ useExpoDOMWebView: false }} />
      </Suspense>
    </View>
  );
};

const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 1, height: 1, opacity: 0 } });
