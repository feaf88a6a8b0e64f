/** What is answered in time; a failure when it takes longer than this, in milliseconds. Some questions a phone lets lie. */
export function withTimeout<Answer>(time: number, asked: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(reject, time, new Error('There was no answer in time.'))
  })
  return Promise.race([asked, tooLate]).finally(() => clearTimeout(timer))
}
