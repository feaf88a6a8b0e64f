import { Endpoints } from '../../src/core/network/endpoints'
import type { CharityOrganization } from '../../src/features/charities/state'
import { answers } from '../answering'

/** Who the bank's customers can give to. */

const charity = (organization: string, id: string, serviceTypeCode: string, serviceType: string) => ({
  id,
  accountNumber: `1090000${id}`,
  currencyCode: 'AED',
  organization,
  serviceTypeCode,
  serviceType,
})

answers.on('GET', Endpoints.CHARITIES_ENDPOINT, [], (): CharityOrganization[] => [
  {
    organization: 'Dubai Cares',
    beneficiaries: [charity('Dubai Cares', '5101', 'DBCRS', 'Education for children')],
  },
  {
    organization: 'Ahsen',
    beneficiaries: [
      charity('Ahsen', '5201', 'EMRED', 'Relief and health'),
      charity('Ahsen', '5202', 'DALBR', 'Food and shelter'),
    ],
  },
])
