import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { BackButton } from '../atoms/BackButton';
import { Box } from '../atoms/Box';
import { getWidth } from '../sizing';
import { CloseSearchButton, SearchButton } from './SearchControls';
import { SearchField } from './SearchField';
import { STText } from './STText';

const INSET = 24;
const CIRCLE = 44;
const SCREEN = getWidth(100);
const SPRING = { mass: 0.4 };

export interface STAnimationSearchHeaderProps {
  title: string;
  onBack: () => void;
  /** The screen holds the text, and clears it in `onCloseSearch`. */
  value: string;
  onChangeText: (text: string) => void;
  onCloseSearch: () => void;
  extraRightComponent?: ReactNode;
  hideSearchButton?: boolean;
}

/** A header whose search button grows over the title into a field. */
export const STAnimationSearchHeader = ({
  title,
  onBack,
  value,
  onChangeText,
  onCloseSearch,
  extraRightComponent,
  hideSearchButton,
}: STAnimationSearchHeaderProps) => {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const openness = useSharedValue(0);
  const rightWidth = useSharedValue(0);
  const titleMotion = useAnimatedStyle(() => ({ opacity: 1 - openness.value }));
  const fieldMotion = useAnimatedStyle(() => ({
    width: CIRCLE + openness.value * (SCREEN - 2 * INSET - CIRCLE - rightWidth.value),
  }));

  const turn = (opens: boolean) => {
    setIsOpen(opens);
    openness.value = withSpring(opens ? 1 : 0, SPRING);
    if (!opens) onCloseSearch();
  };
  // Without the search the title and the way back have to show.
  if (hideSearchButton && isOpen) setIsOpen(false);
  const close = useEffectEvent(() => {
    openness.value = withSpring(0, SPRING);
    onCloseSearch();
  });
  useEffect(() => {
    if (hideSearchButton) close();
  }, [hideSearchButton]);
  return (
    <Box flexDirection="row" alignItems="center" paddingHorizontal={INSET} paddingTop={16}>
      <Animated.View style={[styles.title, titleMotion]}>
        <BackButton accessibilityLabel={`go-back-from-${title}`} onPress={onBack} />
        <STText
          bold
          size={18}
          lineHeight={32}
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
          flexShrink={1}
          marginLeft={4}
          marginRight={12}
        >
          {title}
        </STText>
      </Animated.View>
      {hideSearchButton ? null : (
        <Animated.View
          style={[styles.field, { backgroundColor: themeColors.sectionHeaderBackground }, fieldMotion]}
        >
          <SearchButton
            disabled={isOpen}
            backgroundColor={themeColors.transparent}
            onPress={() => turn(true)}
          />
          {isOpen ? (
            <>
              <SearchField
                autoFocus
                value={value}
                onChangeText={onChangeText}
                placeholder={t('stock.st_search_placeholder')}
              />
              <Box marginRight={16}>
                <CloseSearchButton onPress={() => turn(false)} />
              </Box>
            </>
          ) : null}
        </Animated.View>
      )}
      <Box
        onLayout={({ nativeEvent }) => {
          rightWidth.value = nativeEvent.layout.width;
        }}
      >
        {extraRightComponent}
      </Box>
    </Box>
  );
};

const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  field: {
    height: CIRCLE,
    borderRadius: 100,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
  },
});
