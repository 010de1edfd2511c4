import { defineRoutes, type RouteName } from '@/core/navigation';
import type { GroupLink } from './logic/links';
import { texts } from './texts';

interface GroupPid {
  groupPid: string;
}

declare module '@/core/navigation' {
  interface RouteParams {
    /** The campaign that a link names. */
    GSCampaignListScreen: { campaignPid?: string } | undefined;
    GSLandingPageScreen: {
      showNextButton?: boolean;
      campaignPid: string;
      campaignName?: string;
      campaignImage?: string;
    };
    GSAccessPhoneBookGuideScreen:
      { fromScreen?: RouteName; campaignPid?: string; campaignName?: string } | undefined;
    GSGroupFriendsSelectionScreen: { campaignPid: string; campaignName: string };
    /** Without `isCreate`, the group that is changed. */
    GSCreateGroupScreen: {
      isCreate: boolean;
      campaign_id?: string;
      campaign_name?: string;
      groupPid?: string;
      groupName?: string;
      groupImage?: string;
    };
    GSInviteFriendToGroupScreen: GroupPid & {
      link: string;
      groupName: string;
      interestRate?: number;
      sharingContent?: string;
    };
    GSCreateGroupSuccessScreen: GroupPid;
    /** `nextScreen` is where closing leads, in place of back. */
    GSDetailScreen: GroupPid & { nextScreen?: RouteName };
    GSDepositGuideScreen: undefined;
    GSDepositInputScreen: undefined;
    GSConfirmDepositScreen: undefined;
    GSBankMethodInfoScreen: { pid: string };
    GSTransactionResultScreen: { pid: string };
    GSJoinGroupByInvitationScreen: GroupLink & { isFromOnboarding?: boolean };
    GSJoinGroupBySelfScreen: GroupLink & { isFromOnboarding?: boolean };
    GSActiveGroupDetailsScreen: GroupPid;
    GSConfirmWithdrawScreen: GroupPid & { accountPid: string; withdrawalAmount: number };
    GSInactiveScreen: {
      groupName?: string;
      /** The customer has paid in, and not signed the contract yet: the money is still there. */
      isWaiting?: boolean;
      duration?: number;
      autoTriggerSource?: string;
      extendedToGroupPid?: string;
      extendedToGroupStatus?: string;
    };
    GSHomeScreen: { tab?: 'history' } | undefined;
    GSTransactionDetailScreen: { pid: string };
    GSInviteFriendByPhoneScreen: GroupPid & {
      groupName: string;
      campaignName: string;
      campaignPid: string;
    };
    GSInviteFriendSuccessScreen: GroupPid;
    GSSharingSocialNetwork: GroupPid;
    GSScanQRCodeScreen: undefined;
    GSMemberDepositListScreen: GroupPid;
  }
}

const joinScreen = () => import('./screens/GSJoinGroupScreen').then((m) => m.GSJoinGroupScreen);

