import type { ReactNode } from 'react';

import { Header } from '@/components/page/Header';

import { MusicGround } from '../components/MusicGround';

interface MusicPageProps {
  title: string;
  /** The cover of what the page is about. */
  image?: string;
  /** Buttons at the right end of the header. */
  actions?: ReactNode;
  onClose: () => void;
  children: ReactNode;
}

/** A page of the music, beneath the player: above the music home, or a screen of its own. */
export const MusicPage = ({ title, image, actions, onClose, children }: MusicPageProps) => (
  <MusicGround image={image}>
    <Header title={title} onBack={onClose}>
      {actions}
    </Header>
    {children}
  </MusicGround>
);
