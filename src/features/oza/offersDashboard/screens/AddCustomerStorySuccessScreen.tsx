import { useDispatch } from 'react-redux'
import { ResultPage } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { clearSubmitCustomerStory } from '../state'

/** Thanks the customer for a story. */
export default function AddCustomerStorySuccessScreen() {
  const text = useTexts('codes.oza.dashboard.customerStories.addNew.success')
  const dispatch = useDispatch()
  const finish = () => {
    dispatch(clearSubmitCustomerStory())
    backToDashboard()
  }
  return (
    <ResultPage title={text('title')} text={text('message')} action={{ label: text('bottomCta'), onPress: finish }} />
  )
}
