namespace Game;

/// <summary>Who a manager is, whether or not the player has found him.</summary>
/// <param name="id">Also the key of his name.</param>
/// <param name="stationTypes">The first is his main trade.</param>
public sealed class ManagerCardConfig(string id, ManagerRarity rarity, params IReadOnlyList<ManagerStationType> stationTypes)
{
    public string ID => id;
    public ManagerRarity Rarity => rarity;
    public IReadOnlyList<ManagerStationType> StationTypes => stationTypes;
    public ManagerStationType FirstStationType => stationTypes[0];
    public ManagerContext ManagerContext { get; init; } = ManagerContext.Everywhere;

    /// <summary>Where his cards may be given.</summary>
    public RewardContext RewardContext { get; init; } = RewardContext.Everywhere;

    /// <summary>The level, counted from 0, from which on chests hold him.</summary>
    public int UnlockLevel { get; init; }

    public IReadOnlyList<ManagerAbility> Abilities { get; init; } = [];
    public ManagerSource Source => rarity == ManagerRarity.Legendary ? ManagerSource.LevelEvent : ManagerSource.Shop;

    public string Name => id.Localized();
    public string DescriptionLocalized => $"{id}_description".Localized();

    /// <summary>What grows with his level.</summary>
    public string UpgradeableAbilityText => (IsForSpeed ? "Speed" : "Profit").Localized();

    public string ImproveAbilityText => (IsForSpeed ? "Speed boost" : "Profit boost").Localized();

    /// <summary>He makes work faster, where others let it earn more.</summary>
    public bool IsForSpeed { get; init; }

    public bool HasStationType(ManagerStationType type) => stationTypes.Contains(type);

    /// <summary>Whether he can work at businesses of this trade.</summary>
    public bool CanBeSelected(ManagerStationType type) => HasStationType(type) || HasStationType(ManagerStationType.AnyStation);

    public override string ToString() => id;
}
