import { Loaded, Page, PageFooter, PageHeading } from '@/core/components'
import { Points } from '@/core/components/lists/Points'
import { NewNumberIllustration } from '@/core/components/messages/illustrations'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_M2M_REGISTRATION_FORM } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isAEDActiveAccountPresent, isAEDDormantAccountPresent } from '@/features/products/shared/productUtilities'
import { useSourceAccountList } from '../useSourceAccountList'

export default function M2MRegistrationIntroScreen({ navigation }: ScreenProps) {
  const text = useTexts('moneyTransfer.m2m.registration')
  const { listing, accounts } = useSourceAccountList()
  const canRegister = isAEDActiveAccountPresent(accounts) || isAEDDormantAccountPresent(accounts)
  return (
    <Page title={text('bottomCta')} picture={canRegister && <NewNumberIllustration />}>
      <Loaded
        state={listing}
        isEmpty={() => !canRegister}
        empty={{ title: text('noActiveAccountsHeading'), text: text('noActiveAccountsSubHeading') }}
      >
        {() => (
          <>
            <PageHeading heading={text('introHeading')} />
            <Points lines={[text('intro1'), text('intro2')]} />
            <PageFooter
              action={{
                label: text('bottomCta'),
                onPress: () => navigation.navigate(ROUTE_M2M_REGISTRATION_FORM, { autoPopulate: true }),
              }}
            />
          </>
        )}
      </Loaded>
    </Page>
  )
}
