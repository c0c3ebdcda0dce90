namespace Features;

/// <summary>All numbers of mini orders: the document "mini_orders_config".</summary>
public sealed class MiniOrdersBalanceData
{
    /// <summary>How far the first business has to be on the first level with convoys, and on later ones, which pay for a convoy much earlier.</summary>
    public const int FirstStationLevel = 80, LaterStationLevel = 11;

    const string Document = "mini_orders_config";

    /// <summary>The first level with convoys, counted from 1, and how far its first business has to be. Both 0: the feature's own gate decides.</summary>
    public int UnlockLevel { get; private set; }
    public int UnlockStationLevel { get; private set; }

    /// <summary>Makes up for what convoys pay: upgrades on the first level are so much dearer, from this level of a business on.</summary>
    public float FirstLevelPriceFactor { get; private set; }
    public int FirstLevelPricesRiseAt { get; private set; }

    public int OrderSlots { get; private set; }

    /// <summary>Seconds of play after which other companies come to the gates.</summary>
    public int PoolRefreshSeconds { get; private set; }
    public int CarCountMin { get; private set; }
    public int CarCountMax { get; private set; }

    /// <summary>Orders for money pay so many times what the cars leave at the business.</summary>
    public float OrderMultiplierMin { get; private set; }
    public float OrderMultiplierMax { get; private set; }

    /// <summary>Whether each company draws its own multiplier, or all have the same.</summary>
    public bool OrderMultiplierPerSlot { get; private set; }
    public float AdRewardMultiplier { get; private set; }

    /// <summary>Each company that pays money makes it so many times less likely that the next one does.</summary>
    public float MoneySlotWeightDivisor { get; private set; }
    public int OrderCooldownSeconds { get; private set; }
    public int SkipPriceGems { get; private set; }

    /// <summary>Players who have paid for no commercials watch them here all the same.</summary>
    public bool IgnoreBigBossNoAds { get; private set; }
    public int VipPoolPeriodMin { get; private set; }
    public int VipPoolPeriodMax { get; private set; }

    /// <summary>The lane of the company in a hurry, counted from 1.</summary>
    public int VipSlotNumber { get; private set; }
    public int SpecialDealSkipCounter { get; private set; }

    public List<MiniOrderReward> VipRewards { get; private set; }
    public List<MiniOrderReward> SpecialDealRewards { get; private set; }
    public List<MiniOrderReward> GeneralRewards { get; private set; }

    public static MiniOrdersBalanceData Load(MRemoteConfig remote) =>
        BalanceDocument.Read<MiniOrdersBalanceData>(Document, remote.GetDocument(Document), (document, report) => document.Check(report));

    /// <summary>Whether the document says when convoys begin.</summary>
    public bool HasBeginning => UnlockLevel + UnlockStationLevel > 0;

    /// <summary>How far the first business of a level has to be, as the document says. Null: the level has no convoys.</summary>
    /// <param name="level">Counted from 0.</param>
    public int? GetStationLevel(int level) =>
        level + 1 < UnlockLevel ? null
        : level + 1 > Math.Max(1, UnlockLevel) ? LaterStationLevel
        : UnlockStationLevel > 0 ? UnlockStationLevel : FirstStationLevel;

    public IReadOnlyList<MiniOrderReward> GetRewards(MiniOrderType type) => type switch
    {
        MiniOrderType.Vip => VipRewards,
        MiniOrderType.SpecialDeal => SpecialDealRewards,
        _ => GeneralRewards,
    };

    internal void Check(BalanceReport report)
    {
        report.Require(FirstLevelPriceFactor > 0, "FirstLevelPriceFactor must be above 0.");
        report.Require(OrderSlots is >= 1 and <= 3, "OrderSlots must be inside 1..3.");
        report.Require(PoolRefreshSeconds >= 1, "PoolRefreshSeconds must be at least 1.");
        report.Require(OrderCooldownSeconds >= 0, "OrderCooldownSeconds must be non-negative.");
        report.Require(SkipPriceGems >= 0, "SkipPriceGems must be non-negative.");
        report.Require(CarCountMin >= 1 && CarCountMax >= CarCountMin, "CarCountMin/CarCountMax range is invalid.");
        report.Require(OrderMultiplierMin > 0 && OrderMultiplierMax >= OrderMultiplierMin, "OrderMultiplierMin/OrderMultiplierMax range is invalid.");
        report.Require(AdRewardMultiplier >= 1, "AdRewardMultiplier must be at least 1.");
        report.Require(MoneySlotWeightDivisor >= 1, "MoneySlotWeightDivisor must be at least 1.");
        report.Require(VipPoolPeriodMin >= 1 && VipPoolPeriodMax >= VipPoolPeriodMin, "VipPoolPeriodMin/VipPoolPeriodMax range is invalid.");
        report.Require(VipSlotNumber >= 1 && VipSlotNumber <= OrderSlots, $"VipSlotNumber must be inside 1..{OrderSlots}.");
        report.Require(SpecialDealSkipCounter >= 1, "SpecialDealSkipCounter must be at least 1.");
        foreach (var (name, rewards) in new[] { ("VipRewards", VipRewards), ("SpecialDealRewards", SpecialDealRewards), ("GeneralRewards", GeneralRewards) })
        {
            foreach (var reward in rewards)
                reward.Check(report, name);
            report.Require(rewards.Sum(reward => reward.Weight) > 0 || rewards is [] && name == "GeneralRewards", $"{name}: total weight is zero.");
        }
    }
}
