/** Who may see a post: 3 everyone, 2 friends, 1 friends of friends, 4 its author alone. */
export const audiences = [3, 2, 1, 4] as const;
export type Audience = (typeof audiences)[number];

export const audienceOf = (code: number | undefined) =>
  audiences.find((audience) => audience === code);

/** How a screen names and explains each audience. */
export type AudienceTexts = Record<Audience, readonly [label: string, description: string]>;
