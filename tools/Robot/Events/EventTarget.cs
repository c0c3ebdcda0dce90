using Events;
using Game;

namespace Robot;

/// <summary>An event with a level of its own, as far as its numbers go.</summary>
public sealed record EventTarget(LevelEvent Event)
{
    /// <summary>By then a player who looks in four times a day has built and upgraded everything. The run lasts eight hours longer.</summary>
    public const double Hours = 84;

    public static IReadOnlyList<EventTarget> All { get; } = [.. ILevelEventModule.All.Select(one => new EventTarget(one))];

    /// <summary>With which its documents begin.</summary>
    public string Name => Event.Numbers;

    public IReadOnlyList<ManagerCardConfig> Managers { get; } = ManagersConfig.GetCardsByContext(Event.Recipe.Managers.Context);

    /// <summary>In build order, which is that of their managers.</summary>
    public IReadOnlyList<StationType> Stations { get; } = [.. Event.Plan.Plots.Select(plot => plot.Business.Type)];

    /// <summary>The hours at which its businesses should open: ever later, as there is ever more to do at each. The last is the end.</summary>
    public IReadOnlyList<double> Openings => field ??=
        [.. Enumerable.Range(0, Stations.Count + 1).Select(station => Hours * Math.Pow((double)station / Stations.Count, 1.8))];

    /// <summary>What its quests bring: something to play for, or else to level its managers.</summary>
    public RewardId Token => Event.Machine?.Token ?? Event.Recipe.Managers.Currency.AsLoot(0).ID;

    /// <summary>One of the six of which its shop gives away the free one.</summary>
    public LootBoxType Chest(string size) => Enum.Parse<LootBoxType>($"{Event.FreeChest}".Replace("free", size));
}
