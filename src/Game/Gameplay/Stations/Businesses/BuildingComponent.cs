using R3;

namespace Game;

/// <summary>Lets the player build and upgrade a business, and shows what came of it.</summary>
public sealed class BuildingComponent(WaystallBuilding business, BuildingView? view) : Component
{
    /// <summary>The number of open places from which on a business also has pennants and lamps.</summary>
    const int DecoratedWithPlace = 3;

    readonly Subject<BuildingComponent> _starReceived = new();
    readonly ReactiveProperty<bool> _bigUnlocked = new();
    MLevelStats _levelStats;
    MLevelUpgrades _upgrades;
    QuestEvents _questEvents;
    IBuildingWindows? _windows;
    LocalMoney _money;
    BuildingUI _ui;

    /// <summary>The look that the house has, or is about to get.</summary>
    BuildingLook _shown;

    public WaystallBuilding Business => business;
    public Building Building => business.Building;
    public StationId Station => business.Station;

    /// <summary>Whether the stars of the level are enough to build here.</summary>
    public ReactiveProperty<bool> BigUnlocked => _bigUnlocked;

    /// <summary>An upgrade has brought a star.</summary>
    public Observable<BuildingComponent> StarReceived => _starReceived;

    public BuildingUI UI => _ui;

    /// <summary>While set, the button shows this step or nothing: a lesson has its own order.</summary>
    public BuildingUIType? OnlyStep
    {
        get;
        set
        {
            field = value;
            ShowNextStep();
        }
    }

    public void Construct(MLevelStats levelStats, MLevelUpgrades upgrades, QuestEvents questEvents, IEnumerable<IBuildingWindows> windows,
        ICurrentLevel current) =>
        (_levelStats, _upgrades, _questEvents, _windows, _money) = (levelStats, upgrades, questEvents, windows.Only(), current.Level.Plan.Money);

    protected override void OnCreate()
    {
        _ui = BuildingUI.Make(new Kit(), business.Service.Icon);
        _ui.Clicked += OnClicked;
        Node.Add(_ui.Node);
        _shown = Look;
        view?.Look = Look;
        Own(Building.ReactiveCurrentLvl.Skip(1).AsUnitObservable().Merge(Building.Stat.Renovated.Skip(1).AsUnitObservable()).Subscribe(_ => ShowLook()));
        Own(Observable.Merge(_levelStats.Stats.Money.AsUnitObservable(), Building.ReactiveCurrentLvl.AsUnitObservable(), Building.ReactiveCanUpgrade.AsUnitObservable(),
            Building.ReactiveCanRenovate.AsUnitObservable(), _bigUnlocked.AsUnitObservable(),
            Building.Stat.EmployeeIndices.Changes.Any, _upgrades.UpgradesListUpdated).Subscribe(_ => ShowNextStep()));
    }

    /// <summary>Builds the business. It must be paid already.</summary>
    public void Unlock()
    {
        _questEvents.OnBuildingUnlocking(Station.Type);
        Upgrade();
    }

    /// <summary>Raises the business by a level. It must be paid already. What a star promises reaches the disk together with the star.</summary>
    public void Upgrade() => PrefsManager.Together(() =>
    {
        var (stars, places) = (Building.Stars, Building.OpenStations);
        Building.Stat.UpgradedLevelNumber.Value++;
        if (Building.OpenStations > places && places > 0)
            _questEvents.OnSubStationBuilt();
        if (Building.Stars > stars)
            _starReceived.OnNext(this);
        PrefsManager.ForceSave();
    });

    /// <summary>Makes the business as good as new. It must be paid already.</summary>
    public void Renovate() => PrefsManager.Together(() =>
    {
        Building.Stat.RenovationVisited.Value = true;
        Building.Stat.Renovated.Value = true;
        _questEvents.OnBuildingRenovated();
        PrefsManager.ForceSave();
    });

    /// <summary>Buys what the button shows, if the player can pay it.</summary>
    public void BuyNextStep()
    {
        if (_ui.Type == BuildingUIType.Hire)
            _upgrades.TryBuy(FirstWorker!);
        else if (Building.CanRenovate)
        {
            if (Building.TryPay())
                Renovate();
        }
        else if (Building.TryPay())
            if (Building.IsOpen)
                Upgrade();
            else
                Unlock();
    }

    /// <summary>What one sees of the business at its level.</summary>
    public BuildingLook Look =>
        !Building.IsOpen ? BuildingLook.Empty
        : Building.Stat.Renovated.Value ? BuildingLook.Renovated
        : Building.OpenStations >= DecoratedWithPlace ? BuildingLook.Decorated
        : BuildingLook.Built;

    /// <summary>The upgrade that brings the first worker, while there is nobody.</summary>
    public LevelUpgrade? FirstWorker => Building.Stat.EmployeeIndices.Count > 0 ? null : _upgrades.UncompletedUpgrades
        .Where(upgrade => upgrade.Info.Type == LevelUpgradeType.buy_station_employee && upgrade.Info.Station == Station).MinBy(upgrade => upgrade.Info.Value);

    void OnClicked()
    {
        if (_windows is null)
            BuyNextStep();
        else
            _windows.Toggle(this, _ui.Type);
    }

    void ShowLook()
    {
        if (view is null)
            return;
        if (_shown == Look)
            view.Emblem?.Shine();
        else if (Look == BuildingLook.Renovated)
            view.Rebuild(Look, Building.RenovationDuration);
        else
            view.Grow(Look);
        _shown = Look;
    }

    void ShowNextStep()
    {
        var money = _levelStats.Stats.Money.CurrentValue;
        if (OnlyStep == BuildingUIType.None)
            _ui.Hide();
        else if (!Building.IsOpen)
        {
            if (_bigUnlocked.Value)
                _ui.Show(BuildingUIType.Unlock, LotSigns.Price(business.Site, built: false), _money.Write(Building.NextUpgradeCost));
            else
                _ui.Hide();
        }
        else if (OnlyStep is null && FirstWorker is { } worker)
            _ui.Show(BuildingUIType.Hire, business.Site.At(0, -1, 3.4f), _money.Write(worker.Cost));
        else if (Building.CanRenovate)
            _ui.Show(BuildingUIType.Renovate, LotSigns.Price(business.Site, built: true), _money.Write(Building.RenovationCost));
        else if (Building.ReactiveCanUpgrade.CurrentValue && money >= Building.NextUpgradeCost)
            _ui.Show(BuildingUIType.Upgrade, LotSigns.Upgrade(business.Site));
        else
            _ui.Hide();
    }
}
