// One folder a section; sections share the groups that are put together here.
import balance from './balance/en';
import guide from './guide/en';
import portfolio from './portfolio/en';
import reminders from './reminders/en';
import tabBar from './tab-bar/en';

export default {
  ...tabBar,
  ...guide,
  ...portfolio,
  ...reminders,
  common: { ...guide.common, ...portfolio.common, ...reminders.common },
  home: { ...balance.home, ...guide.home, ...reminders.home },
};
