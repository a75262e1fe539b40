import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';

interface TimeLeftSignProps {
  isToday: boolean;
  size: number;
}

/** The icon beside the time that is left until an event. */
export const TimeLeftSign = ({ isToday, size }: TimeLeftSignProps) => (
  <Icon
    source={isToday ? Pictures.create_event_today : Pictures.create_event_remaining}
    size={size}
  />
);
