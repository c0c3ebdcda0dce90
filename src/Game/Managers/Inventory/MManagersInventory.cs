using R3;

namespace Game;

/// <summary>The player's managers. Every change is saved at once.</summary>
public partial class MManagersInventory
{
    readonly string _saveKey;
    readonly ManagersInventoryArgs _args;
    readonly List<ManagerCard> _cards = [];
    readonly Subject<Unit> _collectionUpdated = new();
    readonly Subject<string> _newCardAdded = new();

    /// <summary>Those who work along the highway.</summary>
    public MManagersInventory(ManagersInventoryArgs args) : this(ManagersConfig.CoreCards, PrefKeys.ManagersSave, args) { }

    protected MManagersInventory(IReadOnlyList<ManagerCardConfig> allCards, string saveKey, ManagersInventoryArgs args) =>
        (AllCards, _saveKey, _args) = (allCards, saveKey, args);

    /// <summary>Those whom the player has, in the order in which he found them.</summary>
    public IReadOnlyList<ManagerCard> Cards => _cards;

    /// <summary>All who can work on this level.</summary>
    public IReadOnlyList<ManagerCardConfig> AllCards { get; }

    /// <summary>Fires after a card has come or changed.</summary>
    public Observable<Unit> CollectionUpdated => _collectionUpdated;

    /// <summary>With the id of a manager who is found for the first time.</summary>
    public Observable<string> NewCardAdded => _newCardAdded;

    public virtual void Load() => _cards.AddRange(ManagersInventorySaveLoader.LoadCards(_saveKey, AllCards));

    /// <summary>The first copy is the manager himself, the others are his duplicates.</summary>
    public virtual ManagerCard AddCard(ManagerCardConfig config, int amount, RewardSource source)
    {
        var found = _cards.Find(card => card.Config == config);
        var card = found ?? new(config, amount - 1);
        if (found is null)
            _cards.Add(card);
        else
            card.AddDuplicates(amount);
        Save();

        if (found is null)
        {
            _newCardAdded.OnNext(config.ID);
            _args.QuestEvents.OnNewManagerSummoned();
        }
        _args.QuestEvents.OnManagerSummoned(amount);
        Tell(config, level: 0);
        _collectionUpdated.OnNext(Unit.Default);
        _args.Analytics.OnManagerGot(config.ID, amount, card.Duplicates, source.Value);
        return card;
    }

    /// <summary>Takes the duplicates. Whoever offers the level has seen that there are enough, and takes the bourbon.</summary>
    public void LevelUpManager(ManagerCard card) => LevelUp(card, _args.Curve.GetCardsToManagerUpgrade(card));

    public void LevelUpManagerForFree(ManagerCard card) => LevelUp(card, 0);

    /// <summary>A present: he keeps his duplicates, and it counts for no quest.</summary>
    public void RaiseForFree(ManagerCard card, int level)
    {
        card.SetLevel(Math.Max(card.Level, level), card.Duplicates);
        SaveAndTell();
    }

    /// <summary>For tools: his duplicates are gone afterwards.</summary>
    public void SetManagerLevelDebug(ManagerCard card, int level)
    {
        card.SetLevel(Math.Clamp(level, 0, MManagers.MaxLevel - 1), 0);
        SaveAndTell();
    }

    /// <summary>Replaces all of the player's cards with these, unless there are none.</summary>
    public void ApplyCompensationUpdate(IReadOnlyList<ManagerCard> cards)
    {
        if (cards.Count == 0)
            return;
        ManagerCard[] replacements = [.. cards];
        _cards.Clear();
        _cards.AddRange(replacements);
        SaveAndTell();
    }

    /// <summary>By how much managers multiply the income of a station.</summary>
    public float GetTotalMultiplier(StationId station) =>
        Math.Max(1, GetTotalMultiplierInner(station)) * _args.LevelStats.Stats.GetStat(station).ManagerProfitMultiplier.Value;

    /// <summary>By how much managers speed up all stations.</summary>
    public virtual float GetManagerSpeedMultiplier() => 1;

    /// <summary>Managers of one station add up: 3 and 5 make 8.</summary>
    protected virtual float GetTotalMultiplierInner(StationId station) =>
        _args.LevelStats.Stats.GetStat(station).AssignedManagers.Sum(id => _args.Curve.GetManagerProfitMultiplier(GetActiveCardByID(id)));

    void LevelUp(ManagerCard card, int duplicates) => PrefsManager.Together(() =>
    {
        card.SetLevel(card.Level + 1, card.Duplicates - duplicates);
        _args.QuestEvents.OnManagerUpgraded();
        Tell(card.Config, card.Level);
        SaveAndTell();
        PrefsManager.ForceSave();
    });

    /// <summary>Tells quests of a manager's new level. Managers of a single event don't count for them.</summary>
    void Tell(ManagerCardConfig manager, int level)
    {
        if (manager.ManagerContext == ManagerContext.Everywhere)
            _args.QuestEvents.OnCardChanged(new(CardFactKind.Manager, manager.ID, (VaultBuffRarity)manager.Rarity, level));
    }

    void SaveAndTell()
    {
        Save();
        _collectionUpdated.OnNext(Unit.Default);
    }

    void Save() => ManagersInventorySaveLoader.SaveCards(_saveKey, _cards);
}

/// <summary>What every inventory works with.</summary>
public sealed record ManagersInventoryArgs(IManagerLevelCurve Curve, MLevelStats LevelStats, GameStats GameStats, QuestEvents QuestEvents, MAnalytics Analytics);
