import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement, RefObject } from 'react'
import { Image } from 'react-native'
import { Provider } from 'react-redux'
import { legacy_createStore as createStore } from 'redux'
import '@/core/i18n/coreTexts'
import { Prompts } from '@/core/components/sheets/Prompts'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { FileUploadPicker } from './FileUploadPicker'
import { GoogleRecaptcha, type GoogleRecaptchaRef } from './GoogleRecaptcha'
import { compress } from './imageCompression'
import { FileUploadType } from './pickerActions'
import { pickFile } from './pickFile'

jest.mock('./pickFile', () => ({ pickFile: jest.fn() }))
jest.mock('@/core/permissions/askDevice', () => ({
  askDevice: { camera: async () => mockPermission },
  openSettings: jest.fn(),
}))
jest.mock('./imageCompression', () => ({ compress: jest.fn() }))
let mockPermission = 'granted'
const picked = jest.mocked(pickFile)
const compressed = jest.mocked(compress)

let mockPost: (message: string) => void
jest.mock('./InlinePage', () => ({
  __esModule: true,
  default: ({ onMessage }: { onMessage: typeof mockPost }) => {
    mockPost = onMessage
    return null
  },
}))

const store = createStore(() => ({ app: { setup: { lang: 'en' } } }))
const show = (element: ReactElement) =>
  render(element, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <ThemeProvider theme={segmentThemes.CONV}>
          {children}
          <Prompts />
        </ThemeProvider>
      </Provider>
    ),
  })

const photo = { uri: 'file:///photo.png', name: 'photo.png', type: 'image/png', fileSize: 3_000_000 }
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)))

describe('a file', () => {
  const [onSelect, onError] = [jest.fn(), jest.fn()]
  const picker = (props: object) => (
    <FileUploadPicker title="Upload" previewTitle="Passport" {...{ onSelect, onError }} {...props} />
  )
  beforeEach(() => {
    jest.clearAllMocks()
    mockPermission = 'granted'
    picked.mockResolvedValue(photo)
  })

  test('is compressed before its size is checked', async () => {
    const small = { uri: 'file:///small.jpg', name: 'photo.jpg', type: 'image/jpeg', fileSize: 400_000 }
    compressed.mockResolvedValue(small)
    show(picker({ maxSize: 2_000_000, compressionProps: {} }))
    await press('Upload')
    await press('Take a photo')
    expect(onSelect).toHaveBeenCalledWith(small)
    expect(screen.getByText('Passport')).toBeTruthy()
  })

  test.each([
    ['a picture', 'EXCEEDED_MAX_SIZE', 'The file is too large. It can have up to 2 MB.'],
    ['another file', 'FILE_NOT_SUPPORTED', 'This type of file isn’t supported'],
  ])('that can’t be compressed and is %s is refused: %s', async (content, refusal, message) => {
    compressed.mockRejectedValue(new Error('unreadable'))
    jest.spyOn(Image, 'getSize').mockImplementation((_, onSize, onFailure) => {
      if (content === 'a picture') onSize?.(4000, 3000)
      else onFailure?.(new Error())
      return undefined as never
    })
    show(picker({ maxSize: 2_000_000, compressionProps: {} }))
    await press('Upload')
    await press('Choose from your photos')
    expect(onSelect).not.toHaveBeenCalled()
    expect(onError).toHaveBeenCalledWith(refusal)
    expect(screen.getByText(message)).toBeTruthy()
  })

  test('that the bank could not read becomes a JPEG', async () => {
    picked.mockResolvedValue({ ...photo, type: 'image/heic' })
    compressed.mockResolvedValue({ ...photo, type: 'image/jpeg' })
    show(picker({}))
    await press('Upload')
    await press('Choose from your photos')
    expect(onSelect).toHaveBeenCalledWith({ ...photo, type: 'image/jpeg' })
  })

  test.each([
    [400_000, 'image/png'],
    [900_000, 'image/jpeg'],
  ])('of %i bytes as a PNG is uploaded as %s', async (fileSize, type) => {
    compressed.mockImplementation(async (file, { format = 'jpeg' } = {}) => ({
      ...file,
      fileSize: format === 'png' ? fileSize : 100_000,
      type: `image/${format}`,
    }))
    show(picker({ compressionProps: {} }))
    await press('Upload')
    await press('Choose from your photos')
    expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ type }))
  })

  test('that is empty is refused', async () => {
    picked.mockResolvedValue({ ...photo, type: 'application/pdf', fileSize: 0 })
    show(picker({ type: FileUploadType.PDF }))
    await press('Upload')
    expect(screen.getByText('This file is empty. Please choose another one.')).toBeTruthy()
    expect(onSelect).not.toHaveBeenCalled()
  })

  test('of another type is refused', async () => {
    show(picker({ type: FileUploadType.PDF }))
    await press('Upload')
    expect(onError).toHaveBeenCalledWith('FILE_NOT_SUPPORTED')
  })

  test('is picked once at a time, and a permanently denied camera needs the settings', async () => {
    let finish: (nothing: undefined) => void = () => {}
    picked.mockReturnValue(new Promise((resolve) => (finish = resolve)))
    show(picker({ type: FileUploadType.IMAGE_CAMERA_ONLY }))
    await press('Upload')
    expect(screen.queryByText('Upload')).toBeNull()
    await act(async () => finish(undefined))
    mockPermission = 'blocked'
    await press('Upload')
    expect(picked).toHaveBeenCalledTimes(1)
    expect(screen.getByText('Open settings')).toBeTruthy()
  })
})

describe('the check that the user is a person', () => {
  const [onVerify, onError] = [jest.fn(), jest.fn()]
  beforeEach(async () => {
    jest.clearAllMocks()
    jest.useFakeTimers()
    const ref: RefObject<GoogleRecaptchaRef | null> = { current: null }
    show(<GoogleRecaptcha ref={ref} hideLoader onVerify={onVerify} onError={onError} />)
    await act(async () => ref.current?.open())
  })
  afterEach(() => jest.useRealTimers())
  const post = (message: unknown) =>
    act(() => mockPost(typeof message === 'string' ? message : JSON.stringify(message)))

  test('returns its token once', () => {
    post({ type: 'LOADED' })
    post({ type: 'VERIFY', payload: 'token' })
    act(() => jest.advanceTimersByTime(20_000))
    expect(onVerify.mock.calls).toEqual([['token']])
    expect(onError).not.toHaveBeenCalled()
  })

  test('gives up on a page that never loads', () => {
    act(() => jest.advanceTimersByTime(10_000))
    expect(onError.mock.calls).toEqual([['']])
  })

  test('fails on an invalid message', () => {
    post('<html>')
    expect(onError).toHaveBeenCalledWith(expect.any(SyntaxError))
  })
})
