import type { ReactNode } from 'react';

import { Header } from '@/components/page/Header';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';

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
