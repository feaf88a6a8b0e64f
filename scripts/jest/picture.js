// What a picture is to code that runs without a bundler: a number, as on phones.
module.exports = 1
