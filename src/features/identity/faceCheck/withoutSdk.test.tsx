import { screen } from '@testing-library/react-native'
import { ClientType } from '@/core/network/clientType'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { FaceConsentPage } from './components/FaceConsentPage'
import { startLivenessCheck } from './liveness'

// The bridge of a release build. Tests have no native module.
jest.mock('./MFLBridge', () => jest.requireActual('./MFLBridge.ts'))

test('the page shows that there is no face check, and can’t start one', () => {
  renderScreen(() => <FaceConsentPage onStart={jest.fn()} />)
  expect(screen.getByText('The face check isn’t available')).toBeTruthy()
  expect(screen.queryByText('Start face check')).toBeNull()
})

test('a capture without the SDK fails', async () => {
  const payload = await new Promise((onEnd) =>
    startLivenessCheck(
      { livenessBaseURL: '', client: ClientType.EFR },
      { onInstruction: jest.fn(), onProcessing: jest.fn(), onEnd },
    ),
  )
  expect(payload).toBeUndefined()
})
