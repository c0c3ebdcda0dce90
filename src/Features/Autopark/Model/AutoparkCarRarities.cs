namespace Features;

static class AutoparkCarRarities
{
    /// <summary>From the most common to the rarest.</summary>
    public static readonly IReadOnlyList<AutoparkCarRarity> All = Enum.GetValues<AutoparkCarRarity>();

    extension(AutoparkCarRarity rarity)
    {
        public RarityLook Look => rarity switch
        {
            AutoparkCarRarity.Legendary => RarityLook.Legendary,
            AutoparkCarRarity.Epic => RarityLook.Epic,
            _ => RarityLook.Rare,
        };

        /// <summary>The reward that gives any car of the rarity.</summary>
        public RewardId RandomCar => RewardId.AutoparkCarRare + (int)rarity;
    }
}
