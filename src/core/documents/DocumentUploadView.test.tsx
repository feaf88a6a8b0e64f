import { act, fireEvent, screen } from '@testing-library/react-native'
import { FileUploadType } from '@/core/components/media/pickerActions'
import { pickFile } from '@/core/components/media/pickFile'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { DocumentUploadView } from './DocumentUploadView'

jest.mock('@/core/components/media/pickFile', () => ({ pickFile: jest.fn() }))
jest.mock('@/core/components/media/imageCompression', () => ({ compress: async (file: unknown) => file }))

const photo = (name: string) => ({ uri: `file:///${name}`, name, type: 'image/jpeg', fileSize: 1000 })
const [front, back, fresh] = [photo('front'), photo('back'), photo('fresh')]
const press = (element: Parameters<typeof fireEvent.press>[0]) => act(async () => fireEvent.press(element))
const submit = () => press(screen.getByText('Continue'))

const next = jest.fn()
beforeEach(() => {
  next.mockClear()
  renderScreen(() => (
    <DocumentUploadView
      isOptional
      fileUploadType={FileUploadType.IMAGE_GALLERY_ONLY}
      textConfig={{ ocrDocumentType: { submitValue: 'EID' } }}
      initFront={front}
      initBack={back}
      next={next}
    />
  ))
})

test('the bank’s pictures are unchanged until one is actually retaken', async () => {
  jest.mocked(pickFile).mockResolvedValueOnce(undefined).mockResolvedValueOnce(fresh)
  await press(screen.getAllByText('Retake')[1]!)
  await submit()
  expect(next).toHaveBeenLastCalledWith(expect.anything(), front, back, true)

  await press(screen.getAllByText('Retake')[1]!)
  await submit()
  const multipartFields = expect.objectContaining({ documentType: 'EID', idDocFirst: front, idDocSecond: fresh })
  expect(next).toHaveBeenLastCalledWith({ multipartFields }, front, fresh, false)
})

test('an optional document needs both sides or none', async () => {
  await press(screen.getAllByLabelText(/^Remove this file/)[0]!)
  await submit()
  expect(next).not.toHaveBeenCalled()
  await press(screen.getByLabelText(/^Remove this file/))
  await submit()
  expect(next).toHaveBeenCalledWith(expect.anything(), undefined, undefined, false)
})
