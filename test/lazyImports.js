/** Jest's sandbox knows no import(): lazily loaded modules come through require there. */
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
