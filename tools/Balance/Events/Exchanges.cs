using Game;
using static Balance.Rewards;

namespace Balance;

/// <summary>What events sell for their own currency. All of them sell the same; what it costs follows from what a piece of the currency is worth.</summary>
static class Exchanges
{
    /// <summary>The id of the first good, which the lessons look for.</summary>
    const string FirstId = "5b7b42b0-95ae-45e5-943f-e352aa38f7cc";

    /// <summary>Mining one mine takes as long as climbing this many steps of a ladder.</summary>
    const int StepsOfMine = 4;

    static readonly Good First = new("money", Minutes(1), 0, Stock: 1, Level: 0) { ForVip = Minutes(2) };

    /// <summary>
    /// In the mine, the first good is what the player drills with on his first visit. A run begins without drills. A commercial brings money all the
    /// same, and who needs none gets six more drills: they are worth as much.
    /// </summary>
    static readonly Good FirstDrills = First with { Reward = Currency(RewardId.CurrencyDrill, 40), ForVideo = First.Reward, ForVip = Currency(RewardId.CurrencyDrill, 46) };

    /// <summary>All goods, with the level of the event from which on each is sold.</summary>
    static readonly Good[] Goods =
    [
        new("gems", Gems(5), 5, 3, 0) { ForVip = Gems(7) },
        new("hammers", Currency(RewardId.CurrencyHammer, 3), 4.5, 5, 0) { ForVip = Currency(RewardId.CurrencyHammer, 4) },
        new("bourbon", Currency(RewardId.CurrencyBourbon, 20), 2.8, 5, 0) { ForVip = Currency(RewardId.CurrencyBourbon, 24) },
        new("common_chest", Chest(RewardId.ChestCommon), 20, 2, 4) { ForVip = Of(RewardId.ChestCommon, RewardType.Chest, "2") },
        new("booster", Of(RewardId.MoneyBoosterX2For10, RewardType.MoneyBooster, "1"), 15, 1, 7) { ForVip = Of(RewardId.MoneyBoosterX2For10, RewardType.MoneyBooster, "2") },
        new("rare_chest", Chest(RewardId.ChestRare), 80, 1, 10) { ForVip = Of(RewardId.ChestRare, RewardType.Chest, "2") },
    ];

    /// <summary>All shops, by the names of their documents.</summary>
    public static IEnumerable<(string Name, object Document)> All =>
    [
        ("bbq_season_shop", Shop("bbq", piece: .8, swapPrice: 15)),
        ("burning_fest_shop", Shop("burning_fest", piece: .8, swapPrice: 15)),
        ("gold_rush_shop", Shop("gold_rush", piece: .2, swapPrice: 30, minesInCycle: 3)),
        ("card_madness_shop", Shop("card_madness", piece: .8, swapPrice: 15)),
        ("victors_backyard_shop", Shop("victors_backyard", piece: .8, swapPrice: 10, hasKeys: true)),
    ];

    /// <param name="piece">What a piece of the event's currency is worth, in gems.</param>
    /// <param name="swapPrice">What a handful of the currency costs in gems.</param>
    /// <param name="minesInCycle">How many mines it takes until the shelves are filled again. 0: they never are.</param>
    /// <param name="hasKeys">Whether chests stand beside the beds of Victor's garden, and their keys lie in the ground. Otherwise the chests themselves lie there.</param>
    static object Shop(string name, double piece, int swapPrice, int minesInCycle = 0, bool hasKeys = false) => new
    {
        _version = 1,
        _codeVersion = 0,
        _swapPrice = swapPrice,
        _softShopConfigs = Goods.Prepend(minesInCycle > 0 ? FirstDrills : First).Select(good => new
        {
            // An entry's name comes first: by it, the game finds its own good in place of a wrong one that a server sends.
            _uniqueID = good.Name == First.Name ? FirstId : $"{name}_{good.Name}",
            _rewardData = good.Reward, _rvRewardData = good.ForVideo ?? good.Reward, _bigBossRewardData = good.ForVip ?? good.Reward,
            _price = (int)Math.Round(good.Worth / piece),
            _limitedAmount = true, _availableAmount = good.Stock,
            // Goods without a level are lost when the shelves are filled again, so each gets one.
            _haveRequiredLevel = true, _requiredLevel = minesInCycle > 0 ? good.Level / StepsOfMine : good.Level,
        }),
        _keepConfigOrder = true,
        _resetCycle = minesInCycle,
        _customBool = hasKeys ? true : (bool?)null,
    };

    /// <param name="Worth">What it is worth in gems.</param>
    sealed record Good(string Name, object Reward, double Worth, int Stock, int Level)
    {
        /// <summary>What a commercial brings when it is sold out. Null: the same.</summary>
        public object? ForVideo { get; init; }

        /// <summary>
        /// What the highest VIP tier gets. He isn't offered one more for a commercial, so the whole stock brings him as much as others with theirs, rounded up.
        /// </summary>
        public object? ForVip { get; init; }
    }
}
