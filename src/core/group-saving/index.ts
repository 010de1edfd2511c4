export {
  getActiveCampaigns,
  getGroupByUser,
  getUpcomingCampaigns,
  findWayToCampaign,
  type GSCampaign,
} from './campaigns';
