import type { ReactNode } from 'react';

import { Header } from '@/components/page/Header';

import { MusicGround } from '../components/MusicGround';

interface MusicPageProps {
  title: string;
  /** The path of a cover. The background gets its colours. */
  image?: string;
  /** Buttons at the right end of the header. */
  actions?: ReactNode;
  onClose: () => void;
  children: ReactNode;
}

/** A music page with a title. It can be a layer above the music home, or a screen of its own. */
export const MusicPage = ({ title, image, actions, onClose, children }: MusicPageProps) => (
  <MusicGround image={image}>
    <Header title={title} onBack={onClose}>
      {actions}
    </Header>
    {children}
  </MusicGround>
);
