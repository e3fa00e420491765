// Sets Babel up for Expo, the React Compiler and Relay; under test, dynamic imports become
// requires.
module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: [['babel-preset-expo', { 'react-compiler': {} }]],
    plugins: ['relay', ...(isTest ? ['dynamic-import-node'] : [])],
  };
};
