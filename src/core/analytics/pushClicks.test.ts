import { onPushTap } from '@/core/platform/push'
import { initializeMoEngage } from './pushClicks'

jest.mock('@/core/platform/push', () => ({ onPushTap: jest.fn() }))
jest.mock('@/core/navigation/linking', () => ({}))

test('a tapped message has one listener, also after the app mounts again', () => {
  initializeMoEngage()
  initializeMoEngage()
  expect(onPushTap).toHaveBeenCalledTimes(1)
})
