// One folder a section; sections share the groups that are put together here.
import balance from './balance/en';
import comparison from './comparison/en';
import gifting from './gifting/en';
import guide from './guide/en';
import invested from './invested/en';
import popups from './popups/en';
import portfolio from './portfolio/en';
import reminders from './reminders/en';
import support from './support/en';
import tabBar from './tab-bar/en';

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
