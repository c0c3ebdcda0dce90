using R3;

namespace Features;

/// <summary>The player's cards: draws them, gives them, raises them, and melts some into others. Every step is saved as a whole.</summary>
public sealed partial class VaultBuffsService
{
    readonly GameBalanceConfig _balance;
    readonly GameStats _stats;
    readonly QuestEvents _quests;
    readonly MAnalytics _analytics;
    readonly CollectionChoice _collection;
    readonly VaultPersistentState _saved = PrefsManager.GetRecord<VaultPersistentState>(PrefKeys.VaultPersistentState);
    readonly Subject<Unit> _changed = new();

    public VaultBuffsService(GameBalanceService balance, GameStats stats, QuestEvents quests, MAnalytics analytics, CollectionChoice collection, Linker level)
    {
        (_balance, _stats, _quests, _analytics, _collection) = (balance.BalanceConfig, stats, quests, analytics, collection);
        // A document may have cards that do only what this version doesn't know. There would be nothing to show on them.
        Cards = [.. from card in _balance.VaultBuffs where VaultContent.Rewards.ContainsKey(card.ID)
            select new VaultBuff(VaultBuff.GetStats(card).Any() ? card : _balance.GetPackaged(card), VaultContent.Rewards[card.ID])];
        // A server may still decide that the player collects the other things.
        level.Own(collection.Kind.Subscribe(_ => Stats.Update(Working)));
    }

    /// <summary>All that there are, also those that the player doesn't have.</summary>
    public IReadOnlyList<VaultBuff> Cards { get; }

    public VaultStats Stats { get; } = new();

    /// <summary>A card has come, gone or grown, or was looked at.</summary>
    public Observable<Unit> Changed => _changed;

    /// <summary>The player has more or less of what raises cards. Also raised on subscribing.</summary>
    public Observable<Unit> Purse => _stats.Get(RewardId.CurrencyHammer).Balance.CombineLatest(_stats.Get(RewardId.CurrencyChargingCell).Balance, (_, _) => Unit.Default);

    public VaultStanding Standing => new(_balance, _saved.CurrentEvolutionIndex, _saved.LocalAchievedAmount);

    /// <summary>Free cards that evolutions have brought and the player hasn't taken.</summary>
    public int Gifts => _saved.CurrentEvolutionIndex - _saved.GivenNewEvolutionLevelRewardAmount;

    /// <exception cref="KeyNotFoundException">The balance has no such card.</exception>
    public VaultBuff this[string key] => Cards.FirstOrDefault(card => card.Key == key) ?? throw new KeyNotFoundException($"The vault has no card {key}.");

    /// <summary>The first card of all is a present.</summary>
    public int GetPrice(VaultPack pack) =>
        pack == VaultPack.Ten ? _balance.ManyCardSummonPrice : _saved.AllAchievedAmount > 0 ? _balance.OneCardSummonPrice : 0;

    /// <summary>Takes the gems and gives the cards, in the order in which they are turned over. None when the gems don't suffice.</summary>
    public IReadOnlyList<VaultBuff> Buy(VaultPack pack) => GetPrice(pack) is > 0 and var price
        ? _stats.Get(RewardId.CurrencyGem).TryPay(price, new("workshop", "summon", pack.Source.Value) { Amount = 0 }, () => Draw(pack.Cards, pack.Source)) ?? []
        : Draw(pack.Cards, pack.Source);

    /// <summary>Gives the free card of an evolution. Empty when none waits.</summary>
    public IReadOnlyList<VaultBuff> TakeGift()
    {
        if (Gifts <= 0)
            return [];
        _saved.GivenNewEvolutionLevelRewardAmount++;
        return Draw(1, RewardSource.Free);
    }

    /// <summary>Gives copies of cards. Cards that have to be forged come as blueprints.</summary>
    public void Give(IReadOnlyList<VaultBuff> cards, RewardSource source) => Change(() =>
    {
        foreach (var card in cards)
            Add(card, source);
    });

    /// <summary>Any card of the rarity; null where the balance has none.</summary>
    public VaultBuff? Pick(VaultBuffRarity rarity) => Cards.Where(card => card.Rarity == rarity).ToArray().RandomElement();

