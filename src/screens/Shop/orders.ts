/*
 * Turns the status number of an order item into a label, a picture and whether it can be
 * cancelled, and formats the days of orders. The exported numbers are also the keys of the status
 * table, so a new status needs an entry there.
 */
import dayjs from 'dayjs';

import type { ImageAssets } from '@/components/picture/ImageAssets';
import type { StoreOrderItem } from '@/core/records/shop';
import { written } from '@/core/text/time';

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

/**
 * A number without an entry, such as 9, is shown as "Processing" too, but without `canCancel`,
 * which only the entry for 5 adds.
 */
export const statusOf = ({ order_status }: StoreOrderItem) => statuses[order_status] ?? processing;

/**
 * Formats the day of a server time. It isn't converted to the member's time zone. An empty time gives an
 * empty text.
 */
export const dayIn = (time: string, form: string) => written(dayjs(time.slice(0, 10)), form);

export const SHORT_DAY = 'ddd, DD MMM';
export const LONG_DAY = 'ddd, DD MMM YYYY';
export const DATE = 'DD MMM YYYY';
