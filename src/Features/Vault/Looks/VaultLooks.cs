namespace Features;

/// <summary>How rarities look and are called on the workshop's cards.</summary>
static class VaultLooks
{
    static readonly RarityLook[] Looks =
        [RarityLook.Common, RarityLook.Rare, RarityLook.Epic, RarityLook.Legendary, RarityLook.Mythic, RarityLook.Ultimate, RarityLook.Unique];

    extension(VaultBuffRarity rarity)
    {
        public RarityLook Look => Looks[(int)rarity];
        public string Title => $"vault_rarity_{rarity}".Localized();
    }

    extension(VaultBuff card)
    {
        public RarityLook Look => card.Rarity.Look;
        public string Title => card.Name.Localized();
    }

    extension(Portraits pictures)
    {
        public Sprite Of(VaultBuff card, ThingStyle style = ThingStyle.Photograph) => pictures.Of(Keepsakes.Of(card), style);
    }
}
