using static Features.VaultStatKind;

namespace Features;

/// <summary>All that cards can change, and by how much they do now.</summary>
public sealed class VaultStats
{
    public static readonly VaultStat
        DoubleIncome = new("double_income", Chance, Icon.DoubleProfit),
        Instant = new("instant", Chance, Icon.Bolt),
        AllInstant = new("all_stations_instant", Chance, Icon.Rocket),
        AutoPush = new("auto_push", Chance, Icon.Hand),
        OfflineTime = new("offline_time", Factor, Icon.Clock),
        OfflineEarnings = new("offline_earnings", Factor, Icon.Bed),
        AdBoost = new("ad_boost", Factor, Icon.Video),
        AdBoostTime = new("ad_boost_dur", Factor, Icon.Hourglass),
        InvestorPower = new("investor_power", Factor, Icon.Money),
        InvestorOffer = new("investor_offer", Chance, Icon.Gem),
        InvestorAdsReward = new("investor_ads_reward", Chance, Icon.Gift),
        QuestReward = new("quest_reward", Chance, Icon.Quest),
        StationReward = new("station_reward", Chance, Icon.Star),
        WorkerSpeed = new("worker_move_faster", Percent, Icon.Worker),
        CarSpeed = new("road_reconstruction_car_speed", Percent, Icon.Speed),
        StartMoney = new("start_money", Percent, Icon.Coin),
        FlashTrapIncome = new("flash_trap_income", Factor, Icon.Profit),
        UfoIncome = new("ufo_income", Factor, Icon.Profit);

    public static readonly IReadOnlyList<VaultStat> All =
    [
        DoubleIncome, Instant, AllInstant, AutoPush, OfflineTime, OfflineEarnings, AdBoost, AdBoostTime, InvestorPower, InvestorOffer, InvestorAdsReward,
        QuestReward, StationReward, WorkerSpeed, CarSpeed, StartMoney, FlashTrapIncome, UfoIncome,
    ];

    readonly Dictionary<VaultStat, float> _values = [];

    public float this[VaultStat stat] => _values.GetValueOrDefault(stat, stat.Default);

    /// <summary>Null for a stat that this version doesn't know.</summary>
    public static VaultStat? Find(string id) => All.FirstOrDefault(stat => stat.Id == id);

    /// <summary>The cards have changed.</summary>
    internal void Update(IReadOnlyList<VaultBuff> cards)
    {
        foreach (var stat in All)
            _values[stat] = stat.Combine(cards.Where(card => card.IsOwned).SelectMany(card => card.Gains).Where(gain => gain.Stat == stat).Select(gain => gain.Now));
    }
}
