using Game;
using static Game.LevelUpgradeType;

namespace Balance;

/// <summary>What the level of an event sells besides its businesses, priced in levels of the business that it belongs to. Its workers come by themselves.</summary>
static class EventOffers
{
    public static IEnumerable<object> Of(EventNumbers level)
    {
        foreach (var (station, type) in level.Target.Stations.Index())
        {
            foreach (var stage in EventNumbers.Stages)
                yield return Sold(add_visitor, 4 * level.GetPrice(station, stage + 2), 1);
            yield return Sold(change_st_speed, 4 * level.GetPrice(station, 6), 1.25f, type);
            yield return Sold(change_st_profit, 4 * level.GetPrice(station, 18), 2, type);
            yield return Sold(change_st_profit, 4 * level.GetPrice(station, 40), 2, type);
        }
        for (var station = 1; station < level.Target.Stations.Count; station += 2)
        {
            yield return Sold(accel_empoyees, 4 * level.GetPrice(station, 12), 1.25f + .25f * (station / 2));
            yield return Sold(mult_all_profit, 6 * level.GetPrice(station, 30), 1.5f);
        }
    }

    static object Sold(LevelUpgradeType type, double price, float value, StationType? station = null) => new
    {
        Type = type, CostStr = EventNumbers.Readable(price).ToPrettyString(), Value = value, Par0 = station?.ToString(),
        Par1 = type == change_st_profit ? "False" : null, Par2 = type == change_st_speed ? "False" : null,
    };
}
