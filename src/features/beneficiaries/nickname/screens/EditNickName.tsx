/*
 * Lets the user change a beneficiary's nickname, and sends it with the order that fits the service
 * type. After a success the store is told, the screen closes, and the caller's onRenamed gets the
 * renamed record. A refusal is handed to refuseIn with the form, and a lost answer gives a
 * floating message.
 */
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Page, useForm } from '@/core/components'
import type { BENE_EDIT_NICKNAME } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { getNicknameShape } from '../../shared/beneficiaryFieldRules'
import { refuseIn } from '../../shared/errorMap'
import { NicknameField } from '../../shared/fields'
import { TransferType, TransferTypeQR } from '../../shared/vocabulary'
import {
  addUpdateBeneficiary,
  addUpdateIMTBeneficiary,
  addUpdateNonVelmoraUAEBeneficiary,
  addUpdateWithinVelmoraBeneficiary,
  onNickNameUpdatedSuccess,
} from '../../state'

/**
 * Service types with an order of their own; international and both QR types share one. A type that
 * isn't here goes through addUpdateBeneficiary, which also needs the type in its data.
 */
const orders: Record<string, typeof addUpdateBeneficiary> = {
  [TransferType.WITHIN_VELMORA]: addUpdateWithinVelmoraBeneficiary,
  [TransferType.LOCAL]: addUpdateNonVelmoraUAEBeneficiary,
  [TransferType.INTERNATIONAL]: addUpdateIMTBeneficiary,
  [TransferTypeQR.QRIN]: addUpdateIMTBeneficiary,
  [TransferTypeQR.QRPK]: addUpdateIMTBeneficiary,
}

export default function EditNickName({ navigation, route }: ScreenProps<typeof BENE_EDIT_NICKNAME>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { id, nickname = '', serviceTypeCode, onRenamed } = route.params
  const form = useForm({ nickname }, { nickname: getNicknameShape(t) }, { keeps: false })

  const order = orders[serviceTypeCode ?? '']
  const { send, waiting } = useOrder(order ?? addUpdateBeneficiary, {
    onSuccess: (renamed) => {
      dispatch(onNickNameUpdatedSuccess())
      navigation.goBack()
      // A caller that keeps its own copy of the record passes this to update it; others can leave
      // it out.
      onRenamed?.(renamed)
    },
    onError: refuseIn(form, t),
    // Sending the same name again is harmless.
    onLost: () => errorFloatingMessage(dispatch, t('beneficiaryDetails.renameLost'), true),
  })
  const save = () => {
    // Spaces at the ends aren't sent: Landlord with a space after it goes out as Landlord.
    const renaming = { id, nickname: form.values.nickname.trim() }
    // The service code is needed only for billers and cards.
    send({ updateMode: true, data: order ? renaming : { ...renaming, serviceTypeCode } })
  }

  return (
    <Page
      title={t('beneficiaryDetails.editNickname')}
      action={{
        label: t('beneficiary.global.submit'),
        loading: waiting,
        disabled: form.values.nickname === nickname,
        onPress: form.submit(save),
      }}
    >
      <NicknameField autoFocus {...form.text('nickname')} />
    </Page>
  )
}
