namespace Game;

/// <summary>The cards of the vault: what they do, what they cost, and how likely they are. Levels count from 0.</summary>
public sealed partial class GameBalanceConfig
{
    readonly int _oneCardSummonPrice = 0, _manyCardSummonPrice = 0, _hammerLevelUpAmount = 0;
    readonly List<int> _cardAmountForEvolution = [];
    readonly List<ListWrapper<Pair<VaultBuffRarity, int>>> _vaultCardHammerPrices = [];
    readonly List<ListWrapper<Pair<VaultBuffRarity, float>>> _vaultEvolutionLevelDatas = [];
    readonly List<VaultBuffData> _vaultBuffsData = [];

    public int OneCardSummonPrice => _oneCardSummonPrice;
    public int ManyCardSummonPrice => _manyCardSummonPrice;

    /// <summary>Hammers for finishing any level.</summary>
    public int LevelUpHammerAmount => _hammerLevelUpAmount;

    /// <summary>
    /// All cards of the vault. One with a stat that has left the game is replaced by the game's own card of that name, if there is one. A card that the
    /// document leaves out stays in the game: players may have it, and the game asks for some by name.
    /// </summary>
    [field: NotSaved]
    public IReadOnlyList<VaultBuffData> VaultBuffs => field ??=
        [.. _vaultBuffsData.Select(card => card.HasRemovedStat ? GetPackaged(card) : card),
            .. Packaged._vaultBuffsData.ExceptBy(_vaultBuffsData.Select(card => card.ID), own => own.ID)];

    /// <summary>The card as it came with the game. One that didn't stays as it is.</summary>
    public VaultBuffData GetPackaged(VaultBuffData card) => Packaged._vaultBuffsData.Find(own => own.ID == card.ID) ?? card;

    /// <summary>Cards that lead to each next level, as they came with the game.</summary>
    public static IReadOnlyList<int> PackagedVaultSteps => [.. GameBalanceService.Packaged()._cardAmountForEvolution.Skip(1)];

    /// <summary>The highest level that the vault can reach.</summary>
    public int LastVaultLevel => _vaultEvolutionLevelDatas.Count - 1;

    /// <summary>How likely cards of each rarity are, in percent.</summary>
    public IReadOnlyDictionary<VaultBuffRarity, float> GetVaultCardProbabilities(int vaultLevel) => At(_vaultEvolutionLevelDatas, vaultLevel).List.ToMap();

    /// <summary>Cards that bring the vault from a level to the next.</summary>
    public int GetCardAmountForEvolution(int vaultLevel) => At(_cardAmountForEvolution, vaultLevel + 1);

    /// <summary>
    /// Hammers that bring a card from a level to the next. A rarity without a price in the document costs what it does in the one that came with
    /// the game.
    /// </summary>
    public int GetVaultCardHammerPrice(VaultBuffRarity rarity, int cardLevel) =>
        At(_vaultCardHammerPrices, cardLevel + 1).List.ToMap().TryGetValue(rarity, out var price) ? price : Packaged.GetVaultCardHammerPrice(rarity, cardLevel);

    void CheckVault(BalanceReport report)
    {
        report.Require(_cardAmountForEvolution.Count > 0 && _vaultEvolutionLevelDatas.Count > 0 && _vaultCardHammerPrices.Count > 0, "the vault has no levels");
        report.Require(!_vaultEvolutionLevelDatas.Exists(level => level.List.HasDoubles()) && !_vaultCardHammerPrices.Exists(level => level.List.HasDoubles()),
            "a level of the vault names a rarity twice");
        report.Require(_vaultBuffsData.DistinctBy(card => card.ID).Count() == _vaultBuffsData.Count, "a card of the vault is there twice");
        foreach (var card in _vaultBuffsData)
        {
            report.Require(card.Stats.Count > 0, $"the card {card.ID} does nothing");
            report.Require(card.Texts is { Name.Length: > 0, StoryDescription.Length: > 0 }, $"the card {card.ID} has no name, or no story");
            report.Require(card.Stats.All(stat => stat.Values.Count > 0), $"a stat of the card {card.ID} has no values");
            report.Require(_vaultCardHammerPrices.TrueForAll(level => level.List.Exists(price => price.Key == card.Rarity)),
                $"a level of the card {card.ID} has no price");
        }
    }
}
