/*
 * Turns a bill into the payment steps that go out with its confirmation record. The kind of the
 * method selects the channels and their steps, and `instructionsFor` makes one record per channel,
 * with each step as an HTML paragraph.
 */
import type {Bill} from './bills.ts'

const CHECK = 'Periksa nama penerima (Nuvexa) dan jumlahnya, lalu konfirmasi.'

/**
 * The keys are the titles of the records, and their order here is the order in the answer.
 */
function stepsByChannel({method, number}: Bill): Record<string, string[]> {
  switch (method.kind) {
    case 'account':
      return {
        'Mobile Banking': [
          `Buka aplikasi ${method.name}, lalu pilih Transfer ke Virtual Account.`,
          `Masukkan nomor ${number}.`,
          CHECK,
        ],
        ATM: [
          'Masukkan kartu dan PIN ATM kamu.',
          'Pilih Transaksi Lain, lalu Virtual Account.',
          `Masukkan nomor ${number}.`,
          CHECK,
        ],
      }
    case 'qr':
      return {
        'Pindai Kode QR': [
          'Buka aplikasi bank atau e-wallet yang mendukung QRIS.',
          'Pindai kode QR di atas, atau unggah tangkapan layarnya.',
          CHECK,
        ],
      }
    // For this kind `number` is the phone that pays, not a virtual account.
    case 'airtime':
      return {
        'Potong Pulsa': [
          `Pastikan pulsa di nomor ${number} mencukupi.`,
          'Balas SMS konfirmasi yang kamu terima.',
        ],
      }
    // The remaining kinds get one channel named after the method: 'Dompetku' starts with "Tekan
    // Bayar untuk membuka Dompetku."
    default:
      return {[method.name]: [`Tekan Bayar untuk membuka ${method.name}.`, CHECK]}
  }
}

export const instructionsFor = (bill: Bill) =>
  Object.entries(stepsByChannel(bill)).map(([name, steps]) => ({
    payment_instruction_name: name,
    payment_instruction_description: steps.map(step => `<p>${step}</p>`).join('\r\n'),
  }))
