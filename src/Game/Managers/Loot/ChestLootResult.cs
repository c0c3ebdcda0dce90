namespace Game;

/// <summary>What a closed chest promises.</summary>
/// <param name="DuplicatesGuaranteed">Cards whose rarity is certain. They are among the total.</param>
public sealed record ChestLootPreviewResult(int BourbonMin, int BourbonMax, int DuplicatesTotal,
    IReadOnlyList<(ManagerRarity Rarity, int Count)> DuplicatesGuaranteed)
{
    /// <summary>The currency of the season's event that it holds, if any.</summary>
    public ManagerResourceType ResourceType { get; init; } = ManagerResourceType.None;

    public int EventLootAmount { get; init; }
    public bool HasEventLoot => ResourceType != ManagerResourceType.None;

    /// <summary>It shows the two fixed amounts in place of all others.</summary>
    public bool IsSpecialLoot { get; init; }

    public int BourbonFixedAmount { get; init; }
    public IReadOnlyList<(ManagerRarity Rarity, int Count)> CardsAmount { get; init; } = [];
}

/// <summary>What an opened chest holds.</summary>
/// <param name="Drops">Each manager once; those who were promised come first.</param>
public sealed record ChestLootResult(int BourbonActual, IReadOnlyList<(ManagerCardConfig Card, int Amount)> Drops);
