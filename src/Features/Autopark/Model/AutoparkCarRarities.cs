namespace Features;

static class AutoparkCarRarities
{
    /// <summary>In the order in which everything walks over them.</summary>
    public static readonly IReadOnlyList<AutoparkCarRarity> All = Enum.GetValues<AutoparkCarRarity>();

    extension(AutoparkCarRarity rarity)
    {
        public RarityLook Look => rarity switch
        {
            AutoparkCarRarity.Legendary => RarityLook.Legendary,
            AutoparkCarRarity.Epic => RarityLook.Epic,
            _ => RarityLook.Rare,
        };

        /// <summary>Any car of it.</summary>
        public RewardId RandomCar => RewardId.AutoparkCarRare + (int)rarity;
    }
}
