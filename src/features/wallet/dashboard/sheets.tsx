import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { ListRow, Sheet } from '@/core/components'
import {
  BanknoteIcon,
  FaceIdIcon,
  FingerprintIcon,
  QrCodeIcon,
  ScanIcon,
  SmartphoneIcon,
} from '@/core/components/icons/drawings'
import { BIOMETRIC_TYPES } from '@/core/device/biometricTypes'
import { useBiometricInfo } from '@/core/device/useBiometricInfo'
import { navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_BIOMETRIC_LOADER,
  ROUTE_VEVO_ENTER_MOBILE_NO,
  ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY,
  ROUTE_VEVO_RECEIVE_FUNDS_ENTER_MONEY,
  ROUTE_VEVO_SHOW_QR_CODE,
} from '@/core/navigation/routeNames'
import { useVevoInitStatus } from '../shared/hooks'

const options = {
  sendMoney: [
    ['vevo.sendMoney.modal.viaPhoneNo', ROUTE_VEVO_ENTER_MOBILE_NO, SmartphoneIcon, ClickEventCodes.VEVO_PAYBYMOBILENO],
    ['vevo.sendMoney.modal.viaQrCode', ROUTE_VEVO_PAY_BY_QR_CODE_ENTER_MONEY, ScanIcon, ClickEventCodes.VEVO_PAYBYQR],
  ],
  receiveMoney: [
    [
      'vevo.receiveMoney.modal.withAmount',
      ROUTE_VEVO_RECEIVE_FUNDS_ENTER_MONEY,
      BanknoteIcon,
      ClickEventCodes.VEVO_RECIEVESPECIFICAMOUNT,
    ],
    ['vevo.receiveMoney.modal.noAmount', ROUTE_VEVO_SHOW_QR_CODE, QrCodeIcon, ClickEventCodes.VEVO_GENERATEQR],
  ],
} as const

export type OptionRoute = (typeof options)[keyof typeof options][number][1]
type Props = { visible: boolean; onDismiss: () => void; onSelect: (route: OptionRoute) => void }

function OptionSheet({ kind, onSelect, ...sheet }: Props & { kind: keyof typeof options }) {
  const { t } = useTranslation()
  return (
    <Sheet
      {...sheet}
      title={t(kind === 'sendMoney' ? 'vevo.sendMoney.modal.heading' : 'vevo.receiveMoney.modal.heading')}
    >
      <View>
        {options[kind].map(([name, route, Drawing, analyticsId]) => (
          <ListRow
            key={name}
            icon={<Drawing />}
            title={t(name)}
            analyticsId={analyticsId}
            onPress={() => onSelect(route)}
          />
        ))}
      </View>
    </Sheet>
  )
}

export const VevoSendMoneySheet = (props: Props) => <OptionSheet kind="sendMoney" {...props} />
export const VevoReceiveMoneySheet = (props: Props) => <OptionSheet kind="receiveMoney" {...props} />

/** Explains why the customer can't pay yet, and opens the biometric setup if the phone supports it. */
export function VevoBiometricPopup({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation()
  const { biometricSupportedDevice } = useVevoInitStatus()
  const isFace = useBiometricInfo().support === BIOMETRIC_TYPES.FACEID
  const setUp = isFace ? 'vevo.dashboard.popup.FaceID' : 'vevo.dashboard.popup.TouchID'
  const texts = biometricSupportedDevice ? setUp : 'vevo.dashboard.popup.noBiometricSupport'
  const goOn = () => {
    onDismiss()
    if (biometricSupportedDevice) navigate(ROUTE_BIOMETRIC_LOADER)
  }
  return (
    <Sheet
      visible
      onDismiss={onDismiss}
      icon={isFace || !biometricSupportedDevice ? <FaceIdIcon /> : <FingerprintIcon />}
      title={t(`${texts}.title`)}
      text={t(`${texts}.message`)}
      secondary={biometricSupportedDevice && { label: t(`${setUp}.secondaryCta`), onPress: onDismiss }}
      action={{ label: t(`${texts}.primaryCta`), onPress: goOn }}
    />
  )
}
