import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { deleteCopy } from '@/core/files/storage'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { PdfView } from './PdfView'

jest.mock('@/core/files/storage', () => ({ writeCopy: () => 'file:///copy.pdf', deleteCopy: jest.fn() }))

test('a document that can’t be read leaves no copy, and can be reloaded', async () => {
  renderScreen(() => <PdfView data="JVBERg==" />)
  fireEvent(await screen.findByTestId('Pdf'), 'error')
  await waitFor(() => expect(deleteCopy).toHaveBeenCalledWith('file:///copy.pdf'))
  fireEvent.press(screen.getByText('Try again'))
  expect((await screen.findByTestId('Pdf')).props.source).toEqual({ uri: 'file:///copy.pdf' })
})
