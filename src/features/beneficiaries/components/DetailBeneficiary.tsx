/*
 * Shows one beneficiary and lets the user rename, activate or delete it. The record starts as the
 * one given in the props. The read by id, an activation and a rename each pass their result to
 * update, which merges it into the same state, so the page redraws with the newest fields.
 * Deleting ends the journey on the list. The rows come from detailSectionsOf, with the nickname
 * and status put before them.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Page, Section } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import { BENE_EDIT_NICKNAME, ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES } from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useKeyedState } from '@/core/state/useKeyedState'
import { useRead } from '@/core/state/useRead'
import type { DetailParams } from '../routes'
import { DeletePayeeSheet } from '../shared/DeletePayeeSheet'
import { detailSectionsOf } from '../shared/detailSections'
import { NicknameUpdatedBanner } from '../shared/NicknameUpdatedBanner'
import { statusText } from '../shared/status'
import { useActivateBeneficiary, useDeleteBeneficiary } from '../shared/useBeneficiaryOrders'
import { type Beneficiary, BeneficiaryStatus } from '../shared/vocabulary'
import { backToList } from '../shared/ways'
import { beneficiaryById } from '../state'
import { InternationalBeneficiaryActivation } from './InternationalBeneficiaryActivation'

type Props = DetailParams & { note?: string; handleLeft?: () => void }

/** The page of a beneficiary. It shows the given record immediately, and updates it from the bank. */
export function DetailBeneficiary({ beneficiary: given, filterKey, note, handleLeft }: Props) {
  const { t } = useTranslation()
  const { isActionRestricted } = useEntitlement()
  // Holds the record on show, over which update lays the changes. A record with the nickname Rent
  // and a bank name, changed by the nickname Landlord alone, keeps its bank name. A key that is
  // present but undefined would still wipe the known value.
  const [beneficiary, setBeneficiary] = useKeyedState(given)
  // The bank returns only fields that may have changed.
  const update = (changes: Partial<Beneficiary>) => setBeneficiary((known) => ({ ...known, ...changes }))
  // The delete sheet is mounted only while this is true.
  const [isConfirming, setIsConfirming] = useState(false)
  const { id, nickname, serviceTypeCode, status } = beneficiary
  useRead(beneficiaryById, { beneficiaryId: given.id }, { onSuccess: update })

  const { activateBeneficiary } = useActivateBeneficiary({ onSuccess: update })
  const { deleteBeneficiary } = useDeleteBeneficiary(
    {
      onSuccess: () =>
        finishJourney(ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES, { isBeneDeletedSuccessfully: true, filterKey }),
      // The beneficiary may have been deleted on another phone, which the list shows.
      onError: (_, { tell }) => {
        // Goes to the list before telling the error, so the user isn't left on the page of a
        // beneficiary that may be gone.
        backToList()
        tell()
      },
    },
    { onExit: backToList },
  )
  // update goes along as a callback, so the saved name reaches this page without another read.
  const rename = () => navigate(BENE_EDIT_NICKNAME, { id, nickname, serviceTypeCode, onRenamed: update })

  // A missing status counts as needing activation too, since it is neither of the two.
  const needsActivation = status !== BeneficiaryStatus.ACTIVE && status !== BeneficiaryStatus.IN_COOLING_PERIOD
  // Rows of a section without a title join the first list, under the status. Titled sections
  // follow, each under its own heading.
  const sections = detailSectionsOf(beneficiary, t)
  return (
    <Page
      title={nickname}
      onBack={handleLeft}
      secondary={{ label: t('billPaymentBeneficiaries.delete'), onPress: () => setIsConfirming(true) }}
      action={
        needsActivation && {
          label: t('billPaymentBeneficiaries.activateThisBeneficiary'),
          onPress: () => activateBeneficiary(beneficiary),
        }
      }
    >
      <NicknameUpdatedBanner />
      {!!note && <InfoMessageRow infoMessage={note} />}
      <InternationalBeneficiaryActivation beneficiary={beneficiary} filterKey={filterKey} />
      <ReviewList
        rows={[
          {
            label: t('global.nickname'),
            value: nickname,
            onEdit: isActionRestricted(ActionKeys.BENEFICIARY_MODIFY) ? undefined : rename,
          },
          { label: t('beneficiary.global.status'), value: statusText(beneficiary, t) },
          ...sections.flatMap(({ title, data }) => (title ? [] : data)),
        ]}
      />
      {sections.map(
        ({ title, data }) =>
          !!title && (
            <Section key={title} title={title}>
              <ReviewList rows={data} />
            </Section>
          ),
      )}
      {isConfirming && (
        <DeletePayeeSheet
          payee={beneficiary}
          onDismiss={() => setIsConfirming(false)}
          onDelete={(cancelPayLaterSI) => deleteBeneficiary(id, cancelPayLaterSI)}
        />
      )}
    </Page>
  )
}
