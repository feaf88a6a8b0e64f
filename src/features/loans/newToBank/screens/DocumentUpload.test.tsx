import { act, screen } from '@testing-library/react-native'
import { refetchers } from '@/core/state/defineRequest'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { docDelete, docUpload, getDocumentList } from '../state'
import DocumentUpload from './DocumentUpload'

test('nobody continues without a document that they have just removed, while the list still contains it', async () => {
  const { happens } = renderScreen(DocumentUpload)
  const canContinue = () => Boolean(screen.queryByRole('button', { name: 'Continue', disabled: false }))
  const refetch = () => act(async () => refetchers.get(getDocumentList.request.type)?.forEach((send) => send()))
  await happens(getDocumentList.success([{ documentType: 'VISA' }]))
  await happens(docUpload.success({ documentType: 'VISA', fileName: 'visa.png' }))
  await refetch()
  expect(canContinue()).toBe(true)
  await happens(getDocumentList.success([{ documentType: 'VISA', fileName: 'visa.png' }]))
  await happens(docDelete.request({ index: 0, documentType: 'VISA' }))
  await refetch()
  expect(canContinue()).toBe(false)
})
