import { appGraphql, useWMutation } from '@/core/graphql';
import { store, useAppSelector } from '@/core/state';
import { showFailure } from '@/core/toast';
import { fullNameOf } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { WKYCStatus } from '../kyc/WKYCStatus';
import { WAvatar } from './WAvatar';

const UPDATE_BASIC_INFO = appGraphql(`
  mutation update_basic_info($first_name: String, $last_name: String, $avatar: String) {
    update_basic_info(input: { first_name: $first_name, last_name: $last_name, avatar: $avatar }) {
      id
    }
  }
`);

const useSaveAvatar = () => {
  const [updateBasicInfo] = useWMutation(UPDATE_BASIC_INFO, { onError: showFailure });
  return (avatar: string) => {
    const { user } = store.getState();
    if (!user) return;
    const { first_name, last_name } = user;
    void updateBasicInfo({
      variables: { first_name: first_name ?? '', last_name: last_name ?? '', avatar },
    });
  };
};

/** Who is signed in: picture, name, identity check. */
export const WUserCard = ({ testIDScreen = '' }: { testIDScreen?: string }) => {
  const user = useAppSelector((state) => state.user);
  const saveAvatar = useSaveAvatar();
  return (
    <Box flexDirection="row" alignItems="center">
      <WAvatar avatar={user?.avatar} onUpdate={saveAvatar} testIDScreen={testIDScreen} />
      <Box flex={1} marginLeft={16} gap={4}>
        <Text bold size={18} lineHeight={26} testID={`${testIDScreen}.user_name.text`}>
          {fullNameOf(user)}
        </Text>
        <WKYCStatus hasCTA />
      </Box>
    </Box>
  );
};
