/** Line drawings on a 24 × 24 grid, by the words in a path that they match. */
const motifs: [RegExp, string][] = [
  [
    /watch/i,
    'M12 17.5a5.5 5.5 0 1 0 0-11a5.5 5.5 0 0 0 0 11M9 7.3L9.8 3h4.4l.8 4.3M9 16.7l.8 4.3h4.4l.8-4.3M12 9.5V12l1.5 1',
  ],
  [/take-a-picture/i, 'M3.5 8h4l1.5-2.5h6L16.5 8h4v11h-17ZM12 16.3a3 3 0 1 0 0-6a3 3 0 0 0 0 6'],
  [/fees-icon/i, 'M3 7h18v10H3ZM12 14.2a2.2 2.2 0 1 0 0-4.4a2.2 2.2 0 0 0 0 4.4M6.5 12h.1M17.5 12h.1'],
  [/signature/i, 'M4 20h16M5.5 16.5l.8-3.8l8.7-8.7l3 3l-8.7 8.7ZM13 6l3 3'],
  [/statement/i, 'M6 3.5h8l4 4v13H6ZM14 3.5v4h4M9 12h6M9 16h6'],
  [/cardless/i, 'M3 7h18v10H3ZM12 14.2a2.2 2.2 0 1 0 0-4.4a2.2 2.2 0 0 0 0 4.4M6.5 12h.1M17.5 12h.1'],
  [
    /coffee|dining|food|restaurant/i,
    'M5 9h11v6a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4ZM16 10h1.5a2.5 2.5 0 0 1 0 5H16M8.5 3.5v2M12.5 3.5v2',
  ],
  [/shop|merchant|voucher|souk/i, 'M5.5 8h13l1 12h-15ZM9 10.5V7a3 3 0 0 1 6 0v3.5'],
  [/transfer|remit|money|send|m2m|vevo|wallet/i, 'M4 9h15l-4-4M20 15H5l4 4'],
  [
    /friend|group|family|refer|boost|child|teen|pim/i,
    'M9 11a3 3 0 1 0 0-6a3 3 0 0 0 0 6M3 20a6 6 0 0 1 12 0M16 5.2a3 3 0 0 1 0 5.6M17.5 14.5a6 6 0 0 1 3.5 5.5',
  ],
  [
    /motor|car\b|\/car(?!d)|vehicle/i,
    'M4 16v-3.5l2-5.5h12l2 5.5V16ZM4 12.5h16M6.5 16v2.5M17.5 16v2.5M7.5 14.3h1M15.5 14.3h1',
  ],
  [/pet/i, 'M8 14.5c0-2 1.8-3.5 4-3.5s4 1.5 4 3.5s-1.6 4-4 4s-4-2-4-4M6 10v.1M9.5 6.5v.1M14.5 6.5v.1M18 10v.1'],
  [/home|house|property|story-grace/i, 'M4 11.5L12 5l8 6.5M6 10v9h12v-9M10 19v-5h4v5'],
  [/insurance|life|protect|kyc|secur/i, 'M12 3.5l7 2.5v5.5c0 4.5-3 7.5-7 9c-4-1.5-7-4.5-7-9V6ZM9 12l2.2 2.2L15.2 10'],
  [/travel|skyward|miles|air/i, 'M3.5 13.5l17-8.5l-5 15l-3.5-6ZM12 14l8.5-9'],
  [
    /maintenance|repair|work/i,
    'M14.5 6.5a4 4 0 0 1 5-1l-2.8 2.8l.5 2l2 .5l2.3-2.8a4 4 0 0 1-5.5 4.5L9 20a2 2 0 0 1-3-3l7.5-6.5a4 4 0 0 1 1-4',
  ],
  [
    /reward|gift|orvana|birthday|dream|prize|vtc|spin/i,
    'M4.5 9.5h15v3.5h-15ZM6 13v7h12v-7M12 9.5V20M12 9.5c-5 0-5-5-2.5-5c1.8 0 2.5 2.5 2.5 5c0-2.5.7-5 2.5-5c2.5 0 2.5 5-2.5 5',
  ],
  [
    /place|branch|atm|locat/i,
    'M12 21c4.5-4.5 6.5-7.8 6.5-11a6.5 6.5 0 0 0-13 0c0 3.2 2 6.5 6.5 11M12 12.3a2.3 2.3 0 1 0 0-4.6a2.3 2.3 0 0 0 0 4.6',
  ],
  [
    /charit|donat|ramadan|ahsen|elber|dubaicares/i,
    'M12 19.5C7 15.8 4 12.8 4 9.5a4.2 4.2 0 0 1 8-1.8a4.2 4.2 0 0 1 8 1.8c0 3.3-3 6.3-8 10',
  ],
  [/wealth|invest|ipo|stock|gold|silver|chart/i, 'M4 19.5h16M5 15l4.5-5l3.5 3l6-7M15 6h4v4'],
  [/card|epp|cash/i, 'M3.5 6.5h17v11h-17ZM3.5 10.5h17M6.5 14.5h4'],
  [
    /football/i,
    'M12 20.5a8.5 8.5 0 1 0 0-17a8.5 8.5 0 0 0 0 17M12 8.5l3.5 2.5l-1.3 4h-4.4l-1.3-4ZM12 8.5v-5M15.5 11l4.5-1.5M14.2 15l2.6 4M9.8 15l-2.6 4M8.5 11L4 9.5',
  ],
  [
    /saving|deposit|account|salary|loan|casa/i,
    'M12 9c4 0 7-1.1 7-2.5S16 4 12 4S5 5.1 5 6.5S8 9 12 9M5 6.5V12c0 1.4 3 2.5 7 2.5s7-1.1 7-2.5V6.5M5 12v5.5C5 18.9 8 20 12 20s7-1.1 7-2.5V12',
  ],
]

/**
 * The first match wins, so the order of the list is part of its meaning: cardless must stay above
 * card, which would match it too. A path for home-loan gets the house, not the coins, and
 * gift-card gets the gift. Words match anywhere in the path, folders included, and in upper or
 * lower case, so a short new word near the top can take paths from entries below. The car pattern
 * therefore rules out a following d, or a cards folder would get a vehicle. No pattern has the g
 * flag, so test keeps no position between calls. Without a match the result is undefined.
 */
export const motifOf = (path: string) => motifs.find(([words]) => words.test(path))?.[1]
