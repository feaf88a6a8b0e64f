// Comes with Jest itself.
const { DefaultReporter } = require(require.resolve('@jest/reporters', { paths: [require.resolve('jest-cli')] }))

/** Names the files that failed or had something to say, and leaves out the others. */
module.exports = class Reporter extends DefaultReporter {
  printTestFileHeader(path, config, result) {
    if (result.numFailingTests || result.testExecError || result.console?.length)
      super.printTestFileHeader(path, config, result)
  }
}