export const groupSavingRoutes = defineRoutes(texts, {
  GSCampaignListScreen: {
    screen: () => import('./screens/GSCampaignListScreen').then((m) => m.GSCampaignListScreen),
    subject: 'campaignPid',
  },
  GSLandingPageScreen: {
    screen: () => import('./screens/GSLandingPageScreen').then((m) => m.GSLandingPageScreen),
    subject: 'campaignPid',
  },
  GSAccessPhoneBookGuideScreen: {
    screen: () =>
      import('./screens/GSAccessPhoneBookGuideScreen').then((m) => m.GSAccessPhoneBookGuideScreen),
    animation: 'slide_from_bottom',
    gestureEnabled: false,
    subject: 'campaignPid',
  },
  GSGroupFriendsSelectionScreen: {
    screen: () =>
      import('./screens/GSGroupFriendsSelectionScreen').then((m) => m.GSGroupFriendsSelectionScreen),
    subject: 'campaignPid',
  },
  GSCreateGroupScreen: {
    screen: () => import('./screens/GSCreateGroupScreen').then((m) => m.GSCreateGroupScreen),
    subject: ['campaign_id', 'groupPid'],
  },
  GSInviteFriendToGroupScreen: {
    screen: () => import('./screens/GSInviteFriendToGroupScreen').then((m) => m.GSInviteFriendToGroupScreen),
    subject: 'groupPid',
  },
  GSCreateGroupSuccessScreen: {
    screen: () => import('./screens/GSCreateGroupSuccessScreen').then((m) => m.GSCreateGroupSuccessScreen),
    animation: 'slide_from_bottom',
    gestureEnabled: false,
    subject: 'groupPid',
  },
  GSDetailScreen: {
    screen: () => import('./screens/GSDetailScreen').then((m) => m.GSDetailScreen),
    subject: 'groupPid',
  },
  GSDepositGuideScreen: () => import('./screens/GSDepositGuideScreen').then((m) => m.GSDepositGuideScreen),
  GSDepositInputScreen: () => import('./screens/GSDepositInputScreen').then((m) => m.GSDepositInputScreen),
  GSConfirmDepositScreen: () =>
    import('./screens/GSConfirmDepositScreen').then((m) => m.GSConfirmDepositScreen),
  GSBankMethodInfoScreen: {
    screen: () => import('./screens/GSBankMethodInfoScreen').then((m) => m.GSBankMethodInfoScreen),
    animation: 'slide_from_bottom',
    gestureEnabled: false,
    subject: 'pid',
  },
  GSTransactionResultScreen: {
    screen: () => import('./screens/GSTransactionResultScreen').then((m) => m.GSTransactionResultScreen),
    animation: 'slide_from_bottom',
    gestureEnabled: false,
    subject: 'pid',
  },
  GSActiveGroupDetailsScreen: {
    screen: () => import('./screens/GSActiveGroupDetailsScreen').then((m) => m.GSActiveGroupDetailsScreen),
    subject: 'groupPid',
  },
  GSConfirmWithdrawScreen: {
    screen: () => import('./screens/GSConfirmWithdrawScreen').then((m) => m.GSConfirmWithdrawScreen),
    subject: 'accountPid',
  },
  GSInactiveScreen: {
    screen: () => import('./screens/GSInactiveScreen').then((m) => m.GSInactiveScreen),
    animation: 'slide_from_bottom',
    gestureEnabled: false,
    subject: 'extendedToGroupPid',
  },
  GSHomeScreen: () => import('./screens/GSHomeScreen').then((m) => m.GSHomeScreen),
  GSTransactionDetailScreen: {
    screen: () => import('./screens/GSTransactionDetailScreen').then((m) => m.GSTransactionDetailScreen),
    subject: 'pid',
  },
  GSInviteFriendByPhoneScreen: {
    screen: () => import('./screens/GSInviteFriendByPhoneScreen').then((m) => m.GSInviteFriendByPhoneScreen),
    subject: 'groupPid',
  },
  GSInviteFriendSuccessScreen: {
    screen: () => import('./screens/GSInviteFriendSuccessScreen').then((m) => m.GSInviteFriendSuccessScreen),
    subject: 'groupPid',
  },
  GSSharingSocialNetwork: {
    screen: () => import('./screens/GSSharingSocialNetwork').then((m) => m.GSSharingSocialNetwork),
    subject: 'groupPid',
  },
  GSScanQRCodeScreen: () => import('./screens/GSScanQRCodeScreen').then((m) => m.GSScanQRCodeScreen),
  GSMemberDepositListScreen: {
    screen: () => import('./screens/GSMemberDepositListScreen').then((m) => m.GSMemberDepositListScreen),
    subject: 'groupPid',
  },
  GSJoinGroupByInvitationScreen: {
    screen: joinScreen,
    animation: 'slide_from_bottom',
    gestureEnabled: false,
    subject: ['groupPid', 'referralCode'],
  },
  GSJoinGroupBySelfScreen: {
    screen: joinScreen,
    subject: ['groupPid', 'referralCode'],
  },
});
