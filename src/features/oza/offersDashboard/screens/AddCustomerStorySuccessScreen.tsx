import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ResultPage } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import { clearSubmitCustomerStory } from '../state'

/** Thanks the customer for a story. */
export default function AddCustomerStorySuccessScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const text = (key: string) => t(`codes.oza.dashboard.customerStories.addNew.success.${key}`)
  const finish = () => {
    dispatch(clearSubmitCustomerStory())
    backToDashboard()
  }
  return (
    <ResultPage title={text('title')} text={text('message')} action={{ label: text('bottomCta'), onPress: finish }} />
  )
}
