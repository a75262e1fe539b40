import { Header } from './Header';
import { HeaderIcon, type HeaderIconProps } from './HeaderIcon';

interface MainModuleHeaderProps {
  title?: string;
  /** By default the arrow returns to the previous screen. */
  onPress?: () => void;
  icons?: HeaderIconProps[];
}

/** The header of an area's main page, such as the shop: a title and a few icons. */
export const MainModuleHeader = ({ title, onPress, icons = [] }: MainModuleHeaderProps) => (
  <Header title={title} onBack={onPress}>
    {icons.map((icon) => (
      <HeaderIcon key={icon.label} {...icon} />
    ))}
  </Header>
);
