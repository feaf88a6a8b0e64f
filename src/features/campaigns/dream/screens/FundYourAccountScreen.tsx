/*
 * Explains how to raise the account balance for the campaign, and shows the IBAN to pay into. The
 * explanation sits outside the loading block, so it doesn't wait for the entries read that
 * supplies the IBAN.
 */
import { Loaded, Page, Section, Text, useUserSegment } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_TRANSFERS_YOUR_SALARY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { formatIban } from '@/core/utils/masks'
import { CouponCode } from '../../shared/CouponCode'
import { Drawing } from '../../shared/pictures'
import { entriesUrl } from '../components/drawCards'
import { fetchDreamCampaignEntries } from '../state'

export default function FundYourAccountScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.dreamCampaign.viewEntries')
  const { userSegments } = useUserSegment()
  // If the action is restricted, `action` becomes false instead of a button description. The
  // salary transfer way in `ways.ts` is tied to the same key.
  const mayMove = !useEntitlement().isActionRestricted(ActionKeys.ACCOUNTS_APPLY)
  // This is the same read that the entries screen uses. An answer without an IBAN leaves the whole
  // section out.
  const read = useRead(fetchDreamCampaignEntries)
  return (
    <Page
      title={text('fund.title')}
      picture={<Drawing uri={entriesUrl(`${userSegments}/balance.svg`)} height={120} />}
      heading={text('fund.heading')}
      intro={text('ways.BALANCE.info')}
      action={
        mayMove && { label: text('fund.salary'), onPress: () => navigation.navigate(ROUTE_TRANSFERS_YOUR_SALARY) }
      }
    >
      <Text grey>{text('fund.how')}</Text>
      <Loaded state={read}>
        {({ iban }) =>
          !!iban && (
            <Section title={text('fund.iban')}>
              <CouponCode code={iban} shown={formatIban(iban)} />
            </Section>
          )
        }
      </Loaded>
    </Page>
  )
}
