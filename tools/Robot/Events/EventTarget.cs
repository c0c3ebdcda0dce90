using Game;

namespace Robot;

/// <summary>An event with a level of its own, as far as its numbers go.</summary>
/// <param name="Name">With which its documents and its chests begin.</param>
/// <param name="HasReels">Its machine has reels. Those of the others swallow things.</param>
public sealed record EventTarget(string Name, ManagerContext Crew, bool HasReels = false)
{
    /// <summary>By then a player who looks in four times a day has built and upgraded everything. The run lasts eight hours longer.</summary>
    public const double Hours = 84;

    public static IReadOnlyList<EventTarget> All { get; } =
    [
        new("tanks", ManagerContext.LevelEventTank),
        new("star_city", ManagerContext.LevelEventStarCity, HasReels: true),
        new("swamp_louisiana", ManagerContext.LevelEventSwampLouisiana),
        new("mafia", ManagerContext.LevelEventMafia, HasReels: true),
        new("gem_extraction", ManagerContext.LevelEventGemExtraction),
    ];

    public IReadOnlyList<ManagerCardConfig> Managers { get; } = ManagersConfig.GetCardsByContext(Crew);

    /// <summary>In build order, which is that of their managers.</summary>
    public IReadOnlyList<StationType> Stations => field ??=
    [
        .. from station in Enum.GetValues<StationType>()
           let trade = ManagersConfig.GetCorrespondingType(station)
           where Managers.Any(manager => manager.FirstStationType == trade)
           orderby trade
           select station,
    ];

    /// <summary>The hours at which its businesses should open: ever later, as there is ever more to do at each. The last is the end.</summary>
    public IReadOnlyList<double> Openings => field ??=
        [.. Enumerable.Range(0, Stations.Count + 1).Select(station => Hours * Math.Pow((double)station / Stations.Count, 1.8))];

    /// <summary>What its machine plays for.</summary>
    public RewardId Token => Crew switch
    {
        ManagerContext.LevelEventTank => RewardId.CurrencySlotMachineTokenTanks,
        ManagerContext.LevelEventStarCity => RewardId.CurrencySlotMachineTokenStarCity,
        ManagerContext.LevelEventSwampLouisiana => RewardId.CurrencySlotMachineTokenSwamp,
        ManagerContext.LevelEventMafia => RewardId.CurrencySlotMachineTokenMafia,
        _ => RewardId.CurrencySlotMachineTokenGemExtraction,
    };

    public LootBoxType Chest(string size) => Enum.Parse<LootBoxType>($"{Name}_{size}");
}
