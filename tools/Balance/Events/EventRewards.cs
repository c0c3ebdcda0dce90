using Game;
using static Balance.Rewards;

namespace Balance;

/// <summary>What events pay besides their own money. Passes and ladders share one row of rewards.</summary>
static class EventRewards
{
    const int Lap = 5;

    /// <summary>What the places of a leaderboard get: from this place to that one, so many gems, and a chest.</summary>
    static readonly (int From, int To, int Gems, RewardId? Chest)[] Places =
    [
        (1, 1, 60, RewardId.ChestEpic), (2, 3, 40, RewardId.ChestRare), (4, 10, 25, RewardId.ChestCommon), (11, 25, 15, null), (26, 50, 5, null),
    ];

    public static IEnumerable<object> OfPlaces => Places.Select(places => new
    {
        _p = new { x = places.From, y = places.To },
        _r = places.Chest is { } chest ? new[] { Gems(places.Gems), Chest(chest) } : [Gems(places.Gems)],
    });

    /// <param name="step">From 1 on.</param>
    /// <param name="hasCells">Whether there are charging cells in place of hammers, twice as many.</param>
    public static object Free(int step, int steps, bool hasCells = false) =>
        step == steps ? Chest(RewardId.ChestRare) : step % Lap == 0 ? Chest(step / Lap % 2 == 0 ? RewardId.ChestRare : RewardId.ChestCommon) : Small(step, factor: 1, hasCells);

    /// <summary>A step of a row that is bought: so many times what the free row holds.</summary>
    public static object Paid(int step, int steps, int factor, bool hasCells = false) =>
        step == steps ? Chest(RewardId.ChestEpic) : step % Lap == 0 ? Chest(RewardId.ChestRare) : Small(step, factor, hasCells);

    static object Small(int step, int factor, bool hasCells)
    {
        var lap = (step - 1) / Lap;
        return (step % Lap) switch
        {
            1 => Minutes(factor),
            2 => Currency(RewardId.CurrencyBourbon, factor * (10 + 5 * lap)),
            3 => Gems(factor * (5 + lap)),
            _ when hasCells => Currency(RewardId.CurrencyChargingCell, 2 * factor * (1 + lap)),
            _ => Currency(RewardId.CurrencyHammer, factor * (1 + lap)),
        };
    }
}
