namespace Events;

/// <summary>
/// The managers of one event's level. Saves, letters and offers need them in any level, even while the event isn't on. So each event has a class for
/// them beside its record; all such classes are found automatically.
/// </summary>
/// <param name="name">The beginning of their ids: "tanks" has m_tanks_1.</param>
/// <param name="rewards">The beginning of their names in <see cref="RewardId"/>.</param>
/// <param name="first">The trade of the first station's manager. The trades of the others follow it.</param>
abstract class EventCrew(string name, string rewards, ManagerContext context, RewardContext place, ManagerStationType first) : IAddsTo<string, EventManager>
{
    /// <summary>The trades of the two managers who work for all stations. They keep these numbers even where there are fewer than six stations.</summary>
    const int Profit = 6, Speed = 7;

    IReadOnlyDictionary<string, EventManager> IAddsTo<string, EventManager>.Entries => All().ToDictionary(one => one.Card.ID);

    /// <summary>The stations in build order, each with its manager and the icon of his trade.</summary>
    protected abstract IReadOnlyList<(StationType Station, Sprite Trade, PersonLook Look)> Stations { get; }

    /// <summary>The manager who lets all stations earn more.</summary>
    protected abstract PersonLook ForProfit { get; }

    /// <summary>The manager who makes all stations faster.</summary>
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
