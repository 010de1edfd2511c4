import { Platform } from 'react-native';
import { useFocusedRead, useIsHeard } from '@/core/hooks';
import { colorSet } from '@/core/theme';
import { PdfView, type PdfViewProps } from '@/platform/pdf';
import { Text } from '../atoms/Text';

const TEXT_TYPE = 'text/markdown';
const HEADING = '# ';

/** The document's paragraphs; nothing where its server has only the pages. */
const readText = async (uri: string) => {
  const stop = new AbortController();
  const answer = await fetch(uri, { headers: { accept: TEXT_TYPE }, signal: stop.signal });
  if (answer.ok && answer.headers.get('content-type')?.startsWith(TEXT_TYPE))
    return (await answer.text()).split('\n\n');
  stop.abort();
  return undefined;
};

const Paragraph = ({ text }: { text: string }) =>
  text.startsWith(HEADING) ? (
    <Text role="heading" bold size={18} lineHeight={26} marginTop={16} color={colorSet.mono100}>
      {text.slice(HEADING.length)}
    </Text>
  ) : (
    <Text size={16} lineHeight={24} marginTop={8} color={colorSet.mono100}>
      {text}
    </Text>
  );

/** A document to read. Its pages are pictures to whoever can't see them: they find its text in their place. */
export const PdfDocument = (props: Omit<PdfViewProps, 'text'>) => {
  // A browser doesn't tell whether somebody listens.
  const isWanted = useIsHeard() || Platform.OS === 'web';
  const read = () => readText(props.uri).catch(() => undefined);
  const { data: paragraphs } = useFocusedRead(read, { about: isWanted ? props.uri : null });
  return (
    <PdfView
      {...props}
      text={paragraphs?.map((text, position) => (
        <Paragraph key={position} text={text} />
      ))}
    />
  );
};
