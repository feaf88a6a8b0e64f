import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Page, Section } from '@/core/components'
import { useRead } from '@/core/state/useRead'
import { billerName } from '../../billerKits'
import { categoryName, groupName } from '../../billerLookups'
import { ServiceSubtypePicker } from '../../components/BillerPicker'
import { handleNavigation } from '../../handOver'
import { getIconInfo } from '../../imageMap'
import { rechargeBillPayments } from '../../state'
import type { BillerEntry } from '../../types'

export default function RechargeBillerListScreen() {
  const { t } = useTranslation()
  const allBillers = useRead(rechargeBillPayments)
  const [selected, setSelected] = useState<BillerEntry>()
  const [show, setShow] = useState(false)
  const choose = (biller: BillerEntry) => {
    if (!biller.serviceTypes?.length) return handleNavigation(biller.code)
    setSelected(biller)
    setShow(true)
  }
  return (
    <Page title={t('addBillPaymentBeneficiary.addBillPaymentBeneficiary')}>
      <Loaded state={allBillers}>
        {(sections) =>
          sections.map(
            ({ name, beneficiaryTypes = [] }) =>
              beneficiaryTypes.length > 0 && (
                <Section key={name} title={categoryName(t, name)} gap="none">
                  {beneficiaryTypes.map((one) => (
                    <ListRow
                      key={one.code}
                      left={getIconInfo(one.name)}
                      title={groupName(t, one.name)}
                      onPress={() => choose(one)}
                    />
                  ))}
                </Section>
              ),
          )
        }
      </Loaded>
      <ServiceSubtypePicker
        serviceGroup={selected?.name}
        biller={(selected?.serviceTypes ?? []).map(({ code, name }) => ({ code, name: billerName(t, code, name) }))}
        show={show}
        setShow={setShow}
        onSelectSubType={({ code }) => handleNavigation(code)}
      />
    </Page>
  )
}