    /// <summary>What the card's next level takes. Null at the last.</summary>
    public VaultUpgradeCost? GetCost(VaultBuff card) => card.IsMaxLevel ? null
        : card.IsUnique ? new(VaultContent.GetCopies(card.Rarity, card.Level), RewardId.CurrencyChargingCell, VaultContent.GetCells(card.Level))
        : new(VaultContent.GetCopies(card.Rarity, card.Level), RewardId.CurrencyHammer, _balance.GetVaultCardHammerPrice(card.Rarity, card.Level));

    public bool CanUpgrade(VaultBuff card) =>
        card.IsOwned && GetCost(card) is { } cost && card.Copies >= cost.Copies && _stats.Get(cost.Currency).CurrentAmount >= cost.Price;

    /// <returns>False when something is missing.</returns>
    public bool Upgrade(VaultBuff card)
    {
        if (!CanUpgrade(card))
            return false;
        var cost = GetCost(card)!;
        _stats.Get(cost.Currency).TryPay(cost.Price, new("vault_card_upgrade", detail: card.Name), () =>
        {
            Change(() => card.Raise(cost.Copies));
            // Counts of upgrades are saved in the same step.
            _quests.OnVaultCardUpgraded();
            _quests.OnCardChanged(new(CardFactKind.Vault, card.Key, card.Rarity, card.Level + 1));
        });
        _analytics.Send("card_upgrade", ("previous_level", card.Level), ("level", card.Level + 1), ("rarity", card.Rarity), ("card_name", card.Name),
            ("type", card.IsUnique ? "golden" : "basic"));
        return true;
    }

    /// <summary>The player has looked at the card, or at its blueprint.</summary>
    public void View(VaultBuff card)
    {
        if (card.IsNew)
            Change(card.View);
        if (IsBlueprintNew(card))
            Change(() => ViewBlueprint(card));
    }

    /// <summary>Sets a card's level free of charge: for compensations and the debug menu.</summary>
    public void SetLevel(VaultBuff card, int level) => Change(() => card.SetLevel(level));

    /// <summary>Takes the card away, with its copies and its level: for the debug menu.</summary>
    internal void Lock(VaultBuff card) => Change(card.Lock);

    /// <summary>The cards that have an effect. For a player who collects cars, that is only those that every player may have.</summary>
    IReadOnlyList<VaultBuff> Working => _collection.IsCars ? [.. Cards.Where(card => card.IsUnique)] : Cards;

    List<VaultBuff> Draw(int amount, RewardSource source)
    {
        var cards = new List<VaultBuff>();
        Change(() =>
        {
            for (var i = 0; i < amount; i++)
                cards.Add(Add(Draw(), source));
        });
        return cards;
    }

    /// <summary>The first cards of all come in their order; then luck decides, the better the farther the vault has evolved.</summary>
    VaultBuff Draw()
    {
        const int fine = 1000;
        if (_saved.AllAchievedAmount < VaultContent.FirstCards.Length)
            return this[VaultContent.FirstCards[_saved.AllAchievedAmount]];
        var chances = _balance.GetVaultCardProbabilities(_saved.CurrentEvolutionIndex).Where(chance => Cards.Any(card => card.Rarity == chance.Key)).ToArray();
        return Pick(chances.GetRandomWeight(chance => (int)(chance.Value * fine)).Key)!;
    }

    VaultBuff Add(VaultBuff card, RewardSource source)
    {
        if (card.IsForgeable)
            AddBlueprints(card, 1);
        else
            AddCopy(card);
        _quests.OnCardAdding(1);
        _quests.OnCardChanged(new(card.IsForgeable ? CardFactKind.VaultRecipe : CardFactKind.Vault, card.Key, card.Rarity));
        var standing = Standing.GetNext();
        (_saved.CurrentEvolutionIndex, _saved.LocalAchievedAmount) = (standing.Level, standing.Cards);
        _saved.AllAchievedAmount++;
        PrefsManager.SetRecord(PrefKeys.VaultPersistentState, _saved);
        _analytics.Send("card_got", ("card_name", card.Name + (card.IsForgeable ? "_recipe" : "")), ("source", source.Value), ("rarity", card.Rarity));
        return card;
    }

    void AddCopy(VaultBuff card)
    {
        var isFirst = !card.IsOwned;
        card.Add(1);
        if (isFirst)
            _quests.OnVaultCardAmountIncreased();
    }

    void Change(Action change)
    {
        PrefsManager.Together(() =>
        {
            change();
            Stats.Update(Working);
            PrefsManager.ForceSave();
        });
        _changed.OnNext(default);
    }
}
