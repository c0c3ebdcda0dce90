namespace Events;

/// <summary>The document of an event's shop, in which the event's own currency buys.</summary>
public sealed class RemoteLteSoftShopConfig : IVersionedConfig
{
    const int ProjectCodeVersion = 0;

    readonly int _version = 0;
    readonly int _codeVersion = 0;
    readonly int _swapPrice = 0;
    readonly List<PlacementConfigOptimized> _softShopConfigs = [];
    readonly bool _keepConfigOrder = false;
    readonly int _resetCycle = 0;
    readonly bool _explicitTutorial = false;
    readonly string _tutorialReplaces = "";
    readonly bool _customBool = false;

    public RemoteLteSoftShopConfig() { }

    /// <summary>A shop whose goods are listed in another document, and stay in that order.</summary>
    internal RemoteLteSoftShopConfig(int version, int swapPrice, int resetCycle, string tutorialReplaces, List<PlacementConfigOptimized> goods) =>
        (_version, _swapPrice, _resetCycle, _tutorialReplaces, _softShopConfigs, _keepConfigOrder, _explicitTutorial) = (version, swapPrice, resetCycle, tutorialReplaces, goods, true, true);

    public int Version => _version;

    /// <summary>What a handful of the event's coins costs in gems.</summary>
    public int SwapPrice => _swapPrice;

    public IReadOnlyList<PlacementConfigOptimized> SoftShopConfigs => _softShopConfigs;

    /// <summary>The goods stay in the document's order; otherwise they are sorted by price.</summary>
    public bool KeepConfigOrder => _keepConfigOrder;

    /// <summary>The shelves are filled again each time the player has climbed this many levels; 0: never.</summary>
    public int ResetCycle => _resetCycle;

    /// <summary>The goods whose place the tutorial's present takes until it is claimed; empty when it takes none.</summary>
    public string TutorialReplaces => _explicitTutorial ? _tutorialReplaces : "";

    /// <summary>A switch to which each event can give a meaning.</summary>
    public bool CustomBool => _customBool;

    public void Check(BalanceReport report)
    {
        BalanceReport.Insist(_codeVersion == ProjectCodeVersion, $"the shop is for code version {_codeVersion}");
        report.Require(_softShopConfigs.TrueForAll(placement => placement.UniqueID.Length > 0), "soft shop placement id is null or empty");
        report.Require(_softShopConfigs.DistinctBy(placement => placement.UniqueID).Count() == _softShopConfigs.Count, "soft shop placement is not unique");
        report.Require(_swapPrice > 0 && _softShopConfigs.TrueForAll(placement => placement.Price >= 0), "the shop gives its goods away");
        report.CheckRewards(_softShopConfigs.SelectMany(placement => placement.CanSellOut ? [placement.Reward, placement.RewardForAd] : new[] { placement.Reward }), "the shop");
    }
}

/// <summary>A place on the shelves of an event's shop.</summary>
public sealed class PlacementConfigOptimized
{
    readonly RewardData _rewardData = new(), _rvRewardData = new(), _bigBossRewardData = new();
    readonly int _price = 0;
    readonly bool _limitedAmount = false;
    readonly int _availableAmount = 0;
    readonly bool _haveRequiredLevel = false;
    readonly int _requiredLevel = 0;
    readonly string _uniqueID = "";

    public PlacementConfigOptimized() { }

    /// <param name="limit">How many are sold; 0: any number.</param>
    internal PlacementConfigOptimized(RewardData reward, int price, int limit, int? level, string id) =>
        (_rewardData, _rvRewardData, _bigBossRewardData, _price, _limitedAmount, _availableAmount, _haveRequiredLevel, _requiredLevel, _uniqueID) =
        (reward, reward, reward, price, limit > 0, Math.Max(1, limit), level is not null, level ?? 0, id);

    public string UniqueID => _uniqueID;
    public int Price => _price;
    public RewardData Reward => _rewardData;
    public RewardData RewardForAd => _rvRewardData;
    public RewardData RewardForBigBoss => _bigBossRewardData;

    /// <summary>How many are sold. Null: any number.</summary>
    public int? AvailableAmount => _limitedAmount ? _availableAmount : null;

    /// <summary>Sold-out goods can be had once more, for a commercial.</summary>
    public bool CanSellOut => _limitedAmount && _price > 0;

    /// <summary>The level from which on it is sold. Null: that of the <see cref="ExchangePlan"/>, and leftovers go when the shelves are filled again.</summary>
    public int? RequiredLevel => _haveRequiredLevel ? _requiredLevel : null;
}
