using static Game.ManagerRarity;
using static Game.ManagerStationType;

namespace Game;

public static partial class ManagersConfig
{
    /// <summary>Legends are won in events, which open with the second level.</summary>
    const int LegendaryUnlockLevel = 1;

    /// <summary>A trade has a common manager for each of its businesses by the time a level needs him.</summary>
    static ManagerCardConfig[] HighwayCrew() =>
    [
        .. Trade("refuel", Refuel, common: (1, 3), rare: (0, 7), epic: (2, 11)),
        .. Trade("vehicular", VehicalService, common: (0, 3), rare: (1, 4), epic: (4, 12)),
        .. Trade("hospitality", Hospitality, common: (0, 2), rare: (1, 6), epic: (3, 10)),
        .. Trade("grayzone", GrayBusiness, common: (1, 5), rare: (1, 8), epic: (5, 13)),
        .. Trade("entertainment", Entertainment, common: (2, 5), rare: (2, 6), epic: (2, 9)),
        Legend(1, Refuel),
        Legend(2, VehicalService),
        Legend(3, Hospitality, GrayBusiness),
        Legend(4, Entertainment, Refuel),
    ];

    /// <summary>Two managers of each rarity, with the levels from which on they can be found.</summary>
    static IEnumerable<ManagerCardConfig> Trade(string name, ManagerStationType trade, (int, int) common, (int, int) rare, (int, int) epic)
    {
        foreach (var (rarity, (first, second)) in new[] { (Common, common), (Rare, rare), (Epic, epic) })
        {
            var id = $"manager_{rarity.ToString().ToLowerInvariant()}_{name}";
            yield return new(id, rarity, trade) { UnlockLevel = first };
            yield return new($"{id}_2", rarity, trade) { UnlockLevel = second };
        }
    }

    static ManagerCardConfig Legend(int number, params ManagerStationType[] boosted) => new($"manager_legendary_{number}", Legendary, AnyStation)
    {
        UnlockLevel = LegendaryUnlockLevel,
        Abilities = [new AutomatisationAbility(), new StationsBoostAbility(boosted)],
    };
}
