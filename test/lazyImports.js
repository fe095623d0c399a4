/** Jest can't run `import()`, so it becomes `require()`. */
module.exports = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(MODULE))');
  return {
    visitor: {
      CallExpression(path) {
        const {
          callee,
          arguments: [module],
        } = path.node;
        if (callee.type === 'Import') path.replaceWith(load({ MODULE: module }));
      },
    },
  };
};
