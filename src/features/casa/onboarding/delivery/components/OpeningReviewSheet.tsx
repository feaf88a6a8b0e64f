import { useTranslation } from 'react-i18next'
import { Sheet } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getCountryName } from '@/core/utils/countries'
import { type Address, customerMoreInfoSelector } from '../../customerRecord'
import { fullNameOf } from '../../identity/casaOcrUtils'
import { getAccountCreatedLabel } from '../../product/links'
import { getBranchTitle } from '../../tax/taxDetails'
import { landmarkText } from '../createAccountBody'
import { emiratesValues } from '../deliveryRules'

/** Isolates the address, so that its Latin parts stay in order on an Arabic page. */
const lines = (...parts: (string | undefined)[]) => `\u2066${parts.filter(Boolean).join(', ')}\u2069`

type Props = {
  visible: boolean
  address: Required<Address>
  /** Only for an account with a card. */
  nameOnCard?: string
  onDismiss: () => void
  onConfirm: () => void
  loading: boolean
}

/** Shows the details of the new account for confirmation. */
export function OpeningReviewSheet({ visible, address, nameOnCard, onDismiss, onConfirm, loading }: Props) {
  const { t } = useTranslation()
  const { selectedProductDetails, eidDetails, branch } = useAppSelector(customerMoreInfoSelector)
  const emirate = emiratesValues.find(({ title }) => title === address.communicationEmirate)
  const rows = [
    {
      label: t('codes.casa.onboarding.deliveryDetails.account'),
      value: getAccountCreatedLabel(t, selectedProductDetails.productLabel),
    },
    { label: t('codes.casa.onboarding.eid.name'), value: fullNameOf(eidDetails) },
    {
      label: t('codes.casa.onboarding.fatcsTaxCrsInfo.PREFERRED_BRANCH'),
      value: getBranchTitle(branch.sourceBranchId),
    },
    {
      label: t('codes.casa.onboarding.deliveryDetails.inUae'),
      value: lines(address.communicationAddress, landmarkText(address.communicationArea.description)),
    },
    {
      label: t('codes.casa.onboarding.deliveryDetails.emirate'),
      value: emirate && t(`codes.casa.onboarding.emirates.${emirate.key}`),
    },
    {
      label: t('codes.casa.onboarding.deliveryDetails.permanent'),
      value: lines(
        address.permanentAddress,
        address.permanentAddressLandmark,
        address.permanentAddressCity,
        getCountryName(address.permanentAddressCountry),
      ),
    },
    { label: t('codes.casa.onboarding.deliveryDetails.nameOnDebitCard'), value: nameOnCard },
  ]
  return (
    <Sheet
      visible={visible}
      onDismiss={onDismiss}
      title={t('codes.casa.onboarding.deliveryDetails.confirmTitle')}
      secondary={{ label: t('common.edit'), onPress: onDismiss }}
      action={{ label: t('codes.casa.onboarding.deliveryDetails.confirm'), onPress: onConfirm, loading }}
    >
      <ReviewList rows={rows} />
    </Sheet>
  )
}
