import { runSaga, stdChannel } from 'redux-saga'
import { all, fork, takeLatest } from 'redux-saga/effects'
import { restartOnError } from './restartOnError'

test('an error in a worker ends neither its own watcher nor the others', async () => {
  jest.useFakeTimers()
  const handled: string[] = []
  const watch = (type: string) =>
    function* watcher() {
      yield takeLatest(type, ({ name }: { type: string; name: string }) => {
        if (!name) throw new TypeError('no name')
        handled.push(name)
      })
    }
  const channel = stdChannel()
  const task = runSaga({ channel }, function* root() {
    yield all([watch('ONE'), watch('OTHER')].map((watcher) => fork(restartOnError, watcher)))
  })
  const send = async (type: string, name?: string) => {
    channel.put({ type, name } as never)
    await jest.runAllTimersAsync()
  }
  await send('ONE')
  await send('ONE', 'first')
  await send('OTHER', 'second')
  expect(handled).toEqual(['first', 'second'])
  task.cancel()
  jest.useRealTimers()
})
