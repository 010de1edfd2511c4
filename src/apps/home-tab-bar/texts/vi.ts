// One folder a section; sections share the groups that are put together here.
import balance from './balance/vi';
import guide from './guide/vi';
import portfolio from './portfolio/vi';
import reminders from './reminders/vi';
import tabBar from './tab-bar/vi';

export default {
  ...tabBar,
  ...guide,
  ...portfolio,
  ...reminders,
  common: { ...guide.common, ...portfolio.common, ...reminders.common },
  home: { ...balance.home, ...guide.home, ...reminders.home },
};
