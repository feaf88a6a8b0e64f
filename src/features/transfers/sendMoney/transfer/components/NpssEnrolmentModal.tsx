import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, ListRow, Sheet, successFloatingMessage, Text } from '@/core/components'
import { CheckIcon } from '@/core/components/icons/drawings'
import { useOrder } from '@/core/state/useOrder'
import { updateNpssEnrollmentSetting } from '../requests'

type Props = { showNpssEnrollmentModal: boolean; onDismiss: () => void }

/** Offers to enrol in the country's instant payments. Calls `onDismiss` at the end. */
export function NpssEnrolmentModal({ showNpssEnrollmentModal, onDismiss }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const showUnconfirmed = () => {
    errorFloatingMessage(dispatch, t('sendMoney.npssUnconfirmed'))
    onDismiss()
  }
  const { send, waiting } = useOrder(updateNpssEnrollmentSetting, {
    onSuccess: () => {
      successFloatingMessage(dispatch, t('sendMoney.npssEnrolled'))
      onDismiss()
    },
    onError: showUnconfirmed,
    onLost: showUnconfirmed,
  })
  return (
    <Sheet
      visible={showNpssEnrollmentModal}
      onDismiss={onDismiss}
      title={t('sendMoney.npssEnrolmentHeader')}
      text={t('sendMoney.npssEnrolmentSubheader')}
      secondary={{ label: t('sendMoney.notNow'), onPress: onDismiss }}
      action={{ label: t('sendMoney.yesEnroll'), onPress: () => send(), loading: waiting }}
    >
      <View>
        {[1, 2, 3].map((number) => (
          <ListRow key={number} icon={<CheckIcon />} title={t(`sendMoney.npssEnrolmentText${number}`)} />
        ))}
      </View>
      <Text grey variant="paragraph5">
        {t('sendMoney.npssTnc')}
      </Text>
    </Sheet>
  )
}
