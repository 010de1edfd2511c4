export {
  getActiveCampaigns,
  getGroupByUser,
  getUpcomingCampaigns,
  goToCampaignDetail,
  type GSCampaign,
} from './campaigns';
