import { SuggestionRow } from '../wealth/amount/SuggestionRow';

export interface STSuggestionInputProps {
  data: readonly number[];
  formatData?: (value: number, index: number) => string | undefined;
  onPress: (value: number) => void;
}

/** Values to take with one press. */
export const STSuggestionInput = ({ data, formatData, onPress }: STSuggestionInputProps) => (
  <SuggestionRow
    suggestions={data}
    format={(value, index) => formatData?.(value, index) || String(value)}
    chipId={(value) => `select-suggestion-${value}`}
    onSuggestionPress={onPress}
  />
);
