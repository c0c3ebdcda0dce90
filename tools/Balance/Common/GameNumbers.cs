using Game;

namespace Balance;

/// <summary>The numbers that belong to no level.</summary>
static class GameNumbers
{
    /// <summary>What the top secret drawers hold: the first of them, and by how much each one holds more.</summary>
    static readonly (StateName State, int Steps, int First, int More)[] Evidence =
        [(StateName.Nevada, 7, 120, 15), (StateName.Oregon, 12, 90, 10), (StateName.California, 11, 90, 10)];

    public static object ToDocument() => new
    {
        _version = 1,
        _useForNewPlayersOnly = false,
        _isTemporary = false,
        _uniqueName = "packaged",
        _metaData = "",

        _managerCardUpgradePrice = ByRarity(CardNumbers.GetBourbon),
        _managerCardUpgradeDuplicates = ByRarity(CardNumbers.GetDuplicates),
        _managerCardProfits = ByRarity(CardNumbers.GetProfits),
        _newLegendaryManagerCardProfits = GameBalanceConfig.DefaultNewLegendaryManagersProfits,
        _managerStationBoostMultipliers = GameBalanceConfig.DefaultStationBoostMultipliers,
        _missingManagerCardCoefficient = ByRarity(CardNumbers.GetGems),
        _missingBourbonCoefficient = .17,

        _chestShopPrices = Pairs((LootBoxType.rare, 80), (LootBoxType.epic, 250), (LootBoxType.Legendary, 600)),
        _legendaryDrop = new
        {
            _baseChance = .05, _growthStartOpening = 5, _chanceGrowth = .1, _guaranteedAtOpening = 10, _persistentBetweenEvents = true, _chestsLimit = 10,
        },
        _managerParameters = LootNumbers.ToDocument(),

        _allProfitMultipliersPrices = Pairs((OfferMultiplierType.x2_10, 15), (OfferMultiplierType.x2_20, 25), (OfferMultiplierType.x3_20, 45)),
        _evidenceRewards = Evidence.Select(state => new
        {
            _stateName = state.State,
            _freeGemRewards = Enumerable.Range(0, state.Steps).Select(step => Rewards.Gems(5 + 5 * (step / 3))),
            _eliteGemRewards = Enumerable.Range(0, state.Steps).Select(step => Rewards.Gems(state.First + state.More * step)),
        }),

        _hammerLevelUpAmount = 5,
        _oneCardSummonPrice = 20,
        _manyCardSummonPrice = 180,
        _cardAmountForEvolution = VaultNumbers.CardsToEvolve,
        _vaultEvolutionLevelDatas = VaultNumbers.GetChances(),
        _vaultCardHammerPrices = VaultNumbers.GetHammers(),
        _vaultBuffsData = VaultNumbers.ToDocument(),
    };

    static IEnumerable<object> ByRarity<T>(Func<ManagerRarity, T> number) =>
        Document.Pairs(Enum.GetValues<ManagerRarity>().Select(rarity => (rarity, number(rarity))));

    static IEnumerable<object> Pairs<T>(params (T, int)[] pairs) => Document.Pairs(pairs);
}
