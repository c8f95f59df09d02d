// Only the catalogue of components needs these. The app's own builds go without.
const isCatalogue = process.env.CATALOGUE === 'true';
const leftOut = { platforms: { android: null, ios: null } };

module.exports = {
  dependencies: isCatalogue
    ? {}
    : { '@react-native-community/datetimepicker': leftOut, '@react-native-community/slider': leftOut },
};
