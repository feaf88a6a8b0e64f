/** An A4 document with a heading and lines of text, in the layout of the bank's letters. */
export function pdf(title: string, lines: string[]): Buffer {
  // With a step of 14, the last of 46 lines sits at 718 - 45 * 14 = 88, clear of the footer at 36.
  const perPage = 46
  // An empty list still gives one page, with the heading and footer.
  const pages = Array.from({ length: Math.max(1, Math.ceil(lines.length / perPage)) }, (_, page) =>
    lines.slice(page * perPage, (page + 1) * perPage),
  )
  // Reducing text to printable ASCII makes each character one byte, so the string lengths below
  // serve as byte counts.
  const text = (value: string) => value.replace(/[^ -~]/g, '?').replace(/[\\()]/g, '\\$&')
  const streams = pages.map((page, at) =>
    [
      '0.16 0.2 0.3 rg BT /B 12 Tf 56 790 Td (velmora) Tj ET',
      `BT /B 18 Tf 56 748 Td (${text(title)}) Tj ET`,
      `BT /R 10 Tf 14 TL 56 718 Td ${page.map((line) => `(${text(line)}) Tj T*`).join(' ')} ET`,
      `BT /R 8 Tf 56 36 Td (Page ${at + 1} of ${pages.length}) Tj ET`,
    ].join('\n'),
  )
  // Objects 1 to 4 are fixed, then each page is followed by its content: two pages are 5 and 7,
  // with contents 6 and 8. The order of the array below must agree.
  const kids = pages.map((_, at) => `${5 + at * 2} 0 R`).join(' ')
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>',
    ...streams.flatMap((stream, at) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${6 + at * 2} 0 R /Resources << /Font << /R 3 0 R /B 4 0 R >> >> >>`,
      `<< /Length ${stream.length} >>\nstream\n${stream}\nendstream`,
    ]),
  ]
  let out = '%PDF-1.4\n'
  const offsets = objects.map((object, at) => {
    // Taken before the object is appended, because the table needs its start.
    const offset = out.length
    out += `${at + 1} 0 obj\n${object}\nendobj\n`
    return `${String(offset).padStart(10, '0')} 00000 n \n`
  })
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`
  // The table was never added to out, so out.length is where it begins.
  return Buffer.from(
    `${out}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${out.length}\n%%EOF`,
  )
}
