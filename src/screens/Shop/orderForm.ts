import { type Id } from '@/core/records/shape';

/** The standard Base64 text of any text. */
const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/** Orders the cart for cash on delivery. The total goes out as it came. */
export const orderForm = (address_id: Id, total: Id) => ({
  payment_method: 'COD',
  request_type: 'cart',
  address_id,
  payId: 'COD',
  tp: base64(String(total)),
  // The server also sells for vouchers and from a wallet, which the app doesn't offer.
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
