// Large: `RealmPicture` loads them when one shows.
const files = import.meta.glob<string>("./realms/*.png", {
  eager: true,
  query: "?inline",
  import: "default",
});

const realmImages: Record<string, string> = Object.fromEntries(
  Object.entries(files).map(([path, image]) => [path.slice("./realms/".length, -".png".length), image]),
);

export const getLevelImage = (realm: string): string | undefined => realmImages[realm];
