// Stands in for Babel's helper, which defines each property by itself: packages call it for every box that they draw.
module.exports = (target, ...sources) => Object.assign(target, ...sources);
