import { useState } from 'react';
import { Dimensions, Pressable, StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SavingFloatingLogo } from '@/assets/icons/SavingFloatingLogo';
import { FloatingBackground } from '@/assets/images/FloatingBackground';
import { useBackHandler } from '@/core/hooks';
import { FABMode, useAppSelector } from '@/core/state';
import { t, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TouchArea } from '../../atoms/TouchArea';
import { shadowSmall } from '../../constants/layout';
import { SCREEN_HEIGHT } from '../../sizing';
import { BUTTON_SIZE, MARGIN, UPRIGHT_SLOP } from '../../constants/floatingButton';
import { DialogFrame } from '../../molecules/DialogFrame';
import { useDrag } from '../../templates/FloatingButton/useDrag';

const CARD_WIDTH = Dimensions.get('window').width - 2 * MARGIN;
const CARD_HEIGHT = 90;

/** Under the button in the upper third of the screen, else over it. */
const cardTop = (buttonTop: number) =>
  buttonTop < SCREEN_HEIGHT / 3 ? buttonTop + BUTTON_SIZE + 28 : buttonTop - CARD_HEIGHT - 22;

const Card = ({ top, onClose }: { top: number; onClose: () => void }) => {
  const { t } = useTranslation();
  useBackHandler(onClose);
  return (
    // The card keeps its presses from the layer that closes it.
    <Pressable accessible={false} style={[styles.card, { top }]}>
      <Box style={StyleSheet.absoluteFill}>
        <FloatingBackground />
      </Box>
      <Box>
        <SavingFloatingLogo width={48} height={48} />
      </Box>
      <Box flex={1} marginLeft={12}>
        <Text bold color={themeColors.white}>
          {t('w_floating_button.title')}
        </Text>
        <Text size={12} lineHeight={18} color={themeColors.white}>
          {t('w_floating_button.description')}
        </Text>
      </Box>
    </Pressable>
  );
};

/** A button that the customer can move out of the way; it tells why saving is worth it. */
export const WFloatingButton = () => {
  // The menu button has the right side where there is one.
  const startsLeft = useAppSelector((state) => state.fab.mode !== FABMode.invisible);
  const { pan, style, sign, readTop } = useDrag({ startsLeft });
  const [openAt, setOpenAt] = useState<number>();
  const close = () => setOpenAt(undefined);
  return (
    <>
      <GestureDetector gesture={pan}>
        <Animated.View style={[styles.place, style]}>
          <Pressable
            testID="w_floating_button.open.touch_area"
            accessibilityRole="button"
            accessibilityLabel={t('product_intro.saving_now')}
            hitSlop={UPRIGHT_SLOP}
            style={[styles.button, { backgroundColor: themeColors.primary80 }]}
            onPress={() => setOpenAt(readTop())}
          >
            <Animated.View style={sign}>
              <SavingFloatingLogo width={28} height={28} />
            </Animated.View>
          </Pressable>
        </Animated.View>
      </GestureDetector>
      {openAt === undefined ? null : (
        <DialogFrame role="dialog" aria-modal onEscape={close} style={styles.dimmed}>
          <TouchArea
            testID="w_floating_button.close.touch_area"
            isWithoutFeedback
            enableTracking={false}
            keepsUnlocked={false}
            ownButton={t('common.close')}
            flex={1}
            onPress={close}
          >
            <Card top={cardTop(openAt)} onClose={close} />
          </TouchArea>
        </DialogFrame>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, zIndex: 100 },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    ...shadowSmall,
  },
  dimmed: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '120%',
    zIndex: 101,
    backgroundColor: themeColors.black5,
  },
  card: {
    position: 'absolute',
    alignSelf: 'center',
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    borderRadius: 16,
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
  },
});
