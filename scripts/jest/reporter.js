// A dependency of Jest.
const { DefaultReporter } = require(require.resolve('@jest/reporters', { paths: [require.resolve('jest-cli')] }))

/** Lists only the test files that failed or wrote to the console. */
module.exports = class Reporter extends DefaultReporter {
  printTestFileHeader(path, config, result) {
    if (result.numFailingTests || result.testExecError || result.console?.length)
      super.printTestFileHeader(path, config, result)
  }
}
