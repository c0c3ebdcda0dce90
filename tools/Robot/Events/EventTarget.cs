using Events;
using Game;

namespace Robot;

/// <summary>What is planned for the numbers of an event with a level of its own.</summary>
public sealed record EventTarget(LevelEvent Event)
{
    /// <summary>Hours after which a player who looks in four times a day has built and upgraded everything. The run lasts eight hours longer.</summary>
    public const double Hours = 84;

    public static IReadOnlyList<EventTarget> All { get; } = [.. ILevelEventModule.All.Select(one => new EventTarget(one))];

    /// <summary>The name with which the event's documents begin.</summary>
    public string Name => Event.Numbers;

    public IReadOnlyList<ManagerCardConfig> Managers { get; } = ManagersConfig.GetCardsByContext(Event.Recipe.Managers.Context);

    /// <summary>The businesses in build order, which is also that of their managers.</summary>
    public IReadOnlyList<StationType> Stations { get; } = [.. Event.Plan.Plots.Select(plot => plot.Business.Type)];

    /// <summary>The hours at which the businesses should open: ever later, as there is more and more to do at each. The last number is the end.</summary>
    public IReadOnlyList<double> Openings => field ??=
        [.. Enumerable.Range(0, Stations.Count + 1).Select(station => Hours * Math.Pow((double)station / Stations.Count, 1.8))];

    /// <summary>What the event's quests bring: tokens for its machine, or else the currency for its managers.</summary>
    public RewardId Token => Event.Machine?.Token ?? Event.Recipe.Managers.Currency.AsLoot(0).ID;

    /// <summary>One of the event's six chests, by its size.</summary>
    public LootBoxType Chest(string size) => Enum.Parse<LootBoxType>($"{Event.FreeChest}".Replace("free", size));
}
