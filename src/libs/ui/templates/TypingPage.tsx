import { useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';
import { themeColors } from '@/core/theme';

interface TypingPageProps {
  backgroundColor?: string;
  children: ReactNode;
}

const FILL = { flex: 1 } as const;

/** A page with fields: it ends where the phone's keyboard begins, and so does what stands at its bottom. */
export const TypingPage = ({ backgroundColor = themeColors.background700, children }: TypingPageProps) => {
  const page = useRef<ComponentRef<typeof View>>(null);
  /** The page may stand below a bar that isn't its own. */
  const [top, setTop] = useState(0);
  return (
    <View
      ref={page}
      style={[FILL, { backgroundColor }]}
      onLayout={() => page.current?.measureInWindow?.((_, y) => setTop(y))}
    >
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={FILL}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
};
