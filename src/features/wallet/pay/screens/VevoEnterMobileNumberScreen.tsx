import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { InfoMessageRow, ListRow, Page, PageFooter, Section, TextField } from '@/core/components'
import { UserIcon, UsersIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { Pills } from '@/core/journey/Pills'
import { ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY, ROUTE_VEVO_PERMISSION_DENIED } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { askPermission } from '@/core/permissions/permissions'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { isValidMobileNo } from '@/core/utils/validators'
import { DIGITS, UAE_PREFIX } from '@/features/transfers/mobile/numbers'
import { pickMobileContact } from '@/features/transfers/mobile/pickMobileContact'
import { getRecentP2pmContacts } from '../../shared/channel'
import { VevoLogo } from '../../shared/pictures'
import { VevoNoEntitlementMessage } from '../components/VevoNoEntitlementMessage'
import { entitlementToPay, nationalDigits, withCountryCode } from '../payees'

const payeeTypes = ['CONSUMER', 'MERCHANT'] as const

export default function VevoEnterMobileNumberScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('vevo.sendMoney.payByMobileNo')
  const { isActionRestricted } = useEntitlement()
  const recent = useRead(getRecentP2pmContacts, { transactionType: 'P2PM', count: 3 }).response ?? []
  const [payeeType, setPayeeType] = useState<(typeof payeeTypes)[number]>('CONSUMER')
  const [{ payeeMobileNo, payeeName, isRefused }, setPayee] = useState({
    payeeMobileNo: '',
    payeeName: '',
    isRefused: false,
  })
  const choose = (number: string, name = '') =>
    setPayee({ payeeMobileNo: number, payeeName: number && name, isRefused: false })

  const pickContact = async () => {
    if (!(await askPermission('contacts', { quietly: true })))
      return navigation.navigate(ROUTE_VEVO_PERMISSION_DENIED, {
        heading: text('notAcceptedPermissionTitle'),
        message: text('notAcceptedPermissionBody'),
      })
    const picked = await pickMobileContact()
    if (picked) choose(picked.number, picked.name || 'NA')
  }

  const next = () =>
    isValidMobileNo(payeeMobileNo)
      ? navigation.navigate(ROUTE_VEVO_ENTER_MONEY_MOBILE_NO_PAY, { payeeName, payeeMobileNo, payeeType })
      : setPayee({ payeeMobileNo, payeeName, isRefused: true })

  return (
    <Page title={text('headerTitle')} progress={0.25} heading={text('sendTo')}>
      <Pills
        label={text('sendTo')}
        options={payeeTypes}
        textOf={(type) => text(type === 'CONSUMER' ? 'tab1.title' : 'tab2.title')}
        isChosen={(type) => type === payeeType}
        onChoose={setPayeeType}
      />
      {isActionRestricted(entitlementToPay(payeeType)) ? (
        <VevoNoEntitlementMessage />
      ) : (
        <>
          <TextField
            prefix={UAE_PREFIX}
            keyboardType="number-pad"
            maxLength={DIGITS}
            label={text('inputLabelMobileNo')}
            value={payeeMobileNo}
            onChangeText={choose}
            tip={payeeName}
            error={isRefused && t('Invalid mobile number')}
          />
          <ListRow icon={<UsersIcon />} title={text('selectContact')} onPress={pickContact} />
          <InfoMessageRow infoMessage={text('contactInfo')} />
          {recent.length > 0 && (
            <Section title={text('recentContact')}>
              <View>
                {recent.map(({ benName = '', benMobileNumber }) => {
                  const number = withCountryCode(nationalDigits(benMobileNumber))
                  return (
                    <ListRow
                      key={benName + benMobileNumber}
                      icon={<UserIcon />}
                      title={benName || number}
                      text={benName && number}
                      onPress={() => choose(nationalDigits(benMobileNumber), benName)}
                    />
                  )
                })}
              </View>
            </Section>
          )}
          <PageFooter
            footer={<VevoLogo />}
            action={{ label: text('bottomCta'), disabled: payeeMobileNo.length !== DIGITS, onPress: next }}
          />
        </>
      )}
    </Page>
  )
}
