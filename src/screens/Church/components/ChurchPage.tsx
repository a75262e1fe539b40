import type { ReactNode } from 'react';

import { Header } from '@/components/Header';
import { ImageAssets } from '@/components/ImageAssets';
import { Page } from '@/components/Page';

interface ChurchPageProps {
  /** Below the title, where there is one. */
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
