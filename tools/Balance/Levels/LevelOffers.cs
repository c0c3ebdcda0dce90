using static Game.LevelUpgradeType;

namespace Balance;

/// <summary>What a level sells besides its stations. Saves know an upgrade by its place, so new ones go to the end.</summary>
static class LevelOffers
{
    /// <summary>A further worker costs as much as this many levels of his station.</summary>
    const int WorkerUpgrades = 2;

    /// <summary>
    /// Levels whose stations grow this far have further upgrades for income, or else each of the last station levels would take minutes.
    /// </summary>
    const int HighCap = 175;

    public static IEnumerable<Offer> Of(LevelNumbers level, int sections)
    {
        var (stations, cap) = (level.Stations.Count, level.Target.Cap);
        for (var station = 0; station < stations; station++)
        {
            foreach (var (place, stage) in level.Stages.Index())
            {
                yield return new(buy_station_employee, station, stage, Seconds: 8, place)
                {
                    Price = place > 0 ? LevelNumbers.Readable(WorkerUpgrades * level.GetUpgradePrice(stage)) : station == 0 ? level.FirstWorker : null,
                };
                // A business has one visitor more than places. The level's very first visitor is free.
                var visitors = place == 1 && station > 0 ? 2 : 1;
                // Stations reach their stages together. Later ones are shifted a little, so that the list doesn't have a row of equal upgrades.
                yield return new(add_visitor, station, stage + (place > 0 ? 3 * station : 0), Seconds: (15 + 5 * place) * visitors, visitors);
            }
            yield return new(change_st_profit, station, 15, Seconds: 45, 2);
            // The first station's speed can be bought early, so that there is something to look forward to before the first star.
            yield return station == 0
                ? new(change_st_speed, station, 5, Seconds: 25, 1.25f)
                : new(change_st_speed, station, Math.Min(36 + 14 * station, cap - 20), Seconds: 45, 1.25f);
            yield return new(change_st_profit, station, Math.Min(58 + 16 * station, cap - 12), Seconds: 90, 2);
            // On the very first level, each station soon has a manager who collects, so this upgrade isn't needed there.
            if (!level.IsVeryFirst)
                yield return new(st_autocollect, station, cap - 36 + 24 * station / stations, Seconds: 120);
        }
        yield return new(mult_all_profit, 0, 30, Seconds: 60, 2);
        yield return new(mult_all_profit, 0, 80, Seconds: 120, 2);
        yield return new(accel_empoyees, 0, 20, Seconds: 45, 1.25f);
        yield return new(accel_empoyees, 0, 65, Seconds: 90, 1.5f);
        if (!level.IsVeryFirst)
        {
            yield return new(mult_all_profit, 0, 0, 0, 1.5f) { Gems = 40 };
            yield return new(accel_empoyees, 0, 0, 0, 2) { Gems = 25 };
        }
        for (var section = 0; section < sections; section++)
            yield return new(unlock_road_segment, Math.Min(section, stations - 1), 25, Seconds: 90, section);
        if (cap >= HighCap)
            yield return new(mult_all_profit, 0, cap - 40, Seconds: 60, 2);
    }
}
