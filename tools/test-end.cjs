// A test run ends by itself. If something keeps it open, it says what, and ends all the same.
const PATIENCE = 5000;

const end = () => {
  console.error(`The tests are done, but this goes on: ${process.getActiveResourcesInfo().join(', ')}`);
  process.exit();
};

module.exports = ({ watch, watchAll }) => {
  if (!watch && !watchAll) setTimeout(end, PATIENCE).unref();
};
