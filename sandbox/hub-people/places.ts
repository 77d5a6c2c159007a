/**
 * Lists the countries and cities that a profile may name. The keys are sent to the app in this
 * order, and the profile check compares names exactly, so a changed spelling makes the old one
 * invalid.
 */
export const CITIES_BY_COUNTRY = new Map([
  [
    'Indonesia',
    [
      ...['Balikpapan', 'Bandung', 'Banjarmasin', 'Batam', 'Bekasi', 'Bogor', 'Denpasar', 'Depok'],
      ...['Jakarta Barat', 'Jakarta Pusat', 'Jakarta Selatan', 'Jayapura', 'Makassar', 'Malang'],
      ...['Manado', 'Medan', 'Padang', 'Palembang', 'Semarang', 'Surabaya', 'Yogyakarta'],
    ],
  ],
  ['Brunei Darussalam', ['Bandar Seri Begawan', 'Kuala Belait']],
  ['Filipina', ['Cebu', 'Davao', 'Manila']],
  ['Jepang', ['Kyoto', 'Osaka', 'Tokyo']],
  ['Malaysia', ['Johor Bahru', 'Kuala Lumpur', 'Kuching', 'Pulau Pinang']],
  ['Singapura', ['Singapura']],
  ['Thailand', ['Bangkok', 'Chiang Mai', 'Phuket']],
  ['Vietnam', ['Da Nang', 'Hanoi', 'Ho Chi Minh']],
])
