/** Jest can't load a module with `import()`, so tests load it with `require`. */
module.exports = ({ template }) => ({
  visitor: {
    Import({ parentPath }) {
      const [name] = parentPath.node.arguments;
      parentPath.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${name}))`,
      );
    },
  },
});
