// The index of these packages would run all of the package. So each part runs when it is first needed, which leaves out a
// fifth of what phones run before the first post, and lets a slow browser show it a twentieth sooner. A walk in
// scripts/phones tells when a package has changed. Remove when Expo leaves unused parts out of the bundle by default. Only
// react-native-web for browsers: they would have to load every part of the others.
const packages = {
  phones: '@apollo/client|@react-navigation/[\\w-]+|graphql|react-native-gesture-handler|rxjs',
  browsers: 'react-native-web',
};
const lazily = ['@babel/plugin-transform-modules-commonjs', { lazy: () => true }];

module.exports = (api) => {
  const isForBrowsers = api.caller((caller) => caller?.platform === 'web');
  const isIndex = new RegExp(
    `node_modules/(${packages[isForBrowsers ? 'browsers' : 'phones']})/(.*/)?index\\.m?[jt]sx?$`,
  );
  return {
    presets: ['expo/internal/babel-preset'],
    overrides: [{ test: (file) => isIndex.test(file), plugins: [lazily] }],
  };
};
