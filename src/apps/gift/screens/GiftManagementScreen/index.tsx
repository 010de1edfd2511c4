import { useNavigation } from '@react-navigation/native';
import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import { Fragment, useEffect, useState } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, CircleButton, NavigationBar, SwipePages, WTabBar } from '@/libs/ui';
import { beginGift } from '../../logic/beginGift';
import { GiftList } from './GiftList';

const ID = 'gift_management_screen';
const ROLES = ['sender', 'receiver'] as const;

const NewGift = () => {
  const { t } = useTranslation();
  return (
    <CircleButton
      size={32}
      label="create_gift"
      spokenLabel={t('gift_management.create')}
      backgroundColor={themeColors.primary10}
      testID={`${ID}.create.touch_area`}
      onPress={beginGift}
    >
      <PlusIcon size={18} weight="bold" color={themeColors.primary100} />
    </CircleButton>
  );
};

/** Every gift that the customer has sent or was given. */
export const GiftManagementScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { role } = useRouteParams('GiftManagementScreen');
  const [index, setIndex] = useState(() => ROLES.indexOf(role ?? 'sender'));
  if (role && index !== ROLES.indexOf(role)) setIndex(ROLES.indexOf(role));
  // The route chooses once; then the customer does.
  useEffect(() => {
    if (role) navigation.setParams({ role: undefined } as object);
  }, [role, navigation]);
  const [opened, setOpened] = useState([index]);
  if (!opened.includes(index)) setOpened([...opened, index]);
  const routes = ROLES.map((key) => ({ key, title: t(`gift_management.${key}`) }));
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('gift_management.title')} right={<NewGift />} testIDScreen={ID} />
      <WTabBar navigationState={{ index, routes }} setIndex={setIndex} testIDScreen={ID} />
      <SwipePages index={index} onChangeIndex={setIndex}>
        {ROLES.map((role, place) => (
          <Fragment key={role}>{opened.includes(place) ? <GiftList role={role} /> : null}</Fragment>
        ))}
      </SwipePages>
    </Box>
  );
};
