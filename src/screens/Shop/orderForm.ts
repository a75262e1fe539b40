import type { Id } from '@/core/records/shape';

/** Base64 of the text in UTF-8. */
const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/** The form that orders the cart for cash on delivery. The total is sent exactly as it was received. */
export const orderForm = (address_id: Id, total: Id) => ({
  payment_method: 'COD',
  request_type: 'cart',
  address_id,
  payId: 'COD',
  tp: base64(String(total)),
  // Vouchers and wallets are part of the form, but the app doesn't offer them.
  paymentDetail: JSON.stringify({
    order_total_with_offer: 0,
    pro_order_total_with_offer: 0,
    order_total: total,
    pro_order_total: 0,
    extra_offer: 0,
    delivery_charges: 0,
    total_payable: total,
    pro_total_payable: 0,
    amount: total,
    cashback_extra_pay: 0,
    cashback_useTotal: 0,
    walletTotalBalance: 0,
    walletBalance2MW: 0,
    walletBalance2MWUsed: 0,
    totalPv: 0,
    voucher: '',
    voucher_pv: 0,
    voucher_amount: 0,
    vbi: 0,
    products: '0',
  }),
  client_id: '1',
});
