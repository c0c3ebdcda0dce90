using R3;

namespace Game;

/// <summary>The crew's page: whom the player has, whom he can find, and who lives further down the highway.</summary>
public sealed partial class ManagersScreen : Window
{
    /// <summary>A tab for each, after that for all.</summary>
    static readonly ManagerStationType[] Trades =
        [ManagerStationType.Refuel, ManagerStationType.VehicalService, ManagerStationType.Hospitality, ManagerStationType.GrayBusiness,
            ManagerStationType.Entertainment];

    MManagers _managers;
    ManagerUpgrades _upgrades;
    ManagersScreenPresenter _presenter;
    MLevelStats _levelStats;
    IAutomatisationDependentHelper _automation;
    ICrewShelf? _shelf;
    ManagerUpgradeVisit _visit;
    ManagerCard? _chosen;

    public override QueuedEventType Queue { get; } = new(Urgency.Page);
    public override bool IsFullScreen => true;

    public IEnumerable<ManagerUIFoundCard> FoundCards => _found.Cards;
    public ManagerUIFoundCard AlexCard => FoundCards.Single(card => card.Config.ID == ManagersConfig.AlexCardID);

    MManagersInventory Inventory => _managers.Inventory;
    bool IsEvent => Inventory is MLevelEventManagersInventory;

    void Construct(MManagers managers, ManagerUpgrades upgrades, ManagersScreenPresenter presenter, MLevelStats levelStats,
        IAutomatisationDependentHelper automation, IEnumerable<ICrewShelf> shelves, ManagerUpgradeVisit visit) =>
        (_managers, _upgrades, _presenter, _levelStats, _automation, _shelf, _visit) = (managers, upgrades, presenter, levelStats, automation, shelves.Only(), visit);

    public void FocusOnAlex()
    {
        Runtime.Current.Ui.LayOut(Rect);
        _list.Show(AlexCard.Rect, Kit.Gap);
    }

    protected override void OnAwakeInner() => _tabs.Picked += ShowTab;

    protected override void OnOpened()
    {
        base.OnOpened();
        _chosen = null;
        ShowTab(0);
    }

    protected override void SubscribeEvents()
    {
        // New cards come from the chests on the shelf. Cards that only change aren't sorted again, so that they stay under the player's finger.
        WhileOpen(Inventory.NewCardAdded.Subscribe(_ => GenerateCards()));
        WhileOpen(Inventory.CollectionUpdated.Merge(_upgrades.Currency.CurrencyReactiveProperty.AsUnitObservable()).Subscribe(_ => ShowCounts()));
    }

    protected override void OnClosed() => _visit.End();

    void ShowTab(int tab)
    {
        _tabs.Open = tab;
        GenerateCards();
        _list.Stop();
        _list.Position = new(0, 1);
    }

    void GenerateCards()
    {
        _found.Show(Sorted(Inventory.Cards.Where(card => IsOnTab(card.Config, _tabs.Open))), (view, card) =>
        {
            view.Initialize(card);
            view.IsInUse = _managers.GetStationOf(card) is not null;
        });
        Choose(_chosen ?? FoundCards.FirstOrDefault()?.ManagerCard);
        _notFound.Show(OnTab(Inventory.GetUnlockedNotFoundCards()).OrderByDescending(config => config.Rarity), (view, config) =>
        {
            view.Initialize(config);
            view.IsDimmed = true;
        });
        _locked.Show(OnTab(IsEvent ? [] : Inventory.GetLockedNotFoundCards()).OrderBy(config => config.UnlockLevel), (view, config) => view.Initialize(config));

        IEnumerable<ManagerCardConfig> OnTab(IEnumerable<ManagerCardConfig> configs) => configs.Where(config => IsOnTab(config, _tabs.Open));
    }

    void ShowCounts()
    {
        var built = _levelStats.Stats.Stations.Where(station => station.Value.UpgradedLevelNumber.Value > 0).ToArray();
        _automated.Text = $"{built.Count(station => station.Value.AutoCollect.Value || _automation.IsAutomatisatedByManager(station.Key))}/{built.Length}";
        _automatic.Node.ActiveSelf = _automated.Node.ActiveSelf = built is not [];
        _count.Text = $"{Inventory.Cards.Count}/{Inventory.AllCards.Count}";
        for (var tab = 1; tab <= Trades.Length; tab++)
            _tabs.ShowUpgrade(tab, Inventory.Cards.Any(card => card.Config.HasStationType(Trades[tab - 1]) && _upgrades.CanUpgrade(card)));
    }

    /// <summary>First those who have the cards for their next level. The few of an event keep their places.</summary>
    IEnumerable<ManagerCard> Sorted(IEnumerable<ManagerCard> cards) => IsEvent
        ? cards.OrderByDescending(card => card.Config.Rarity).ThenBy(card => card.Config.FirstStationType)
        : cards.OrderByDescending(card => (!card.IsMaxLevel && _upgrades.CostOf(card).Duplicates.IsEnough, card.Config.Rarity, card.Level, card.Duplicates));

    static bool IsOnTab(ManagerCardConfig config, int tab) => tab == 0 || config.CanBeSelected(Trades[tab - 1]);

    void OnFoundClicked(ManagerUIFoundCard view) => Show(view.ManagerCard);

    /// <summary>Shows the manager behind the bench, or in a window of his own. Lessons always lead through that window.</summary>
    public void Show(ManagerCard card)
    {
        Choose(card);
        if (!Lying.Folds || Runtime.Current.Ui.Admits is not null)
            _presenter.ShowCardOfPage(card);
        else
            _visit.Begin(card);
    }

    void Choose(ManagerCard? card)
    {
        _chosen = card;
        foreach (var view in FoundCards)
            view.IsChosen = _room is not null && Lying.IsNow && view.ManagerCard == card;
        if (card is not null)
            _room?.Show(card);
    }

    void OnNotFoundClicked(ManagerUINotFoundCard view) => _presenter.ShowPreview(view.Config,
        view.Config.Source == ManagerSource.Shop && _shelf is not null ? new("manager_to_chests", PointAtShelf) : null);
}
