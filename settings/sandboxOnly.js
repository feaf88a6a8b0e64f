/** In a sandbox build (`ENV_NAME=dev`) and in tests, `wallet.sandbox.ts` stands in for `wallet.ts` beside it. */
exports.standIns = ['sandbox.ts', 'sandbox.tsx']

/** Whether a file, named from the project's folder, is one that no other build may hold. */
exports.isSandboxOnly = (path) =>
  /^(sandbox\/|src\/core\/app\/dev\/|src\/.*\.sandbox\.tsx?$)/.test(path.replaceAll('\\', '/'))
