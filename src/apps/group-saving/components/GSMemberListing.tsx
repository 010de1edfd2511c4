import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from '@/core/texts';
import { Box, Center, LINEAR_GRADIENT_HORIZONTAL, Text, type BoxProps } from '@/libs/ui';
import { GSUserAvatarIcon } from './GSUserAvatarIcon';
import { NewTag, useNewColours } from './NewTag';

const RING = 50;
const PICTURE = 46;
const MOST_IN_A_ROW = 3;

interface Member {
  pid?: string | null;
  avatar?: string | null;
  firstName?: string | null;
  isNewGSUser?: boolean | null;
}

interface GSMemberListingProps extends BoxProps {
  members?: readonly Member[];
  /** The rate grows with the group: whoever saves in one for the first time stands out. */
  hasTier?: boolean;
  testIDScreen?: string;
}

const Portrait = ({ avatar, isNew }: { avatar?: string | null; isNew: boolean }) => {
  const { t } = useTranslation();
  const colours = useNewColours();
  const picture = <GSUserAvatarIcon avatar={avatar} size={PICTURE} />;
  if (!isNew) {
    return (
      <Center width={RING} height={RING}>
        {picture}
      </Center>
    );
  }
  return (
    <Box alignItems="center">
      <LinearGradient
        colors={colours}
        {...LINEAR_GRADIENT_HORIZONTAL}
        style={{
          width: RING,
          height: RING,
          borderRadius: RING / 2,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        {picture}
      </LinearGradient>
      <NewTag label={t('gs_member_listing.new')} style={{ position: 'absolute', bottom: -8 }} />
    </Box>
  );
};

/** Who is in a group, at most three in a row. */
export const GSMemberListing = ({
  members = [],
  hasTier = false,
  testIDScreen = '',
  ...list
}: GSMemberListingProps) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    marginTop={12}
    rowGap={16}
    testID={`${testIDScreen}.members.box`}
    {...list}
  >
    {members.map(({ pid, avatar, firstName, isNewGSUser }, position) => (
      <Box
        key={`${pid}_${position}`}
        alignItems="center"
        width={`${100 / Math.min(members.length, MOST_IN_A_ROW)}%`}
      >
        <Portrait avatar={avatar} isNew={hasTier && !!isNewGSUser} />
        <Text marginTop={12} numberOfLines={1} textAlign="center">
          {firstName}
        </Text>
      </Box>
    ))}
  </Box>
);
