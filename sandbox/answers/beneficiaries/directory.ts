import type { BankRecord } from '../../../src/features/beneficiaries/shared/vocabulary'
import { countryOf } from './countries'

/** The banks in the directory. `bankCode` is the code after the check digits of an IBAN. */

type Row = [
  country: string,
  bank: string,
  code: string,
  swift: string,
  city: string,
  branch: string,
  routing?: string,
  state?: string,
]

export const OWN_BANK = 'Velmora'

const rows: Row[] = [
  ['AE', OWN_BANK, '970', 'VLMRAEAD', 'Dubai', 'Head Office'],
  ['AE', 'Gulf Pearl Bank', '971', 'GPRLAEAD', 'Abu Dhabi', 'Head Office'],
  ['AE', 'Union of the Coast Bank', '972', 'UNCBAEAS', 'Sharjah', 'Head Office'],
  ['IN', 'Malabar Bank', 'MLBR', 'MLBRINBB', 'Kochi', 'Marine Drive', 'MLBR0000101', 'Kerala'],
  ['IN', 'Malabar Bank', 'MLBR', 'MLBRINBB', 'Kochi', 'Fort Road', 'MLBR0000102', 'Kerala'],
  ['IN', 'Malabar Bank', 'MLBR', 'MLBRINBB', 'Kozhikode', 'Beach Road', 'MLBR0000140', 'Kerala'],
  ['IN', 'Malabar Bank', 'MLBR', 'MLBRINBB', 'Mumbai', 'Andheri East', 'MLBR0000215', 'Maharashtra'],
  ['IN', 'Deccan Plateau Bank', 'DCPL', 'DCPLINBB', 'Pune', 'Station Road', 'DCPL0004410', 'Maharashtra'],
  ['IN', 'Deccan Plateau Bank', 'DCPL', '', 'Hyderabad', 'Old City', 'DCPL0005020', 'Telangana'],
  ['IN', 'Konkan Harbour Bank', 'KNHB', 'KNHBINBB', 'Panaji', 'Main Branch', '', 'Goa'],
  ['IN', 'Vuvudad BK', 'VUVU', 'VUVUINBB', 'Kochi', 'Harbour Road', 'VUVU0000011', 'Kerala'],
  ['IN', 'Vuvudad BK', 'VUVU', 'VUVUINBB', 'Mumbai', 'Fort', 'VUVU0000024', 'Maharashtra'],
  ['IN', 'Vuvudad BK', 'VUVU', 'VUVUINBB', 'Chennai', 'Anna Nagar', 'VUVU0000037', 'Tamil Nadu'],
  ['PK', 'Indus Crescent Bank', 'INCR', 'INCRPKKA', 'Karachi', 'Clifton'],
  ['PK', 'Margalla Bank', 'MRGL', 'MRGLPKIS', 'Islamabad', 'Blue Area'],
  ['DE', 'Nordhafen Bank', '20070011', 'NRDHDEHH', 'Hamburg', 'Speicherstadt'],
  ['DE', 'Nordhafen Bank', '10070011', 'NRDHDEHH100', 'Berlin', 'Mitte'],
  ['FR', 'Banque des Deux Rives', '30077', 'BDDRFRPP', 'Paris', 'Rive Gauche'],
  ['GB', 'Thameside Bank', 'THMS', 'THMSGB2L', 'London', 'City', '401127'],
  ['US', 'Great Lakes Trust', 'GLKT', 'GLKTUS44', 'Chicago', 'Loop', '071900948', 'Illinois'],
  ['US', 'Redwood Coast Bank', 'RDWC', 'RDWCUS66', 'Oakland', 'Downtown', '', 'California'],
  ['EG', 'Delta Papyrus Bank', '0077', 'DLPBEGCX', 'Cairo', 'Zamalek'],
  ['EG', 'Nile Reed Bank', '0078', 'NLRDEGCX', '', ''],
  ['SA', 'Najd Oasis Bank', '77', 'NJOBSARI', 'Riyadh', 'Olaya'],
  ['PH', 'Luzon Savings Bank', 'LZSB', 'LZSBPHMM', 'Manila', 'Makati'],
  ['LK', 'Cinnamon Coast Bank', 'CNCB', 'CNCBLKLX', 'Colombo', 'Fort'],
  ['NP', 'High Valley Bank', 'HGVB', 'HGVBNPKA', 'Kathmandu', 'Thamel'],
  ['ID', 'Bank Seribu Pulau', 'SRBP', 'SRBPIDJA', 'Jakarta', 'Menteng'],
]

export const branches = rows.map(
  ([countryCode, bankName, bankCode, swiftCode, bankCity, branchName, routingCode, bankState]): BankRecord => ({
    countryCode,
    bankCountry: countryOf(countryCode).name,
    bankName,
    bankCode,
    swiftCode,
    bankCity,
    branchName,
    routingCode,
    bankState,
  }),
)

export const branchOfIban = (iban: string) =>
  branches.find(({ countryCode, bankCode = '' }) => iban.slice(0, 2) === countryCode && iban.startsWith(bankCode, 4))
