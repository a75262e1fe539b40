import type { ReactNode } from 'react';

import { Header } from '@/components/page/Header';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';

interface ChurchPageProps {
  /** Shown below the title, if it is known. */
  address?: string;
  children: ReactNode;
}

/** A page about one church. */
export const ChurchPage = ({ address, children }: ChurchPageProps) => (
  <Page
    header={
      <Header
        title="Nearby church"
        detail={address || undefined}
        detailIcon={ImageAssets.location}
      />
    }
  >
    {children}
  </Page>
);
