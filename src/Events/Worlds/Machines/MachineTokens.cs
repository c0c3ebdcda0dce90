namespace Events;

/// <summary>What the machines are played for, wherever it is seen.</summary>
sealed class MachineTokens : IAddsTo<RewardId, RewardLook>
{
    public IReadOnlyDictionary<RewardId, RewardLook> Entries { get; } = new Dictionary<RewardId, RewardLook>
    {
        [RewardId.CurrencySlotMachineTokenTanks] = Of(PlaygroundIcons.DogTag, "dog_tags"),
        [RewardId.CurrencySlotMachineTokenStarCity] = Of(StarCityIcons.CabToken, "cab_tokens"),
        [RewardId.CurrencySlotMachineTokenSwamp] = Of(SwampIcons.Tooth, "crocodile_teeth"),
        [RewardId.CurrencySlotMachineTokenMafia] = Of(HarborIcons.Chip, "harbor_chips"),
        [RewardId.CurrencySlotMachineTokenGemExtraction] = Of(QuarryIcons.Dynamite, "quarry_dynamite"),
    };

    static RewardLook Of(Sprite icon, string name) => new(icon, name) { Rarity = RarityLook.Rare };
}
