using R3;

namespace Game;

/// <summary>Raises a business level by level, and shows what that brings.</summary>
public sealed partial class UIBuildingUpgradeWindow : UIBuildingWindow
{
    /// <summary>The event log notes every so many levels.</summary>
    const int ReportedLevels = 10;

    ILevelBalanceConfig _balance;
    IIncomeValueCalculator _incomes;
    LevelStats _levelStats;
    MLevelUpgrades _upgrades;
    MAnalytics _analytics;
    AdBreaks _ads;
    MAudio _audio;
    MVibration _vibration;
    MPool _pool;
    MUI _ui;
    UIBuildingWindowProvider _windows;
    IEnumerable<IBuildingRow> _rows;
    IEnumerable<IStarGain> _starGains;
    LocalMoney _money;
    MIncome _levelIncome;
    float _shownBoost;
    bool _isOnHighway, _hasEarnedStar;

    public override string WindowType => "BuildingUpgradeWindow";

    /// <summary>Whether a banner still names what a new star has brought.</summary>
    public bool IsCelebrating => _profitBanner.Node.ActiveSelf || _placeBanner.Node.ActiveSelf;

    void Construct(LevelBalanceService balance, IIncomeValueCalculator incomes, MLevelStats levelStats, MLevelUpgrades upgrades,
        MAnalytics analytics, AdBreaks ads, MAudio audio, MVibration vibration, MPool pool, MUI ui, UIBuildingWindowProvider windows,
        IEnumerable<IBuildingRow> rows, IEnumerable<IStarGain> starGains, LevelPlan level, LevelKeys keys, MIncome levelIncome)
    {
        (_money, _isOnHighway, _levelIncome, _starGains) = (level.Money, keys.IsCore, levelIncome, starGains);
        (_balance, _incomes, _levelStats, _upgrades) = (balance.BalanceConfig, incomes, levelStats.Stats, upgrades);
        (_analytics, _ads, _audio, _vibration, _pool, _ui, _windows, _rows) = (analytics, ads, audio, vibration, pool, ui, windows, rows);
    }

    protected override void OnAwakeInner()
    {
        _buy.Bought += Upgrade;
        _limit.Clicked += () => _windows.Show<UIBuildingRenovateWindow>(Component);
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_levelStats.BuildingMaxLevel.Subscribe(_ => UpdateView()));
        WhileOpen(Building.ReactiveCurrentLvl.Skip(1).Subscribe(_ => UpdateView()));
        WhileOpen(_upgrades.UpgradesListUpdated.Subscribe(_ => UpdateView()));
    }

    /// <summary>Boosters begin and end while the window is open.</summary>
    protected override void OnLateUpdate()
    {
        if (_levelIncome.IncomeMultiplier != _shownBoost)
            UpdateView();
    }

    protected override void OnClosed()
    {
        if (_hasEarnedStar)
            _ads.After(AdMoment.StarEarned).Detach();
    }

    /// <summary>Upgrades the business. The price is already paid.</summary>
    void Upgrade()
    {
        var (stars, places, gain, progress) = (Building.Stars, Building.OpenStations, _gain.Text, _bar.Value);
        Component.Upgrade();
        if (Building.CurrentLvl % ReportedLevels == 0 || Building.IsMaxLevelAtAllReached || Building.CanRenovate)
            _analytics.OnStationUpgraded(Building.CurrentLvl, Component.Station.Type, Building.CanRenovate);

        var isStar = Building.Stars > stars;
        _hasEarnedStar |= isStar;
        if (isStar)
            _audio.Play(Effects.Star);
        else
            // The sound rises with the progress towards the star.
            _audio.Play(Effects.Upgrade, (int)(progress * 7));
        Celebrate(progress, isStar);
        ShowGain(gain);
        if (isStar)
            AnnounceStar(opensPlace: Building.OpenStations > places);
    }

    void AnnounceStar(bool opensPlace)
    {
        _vibration.PlayVibro(VibroEvent.NewStarLevel, force: true);
        // A business that needs renovating only earns what the star promises after the renovation.
        if (!Building.CanRenovate && _incomes.GetAutoMultiplierForLevel(Building.StationIndex, Building.CurrentLvl) is > 1 and var multiplier)
            _profitBanner.Show(0, "Profit x{0}", multiplier.AmountText());
        if (opensPlace)
            _placeBanner.Show(.07f, "new_place_to_serve");
    }

    void UpdateView()
    {
        _shownBoost = _levelIncome.IncomeMultiplier;
        var level = Building.CurrentLvl;
        var income = Component.Business.Income;
        _level.Text = $"{level}";
        _income.Text = _money.Write(income);
        _duration.Text = "time_seconds".Localized(Building.ProcessingDuration.AmountText(1));
        ShowStars(Building.Stars, _balance.StarsConfig.GetCurrentStars(_levelStats.BuildingMaxLevel.CurrentValue) - 1);

        var canUpgrade = Building.ReactiveCanUpgrade.CurrentValue;
        _buy.Node.ActiveSelf = _hint.Node.ActiveSelf = canUpgrade;
        _limit.Node.ActiveSelf = !canUpgrade;
        _goal.ActiveSelf = !Building.IsMaxLevelAtAllReached;
        if (canUpgrade)
        {
            _buy.Cost = Building.NextUpgradeCost;
            _gain.Text = "+" + _money.Write(income / Building.CurrentIncome * Building.GetIncome(level + 1) - income);
        }
        else
        {
            _buy.Stop();
            _gain.Text = "";
            ShowLimit();
        }
        if (!Building.IsMaxLevelAtAllReached)
            ShowNextStar(level);
    }

    /// <summary>On the highway, the bar of the star that a business has reached stays full while the business can't grow.</summary>
    void ShowNextStar(int level)
    {
        var isFull = _isOnHighway && !Building.ReactiveCanUpgrade.CurrentValue;
        var (from, to) = isFull ? (0, level) : (_balance.StarsConfig.GetPreviousStarLevel(level), _balance.StarsConfig.GetNextStarLevel(level));
        (_bar.Value, _bar.Text) = ((float)(level - from) / (to - from), $"{level} / {to}");
        ShowGains(_incomes.GetAutoMultiplierForLevel(Building.StationIndex, to), _balance.IsNewStationNext(level));
        _gains.Node.ActiveSelf = !isFull;
    }

    /// <summary>Shows why the business can't be upgraded now.</summary>
    void ShowLimit()
    {
        _limit.Interactable = Building.CanRenovate;
        if (Building.CanRenovate)
            _limit.Text = "renovate_first";
        else if (Building.IsMaxLevelAtAllReached)
            _limit.Text = "max_level";
        else
            _limit.Text = "opens_at_star_level".Localized(_balance.GetNextStarLevelWithNewMaxLevel(Building.CurrentLvl));
    }
}
