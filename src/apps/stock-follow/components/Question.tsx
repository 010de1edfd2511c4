import { themeColors } from '@/core/theme';
import { Alert, STButton, STText } from '@/libs/ui';
import { QuietButton } from './QuietButton';

interface QuestionProps {
  visible: boolean;
  title: string;
  description: string;
  keepLabel: string;
  deleteLabel: string;
  isDeleting: boolean;
  onClose: () => void;
  onDelete: () => void;
}

/** Asks before something is deleted. */
export const Question = ({ visible, title, description, onClose, ...question }: QuestionProps) => (
  <Alert visible={visible} onRequestClose={onClose}>
    <STText bold size={18} lineHeight={26}>
      {title}
    </STText>
    <STText marginTop={8} marginBottom={24} color={themeColors.text80}>
      {description}
    </STText>
    <STButton
      title={question.keepLabel}
      accessibilityLabel="keep"
      loading={question.isDeleting}
      onPress={onClose}
    />
    <QuietButton
      isDangerous
      title={question.deleteLabel}
      accessibilityLabel="delete"
      onPress={question.onDelete}
    />
  </Alert>
);
