namespace Game;

/// <summary>One kind of chest.</summary>
/// <param name="Name">The key of its name.</param>
public abstract record LootBoxData(LootBoxType LootBoxType, string Name, ChestLook Look)
{
    /// <summary>The name under which saves keep the chest.</summary>
    public string ID => $"{LootBoxType}";

    /// <summary>Where it can be given.</summary>
    public RewardContext RewardContext { get; init; } = RewardContext.Everywhere;

    /// <summary>The colours of its glow and its ribbon.</summary>
    public RarityLook Rarity { get => field ?? Look.Rarity; init; }

    /// <summary>Gems that its opening drops into the piggy bank.</summary>
    public int PiggyGemReward { get; init; }
}

/// <summary>Holds bourbon and manager cards, as many as the balance says.</summary>
public record ManagerLootBoxData(LootBoxType LootBoxType, string Name, ChestLook Look) : LootBoxData(LootBoxType, Name, Look);

/// <summary>Always holds the same managers, for the lessons that need them.</summary>
/// <param name="Bourbon">None: as much as the balance says.</param>
public sealed record DefiniteManagersLootBoxData(LootBoxType LootBoxType, string Name, ChestLook Look, int? Bourbon, params (string Id, int Amount)[] Cards)
    : ManagerLootBoxData(LootBoxType, Name, Look);

/// <summary>A manager chest that, sooner or later, holds the legendary manager of its event.</summary>
public sealed record EventLegendaryLootBoxData(LootBoxType LootBoxType, string Name, LevelEventType Event, string LegendaryManager)
    : ManagerLootBoxData(LootBoxType, Name, ChestLook.Red);

/// <summary>Holds whatever the feature it belongs to puts in. See <see cref="IChestContents"/>.</summary>
public sealed record ListedLootBoxData(LootBoxType LootBoxType, string Name, ChestLook Look) : LootBoxData(LootBoxType, Name, Look);

/// <summary>Fills the chests of a feature: a backyard, a board game, a leaderboard. Chests that nobody fills aren't given.</summary>
public interface IChestContents
{
    /// <summary>What a closed chest promises the player. Null for chests that another feature fills.</summary>
    IReadOnlyList<Reward>? GetRewards(LootBoxType type);

    /// <summary>What is in the chest that the player opens now, for features where that depends on how he got it.</summary>
    IReadOnlyList<Reward> Draw(LootBoxDataToOpen chest) => Draw(chest.LootBoxData.LootBoxType);

    /// <summary>What is in the chest that the player opens now, for features that leave it to chance.</summary>
    IReadOnlyList<Reward> Draw(LootBoxType type) => GetRewards(type)!;
}
