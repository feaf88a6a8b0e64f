/** What the phone answers; a failure when it takes longer than this, in milliseconds. Some questions it lets lie. */
export function within<Answer>(time: number, asked: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(reject, time, new Error('The phone gives no answer.'))
  })
  return Promise.race([asked, tooLate]).finally(() => clearTimeout(timer))
}
