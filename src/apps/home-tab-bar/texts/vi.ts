// One folder a section; sections share the groups that are put together here.
import balance from './balance/vi';
import comparison from './comparison/vi';
import gifting from './gifting/vi';
import guide from './guide/vi';
import invested from './invested/vi';
import popups from './popups/vi';
import portfolio from './portfolio/vi';
import reminders from './reminders/vi';
import support from './support/vi';
import tabBar from './tab-bar/vi';

export default {
  ...tabBar,
  ...comparison,
  ...gifting,
  ...guide,
  ...invested,
  ...popups,
  ...portfolio,
  ...reminders,
  common: reminders.common,
  home: {
    ...balance.home,
    ...guide.home,
    ...invested.home,
    ...popups.home,
    ...reminders.home,
    ...support.home,
  },
};
