using R3;

namespace Game;

/// <summary>Sells the upgrades of the level.</summary>
public sealed partial class LevelUpgradeScreen : Window
{
    /// <summary>The number of upgrades in the list. Nobody reads on beyond that.</summary>
    const int MaxLoadedRecordCount = 30;

    readonly List<LevelUpgradeRecord> _records = [];
    MLevelUpgrades _upgrades;
    LevelStats _levelStats;
    BalanceProvider _gems;
    MAudio _audio;
    MVibration _vibration;
    AdBreaks _ads;
    GemOfferLocker _locker;
    TipController _tips;
    IUpgradesCompanion? _companion;
    LocalMoney _money;
    Portraits _portraits;
    Land _land;
    bool _hasBought;

    public override string WindowType => "LevelUpgradesWindow";
    public override QueuedEventType Queue { get; } = new(Urgency.Page);
    public override bool IsFullScreen => true;

    void Construct(MLevelUpgrades upgrades, MLevelStats levelStats, GameStats stats, MAudio audio, MVibration vibration, AdBreaks ads,
        IEnumerable<IUpgradesCompanion> companions, LevelPlan level, Portraits portraits, GemOfferLocker locker, TipController tips) =>
        (_upgrades, _levelStats, _gems, _audio, _vibration, _ads, _companion, _money, _land, _portraits, _locker, _tips) =
        (upgrades, levelStats.Stats, stats.Get(RewardId.CurrencyGem), audio, vibration, ads, companions.Only(), level.Money, level.Land, portraits, locker, tips);

    /// <summary>What the player comes for. The page opens with the first of these in sight, which may be far down.</summary>
    internal Predicate<LevelUpgradeInfo>? Wanted { get; set; }

    /// <summary>The button that buys an upgrade; null while the upgrade isn't in the list.</summary>
    public Button? ButtonOf(LevelUpgrade upgrade) => _records.Find(record => record.Upgrade == upgrade)?.Shelf.Button;

    protected override void OnOpened()
    {
        base.OnOpened();
        _hasBought = false;
        Refill();
        _list.Position = new(0, 1);
        if (_records.Find(record => IsWanted(record.Upgrade)) is { } wanted)
        {
            Runtime.Current.Ui.LayOut();
            _list.Center(wanted.Shelf.Node.Rect);
        }
        Wanted = null;
    }

    protected override void SubscribeEvents() =>
        WhileOpen(Observable.Merge(_levelStats.Money.AsUnitObservable(), _gems.Balance.AsUnitObservable()).Subscribe(_ => ShowWhatIsAffordable()));

    protected override void OnClosed()
    {
        _list.Content.Node.DestroyChildren();
        _records.Clear();
        if (_hasBought)
            _ads.After(AdMoment.UpgradesBought).Detach();
    }

    void Buy(LevelUpgradeRecord record)
    {
        if (!_upgrades.TryBuy(record.Upgrade))
            return;
        _hasBought = true;
        _audio.Play(Effects.Purchase);
        _vibration.PlayVibro(VibroEvent.LevelUpgradePurchase, force: true);
        _records.Remove(record);
        _companion?.OnBought(record.Shelf.Button);
        TakeAway(record.Shelf);
        Refill();
    }

    /// <summary>Updates the list after a purchase: the next upgrades move up, and some may have to wait for something now.</summary>
    void Refill()
    {
        foreach (var record in _records.Where(record => _upgrades.WhyNot(record.Upgrade) == "").ToArray())
        {
            _records.Remove(record);
            record.Shelf.Node.Destroy();
        }
        foreach (var record in _records)
            Describe(record);
        // What the player comes for is there, even if it would lie beyond the end of the list.
        foreach (var upgrade in Ordered().Take(MaxLoadedRecordCount).Union(Ordered().Where(IsWanted).Take(1)))
            if (!_records.Exists(record => record.Upgrade == upgrade))
                _records.Add(Add(upgrade));
        // What has to wait makes room for what can be bought.
        foreach (var upgrade in Ordered().Where(upgrade => !IsForSale(upgrade)))
            _records.Find(record => record.Upgrade == upgrade)?.Shelf.Node.MoveToFront();
        (_nothingLeft.Node.ActiveSelf, _list.Node.ActiveSelf) = (_records.Count == 0, _records.Count > 0);
        ShowWhatIsAffordable();
    }

    /// <summary>Upgrades that can be bought come first, the cheapest on top. One for gems stays behind the one that it follows in the balance.</summary>
    IEnumerable<LevelUpgrade> Ordered() => _upgrades.UncompletedUpgrades.Where(upgrade => _upgrades.WhyNot(upgrade) != "").OrderByDescending(IsForSale);

    bool IsWanted(LevelUpgrade upgrade) => Wanted?.Invoke(upgrade.Info) == true;

    bool IsForSale(LevelUpgrade upgrade) => _upgrades.WhyNot(upgrade) is null;

    string WhyNot(LevelUpgrade upgrade) =>
        _upgrades.WhyNot(upgrade) is { } reason ? reason
        : !upgrade.Info.CostsGems ? _levelStats.Shortfall(upgrade.Cost, _money)
        // Given as a text instead of its key, the reason is only shown, and doesn't lead to the shop.
        : _locker.IsGemOfferLocked ? TipController.MissingGems.Localized() : TipController.MissingGems;

    void ShowWhatIsAffordable()
    {
        foreach (var record in _records)
            record.Shelf.IsLit = record.Shelf.Button.Interactable = _upgrades.CanBuy(record.Upgrade);
    }
}

sealed record LevelUpgradeRecord(LevelUpgrade Upgrade, Shelf Shelf);
