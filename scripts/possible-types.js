const { isAbstractType } = require('graphql');

/** For codegen: the members of each union and interface, which the client's cache needs to match fragments. */
module.exports = {
  plugin(schema) {
    const types = Object.values(schema.getTypeMap()).filter((type) => isAbstractType(type));
    const names = types.map((type) => [type.name, schema.getPossibleTypes(type).map(({ name }) => name)]);
    return `export const possibleTypes = ${JSON.stringify(Object.fromEntries(names), null, 2)};\n`;
  },
};
