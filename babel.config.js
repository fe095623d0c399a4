// The index of these packages would run all of the package. So each part runs when it is first needed, which leaves out a
// fifth of what phones run before the first post; a walk in scripts/phones tells when a package has changed. Remove when
// Expo leaves unused parts out of the bundle by default. Browsers gain nothing: they load all the code first.
const packages = '@apollo/client|@react-navigation/[\\w-]+|graphql|react-native-gesture-handler|rxjs';
const isIndex = new RegExp(`node_modules/(${packages})/(.*/)?index\\.m?[jt]sx?$`);
const lazily = ['@babel/plugin-transform-modules-commonjs', { lazy: () => true }];

module.exports = (api) => {
  const isForBrowsers = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: ['expo/internal/babel-preset'],
    overrides: isForBrowsers ? [] : [{ test: (file) => isIndex.test(file), plugins: [lazily] }],
  };
};
