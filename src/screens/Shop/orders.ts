import dayjs from 'dayjs';

import type { ImageAssets } from '@/components/picture/ImageAssets';
import { ApiList } from '@/core/connection/ApiList';
import type { Question } from '@/core/connection/request';
import { type AllOrders, allOrders, type StoreOrderLine } from '@/core/records/shop';
import { written } from '@/core/text/time';

/** All that a member has ordered; whoever hasn't ordered yet has no orders. */
export const ALL_ORDERS: Question<AllOrders> = {
  path: ApiList.ALL_ORDERS_URL,
  reads: allOrders,
  whole: true,
  plain: true,
  mayBeNone: true,
};

interface OrderStatus {
  label: string;
  picture: keyof typeof ImageAssets;
  canCancel?: boolean;
}

const processing: OrderStatus = { label: 'Processing', picture: 'refundOrder' };

export const BOOKED = 1;
export const CANCELLED = 2;
export const SHIPPED = 3;
export const DELIVERED = 4;
export const PROCESSING = 5;

const statuses: Record<number, OrderStatus | undefined> = {
  0: { label: 'In Cart', picture: 'shippingOrder', canCancel: true },
  [BOOKED]: { label: 'Booked', picture: 'bookedOrder', canCancel: true },
  [CANCELLED]: { label: 'Cancelled', picture: 'cancelledOrder' },
  [SHIPPED]: { label: 'Shipped', picture: 'shippingOrder' },
  [DELIVERED]: { label: 'Delivered', picture: 'deliveredOrder' },
  [PROCESSING]: { ...processing, canCancel: true },
};

export const statusOf = ({ order_status }: StoreOrderLine) => statuses[order_status] ?? processing;

/** The day that stands in a time of the server, on the shop's own calendar; "" where there is none. */
export const dayIn = (time: string, form: string) => written(dayjs(time.slice(0, 10)), form);

export const SHORT_DAY = 'ddd, DD MMM';
export const LONG_DAY = 'ddd, DD MMM YYYY';
export const DATE = 'DD MMM YYYY';
