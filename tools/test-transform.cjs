// For tests: translates our own code, and of the packages what Node could not load as it is: ES modules and typed files.
module.exports = {
  createTransformer({ transformer, ...options }) {
    const babel = require(transformer).default.createTransformer(options);
    const isPlain = (text, file) =>
      file.includes('/node_modules/') && !/\b(import|export)\b|@flow/.test(text);
    const process = (text, file, settings) =>
      isPlain(text, file) ? { code: text } : babel.process(text, file, settings);
    return { ...babel, process };
  },
};
