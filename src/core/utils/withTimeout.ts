/** Rejects if the promise takes longer than `time` milliseconds. Some calls to the phone never settle. */
export function withTimeout<Answer>(time: number, promise: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(reject, time, new Error('There was no answer in time.'))
  })
  return Promise.race([promise, timeout]).finally(() => clearTimeout(timer))
}
