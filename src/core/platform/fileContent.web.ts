export async function getBase64EncodedData(address: string): Promise<string> {
  try {
    const content = await (await fetch(address)).blob()
    return await new Promise((resolve, reject) => {
      const reader = new FileReader()
      reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '')
      reader.onerror = reject
      reader.readAsDataURL(content)
    })
  } catch {
    return ''
  }
}
