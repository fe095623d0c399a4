const { isAbstractType } = require('graphql');

/**
 * A codegen plugin that lists the types of each union and interface: the client's cache needs them to match fragments.
 */
module.exports = {
  plugin(schema) {
    const types = Object.values(schema.getTypeMap()).filter((type) => isAbstractType(type));
    const names = types.map((type) => [type.name, schema.getPossibleTypes(type).map(({ name }) => name)]);
    return `export const possibleTypes = ${JSON.stringify(Object.fromEntries(names), null, 2)};\n`;
  },
};
