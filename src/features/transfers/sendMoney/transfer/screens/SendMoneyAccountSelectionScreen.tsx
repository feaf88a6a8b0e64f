import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ContactUs, ContactUsTypes, Loaded, LogoLoader, Page, Sheet } from '@/core/components'
import { BlockedIcon, CardIcon } from '@/core/components/icons/drawings'
import { SourceList } from '@/core/journey/SourcePicker'
import { isCardSource, unlessActive } from '@/core/journey/sources'
import '@/core/journey/texts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { isCcyXauXag, type TransferSource } from '../../../shared/vocabulary'
import { fetchAccountsRequest, selectAccount } from '../../state'
import { checkAccountDebitFreeze } from '../requests'
import { useTransferOf } from '../useTransfer'

/** The title and the paragraphs of each sheet. */
const notices = {
  card: ['transferFromCC', 'ccDiscalimer', 'transferFromCCdesc'],
  funds: ['debitFreezeTitle', 'insufficientFundError'],
  frozen: ['debitFreezeTitle', 'debitFreezeLine1', 'debitFreezeLine2'],
  unchecked: ['debitFreezeTitle', 'checkFailed'],
} as const

export default function SendMoneyAccountSelectionScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const listing = useAppSelector((state) => state.moneyTransfer.accounts.listing)
  const accounts = useRead(fetchAccountsRequest, undefined, { skip: Boolean(listing) })
  const { source: current } = useTransferOf()()
  const [notice, setNotice] = useState<{ kind: keyof typeof notices; card?: TransferSource }>()
  const debitCheck = useLazyRead(checkAccountDebitFreeze, { onError: () => setNotice({ kind: 'unchecked' }) })

  const updateSelectedAccount = (source: TransferSource) => {
    dispatch(selectAccount(source))
    navigation.goBack()
  }
  const choose = async (source: TransferSource) => {
    if (debitCheck.waiting) return
    if (isCcyXauXag(source.currency) && Number(source.availableBalance) < 1) return setNotice({ kind: 'funds' })
    if (isCardSource(source)) return setNotice({ kind: 'card', card: source })
    const check = await debitCheck.send(source.accountNumber ?? '')
    if (check.ok && check.response) setNotice({ kind: 'frozen' })
    else if (check.ok) updateSelectedAccount(source)
  }
  const acknowledge = () => {
    setNotice(undefined)
    if (notice?.card) updateSelectedAccount(notice.card)
  }

  const sources = listing && [...(listing.source?.accounts ?? []), ...(listing.source?.cards ?? [])]
  const [title, ...paragraphs] = notice ? notices[notice.kind].map((key) => t(`sendMoney.${key}`)) : []
  return (
    <>
      <Page title={t('sendMoney.transferringFrom')}>
        <Loaded state={{ ...accounts, response: sources }} empty={t('journey.source.none')}>
          {() => (
            <SourceList
              sources={sources}
              value={current}
              onChange={choose}
              whyNot={unlessActive}
              describe={({ cardType }) => (cardType === 'P' ? { label: t('global.primary') } : {})}
            />
          )}
        </Loaded>
      </Page>
      {notice && (
        <Sheet
          icon={notice.card ? <CardIcon /> : <BlockedIcon />}
          title={title}
          text={paragraphs.join('\n\n')}
          action={{ label: t('sendMoney.Ok'), onPress: acknowledge }}
          onDismiss={() => setNotice(undefined)}
        >
          {notice.kind === 'frozen' && <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />}
        </Sheet>
      )}
      {debitCheck.waiting && <LogoLoader />}
    </>
  )
}
