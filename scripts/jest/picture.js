// The value of an imported picture without a bundler: a number, as on phones.
module.exports = 1
