// In place of the heads that the navigators would draw.
exports.Header = () => null;
exports.HeaderBackButton = () => null;
