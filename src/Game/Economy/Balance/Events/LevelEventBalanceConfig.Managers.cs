namespace Game;

/// <summary>What the event's own managers cost and bring, and what its shop asks for their chests and currency.</summary>
partial class LevelEventBalanceConfig
{
    readonly List<ManagerStationType> _manPrKeys = [];
    readonly List<ListWrapper<float>> _manPrValues = [];
    readonly List<Automatisation> _aut = [];
    readonly List<Pair<ManagerRarity, ListWrapper<int>>> _manPric = [], _manDupl = [];
    readonly List<Pair<ManagerRarity, float>> _miss = [];
    readonly float _evCPr = 0;
    readonly List<Pair<RewardData, int>> _chests = [];
    readonly List<Pair<LootBoxType, int>> _chShPr = [];
    readonly List<IntPair> _cShPr = [];

    /// <summary>By the level of the card, as the next two, which are empty for a rarity that the document leaves out. Null for who isn't of this event.</summary>
    public IReadOnlyList<float>? FindManagerProfits(ManagerCardConfig manager) =>
        _manPrKeys.FindIndex(manager.HasStationType) is >= 0 and var group ? _manPrValues[group].List : null;

    public IReadOnlyList<int> GetCurrencyForUpgrade(ManagerRarity rarity) => _manPric.ToMap().GetValueOrDefault(rarity)?.List ?? [];
    public IReadOnlyList<int> GetDuplicatesForUpgrade(ManagerRarity rarity) => _manDupl.ToMap().GetValueOrDefault(rarity)?.List ?? [];

    public IEnumerable<ManagerAutomatisationPair> AutomatisationConfig => _aut.Select(row => new ManagerAutomatisationPair
    {
        StationType = row._st, LevelRequirement = row._lr, RarityRequirement = row._rr, LevelRequirementRenovated = row._lrr,
        RarityRequirementRenovated = row._rrr,
    });

    /// <summary>Gems for a duplicate that the player lacks.</summary>
    [field: NotSaved] public IReadOnlyDictionary<ManagerRarity, float> MissingCardsCoefficients => field ??= _miss.ToMap();

    /// <summary>Gems for a piece of the event's currency that the player lacks.</summary>
    public float EventCurrencyPrice => _evCPr;

    public IEnumerable<(Reward Chest, int Cost)> PurchaseInfos => _chests.Select(offer => (offer.Key.ToReward(RewardSource.LevelEventShop), offer.Value));

    /// <summary>A chest without a price of its own costs what the shop's list says for the fewest.</summary>
    [field: NotSaved]
    public IReadOnlyDictionary<LootBoxType, int> ChestShopPrices => field ??= _chShPr.Select(price => (Type: price.Key, Cost: price.Value))
        .Concat(PurchaseInfos.OrderBy(offer => offer.Cost).Select(offer => (Type: BaseLootBoxConfig.Find(offer.Chest)!.LootBoxType, offer.Cost)))
        .DistinctBy(price => price.Type).ToDictionary();

    public IEnumerable<(int X, int Y)> CurrencyShopPrices => _cShPr.Select(offer => (offer.x, offer.y));

    void CheckManagers(BalanceReport report)
    {
        report.Require(_manPrKeys.Count <= _manPrValues.Count, "a trade of managers has no profits");
        report.Require(!_manPric.HasDoubles() && !_manDupl.HasDoubles() && !_miss.HasDoubles() && !_chShPr.HasDoubles(), "a rarity or a chest has two prices");
        report.CheckRewards(_chests.Select(offer => offer.Key), "the shop");
        report.Require(_chests.Count > 0 && PurchaseInfos.All(offer => BaseLootBoxConfig.Find(offer.Chest) is not null), "Add chests to \"_chests\": they stand in the shop");
    }

    sealed class Automatisation
    {
        public StationType _st = default;
        public int _lr = 0, _lrr = 0;
        public ManagerRarity _rr = default, _rrr = default;
    }
}
