import { useTranslation } from 'react-i18next'
import { Link, ListRow, Loaded, Page, Section } from '@/core/components'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_BOOST_GROUP_HISTORY, ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { formatIban } from '@/core/utils/masks'
import { useCopy } from '@/core/utils/useCopy'
import { accountDetails } from '@/features/products/state'

/** The account details for a transfer from another bank. */
export default function AddFundsInfo({ route }: ScreenProps<typeof ROUTE_BOOST_MAKE_DEPOSIT_ADDFUNDS>) {
  const { t } = useTranslation()
  const { accountNo, groupCode } = route.params
  const account = useRead(accountDetails, accountNo)
  const copy = useCopy()

  const row = (label: string, value?: string, shown = value) =>
    !!value && (
      <ListRow
        title={label}
        text={shown}
        value={<Link text={t('codes.oza.boost.makeDeposit.addFunds.copy')} onPress={() => copy(value)} />}
      />
    )

  return (
    <Page
      title={t('codes.oza.boost.makeDeposit.addFunds.header')}
      heading={t('codes.oza.boost.makeDeposit.addFunds.title')}
      intro={t('codes.oza.boost.makeDeposit.addFunds.message')}
      action={{ label: t('codes.oza.boost.makeDeposit.addFunds.primaryCta'), onPress: backToDashboard }}
      secondary={{
        label: t('codes.oza.boost.makeDeposit.addFunds.secondaryCta'),
        onPress: () => finishJourney(ROUTE_BOOST_GROUP_HISTORY, { groupCode }),
      }}
    >
      <Loaded state={account}>
        {({ accountNumber, iban = '' }) => (
          <Section gap="none">
            {row(t('codes.oza.boost.makeDeposit.addFunds.accountNo'), accountNumber)}
            {row(t('codes.oza.boost.makeDeposit.addFunds.iban'), iban, formatIban(iban))}
            {row(
              t('codes.oza.boost.makeDeposit.addFunds.swiftCode'),
              accountNumber && t('codes.oza.boost.makeDeposit.addFunds.swiftValue'),
            )}
          </Section>
        )}
      </Loaded>
    </Page>
  )
}
