/** The contacts used in browsers, which have no address book. */
import type { Contact } from '../../../src/core/contacts/addressBook'
import { media } from '../../media/serveMedia'

media.data(/^device\/contacts\.json$/, (): Contact[] => [
  // The number of one of the bank's customers.
  { name: 'Family', numbers: ['+971 50 102 2222'] },
  // A customer with a wallet.
  { name: 'Marwan Idris', numbers: ['056 330 7418'] },
  { name: 'Huda Saleh', numbers: ['055 412 7788'], email: 'huda@example.com' },
  { name: 'Tariq Aziz', numbers: ['+971 52 330 9145', '04 555 0134'], email: 'tariq@example.com' },
  { name: 'ليلى حداد', numbers: ['٠٥٦٧٧١٢٣٤٥'] },
  { name: 'Grace in London', numbers: ['+44 7700 900123'] },
  { name: 'Plumber (no number)', numbers: [] },
])
