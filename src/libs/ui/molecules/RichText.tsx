import { useTranslation, type TextValues } from '@/core/texts';
import { Text, type TextProps } from '../atoms/Text';

export interface RichTextProps extends Omit<TextProps, 'children'> {
  /** A text's key, or a text. What it encloses in `<bold>` tags is drawn bold. */
  text: string;
  values?: TextValues;
  boldTestID?: string;
}

export const RichText = ({ text, values, boldTestID, ...props }: RichTextProps) => {
  const { tx } = useTranslation();
  const { color, size, lineHeight, useFontFamily } = props;
  const look = { color, size, lineHeight, useFontFamily };
  const runs = tx(text, values).split(/<bold>(.*?)<\/bold>/s);
  // A plain text, which may be a title.
  if (runs.length === 1) return <Text {...props}>{runs[0]}</Text>;
  return (
    <Text {...props}>
      {runs.map((run, index) =>
        index % 2 ? (
          <Text key={index} {...look} bold testID={boldTestID}>
            {run}
          </Text>
        ) : (
          run
        ),
      )}
    </Text>
  );
};
