namespace Events;

/// <summary>
/// Who works on the level of one event. Saves, letters and offers know them in any level, and while the event isn't on. So each event has a class for them
/// beside its record, which is found by itself.
/// </summary>
/// <param name="name">With which their ids begin: "tanks" has m_tanks_1.</param>
/// <param name="rewards">With which the names of their <see cref="RewardId"/> begin.</param>
/// <param name="first">The trade of the first station. Those of the others follow.</param>
abstract class EventCrew(string name, string rewards, ManagerContext context, RewardContext place, ManagerStationType first) : IAddsTo<string, EventManager>
{
    /// <summary>The trades of the two, also where there are fewer than six stations.</summary>
    const int Profit = 6, Speed = 7;

    IReadOnlyDictionary<string, EventManager> IAddsTo<string, EventManager>.Entries => All().ToDictionary(one => one.Card.ID);

    /// <summary>One manager for each, in build order, with the icon of his trade.</summary>
    protected abstract IReadOnlyList<(StationType Station, Sprite Trade, PersonLook Look)> Stations { get; }

    /// <summary>Who lets all stations earn more.</summary>
    protected abstract PersonLook ForProfit { get; }

    /// <summary>Who makes all of them faster.</summary>
    protected abstract PersonLook ForSpeed { get; }

    IEnumerable<EventManager> All()
    {
        var stations = Stations;
        foreach (var (i, (station, trade, look)) in stations.Index())
            yield return Make($"{i + 1}", i < stations.Count / 2 ? ManagerRarity.Common : ManagerRarity.Rare, i, station, trade, look);
        yield return Make("P", ManagerRarity.Epic, Profit, StationType.Default, Icon.Profit, ForProfit);
        yield return Make("S", ManagerRarity.Epic, Speed, StationType.Default, Icon.Speed, ForSpeed);
    }

    EventManager Make(string mark, ManagerRarity rarity, int trade, StationType station, Sprite icon, PersonLook look) => new(
        new($"m_{name}_{mark.ToLowerInvariant()}", rarity, first + trade) { ManagerContext = context, RewardContext = place, IsForSpeed = trade == Speed },
        Enum.Parse<RewardId>(rewards + mark), station, icon, look);
}
