/** In a sandbox build (`ENV_NAME=dev`) and in tests, `wallet.sandbox.ts` replaces `wallet.ts` in the same folder. */
exports.standIns = ['sandbox.ts', 'sandbox.tsx']

/** Whether only sandbox builds may contain the file; `path` is relative to the project's folder. */
exports.isSandboxOnly = (path) =>
  /^(sandbox\/|src\/core\/app\/dev\/|src\/.*\.sandbox\.tsx?$)/.test(path.replaceAll('\\', '/'))
