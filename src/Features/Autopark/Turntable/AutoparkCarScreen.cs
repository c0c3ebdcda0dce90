using System.Globalization;
using R3;

namespace Features;

/// <summary>One car on its turntable: what it brings, and the way to its next level and star. A car that the player lacks stands there in silver.</summary>
sealed partial class AutoparkCarScreen : ModeledWindow<AutoparkCar>
{
    AutoparkInventory _inventory;
    AutoparkChests _chests;
    AutoparkOnboarding _onboarding;
    BalanceProvider _parts;
    IShop? _shop;
    MAudio _audio;
    MAnalytics _analytics;
    AutoparkCar _car;
    bool _isInSilver, _isCalling;

    public override string WindowType => "AutoparkCarScreen";
    public override bool IsFullScreen => true;

    /// <summary>How many levels the large button buys. Stays as the player left it.</summary>
    public AutoparkUpgradeMode Mode { get; private set; }

    /// <summary>The car that is shown, or drives in.</summary>
    public AutoparkCar Car => _car;

    void Construct(
        AutoparkInventory inventory, AutoparkChests chests, AutoparkOnboarding onboarding, GameStats stats, IEnumerable<IShop> shops, MAudio audio, MAnalytics analytics) =>
        (_inventory, _chests, _onboarding, _parts, _shop, _audio, _analytics) =
            (inventory, chests, onboarding, stats.Get(RewardId.CurrencyAutoparkParts), shops.Only(), audio, analytics);

    bool CanBuy => _shop is { IsOpen: true } && _onboarding.AreOffersOpened && ShopPlus.PlaceOf(RewardId.CurrencyAutoparkParts) is not null;

    public void SetMode(AutoparkUpgradeMode mode)
    {
        Mode = mode;
        Refresh();
    }

    protected override void OnAwakeInner()
    {
        _back.Clicked += () => Page(-1);
        _forth.Clicked += () => Page(1);
        _modes.Picked += SetMode;
        _upgrade.Clicked += Upgrade;
        _addStar.Clicked += OpenStars;
        _toStars.Clicked += OpenStars;
        _toShop.Clicked += GoShopping;
        _viewport.Turned += () => _hint.Node.ActiveSelf = false;
        _viewport.Swapped += OnSwapped;
        _stars.Closed += () => ShowSheet(true);
        _stars.Landed += _viewport.Celebrate;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _hint.Node.ActiveSelf = true;
        WaveHand();
        _stars.Hide();
        Take(Model);
        _viewport.Show(_car.Config.Model, _car.Rarity.Look, _isInSilver);
        Refresh();
        PlayOpening();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_inventory.Changed.Subscribe(_ => Refresh()));
        WhileOpen(_parts.Balance.Skip(1).Subscribe(_ => Refresh()));
        WhileOpen(_onboarding.StepReached.Subscribe(_ => Refresh()));
    }

    protected override void OnClosed() => CallForStar(false);

    /// <summary>The name has another width beside the sheet than above it.</summary>
    protected override void OnRectSizeChanged() => Refresh();

    /// <summary>While the sheet of the stars is up, only that is closed.</summary>
    protected override void CloseClicked()
    {
        if (_stars.IsUp)
            _stars.Close();
        else
            base.CloseClicked();
    }

    internal void Upgrade()
    {
        var levels = _inventory.GetUpgradeLevels(_car, Mode);
        if (_inventory.GetUpgradeState(_car, levels) == AutoparkCarUpgradeState.NotEnoughCurrency)
        {
            _analytics.Send("autopark_interaction", ("action_type", "parts_deficit_shop"), ("car_id", _car.Id));
            GoShopping();
            return;
        }
        var before = _car.IncomeMultiplier;
        if (!_inventory.Upgrade(_car, levels))
            return;
        _viewport.Celebrate();
        _audio.Play(Effects.Horn);
        PlayUpgrade(string.Create(CultureInfo.InvariantCulture, $"+{_car.IncomeMultiplier - before:0.##}"));
    }

    /// <summary>Shows the next car, or the one before. Ignored while a car drives.</summary>
    internal void Page(int way)
    {
        var cars = _inventory.SortedCars;
        var next = cars[(cars.Index().First(other => other.Item == _car).Index + way + cars.Count) % cars.Count];
        if (next == _car || _stars.IsUp || !_viewport.DriveTo(next.Config.Model, next.Rarity.Look, !next.IsUnlocked, forward: way > 0))
            return;
        _audio.Play(Effects.Engine);
        // The sheet speaks of the old car until that has left, so its buttons are off.
        _sheetTaps.Interactable = false;
        PlayLeaving(_viewport.TimeToSwap);
        Take(next);
    }

    void Take(AutoparkCar car)
    {
        (_car, _isInSilver) = (car, !car.IsUnlocked);
        _analytics.Send("autopark_interaction", ("action_type", "car_popup_opened"), ("car_id", car.Id));
        _inventory.MarkSeen(car);
    }

    void OnSwapped()
    {
        _sheetTaps.Interactable = true;
        Refresh();
        PlayArriving();
    }

    void Refresh()
    {
        if (!IsOpened.CurrentValue || _viewport.IsLeaving)
            return;
        if (_isInSilver && _car.IsUnlocked)
        {
            _isInSilver = false;
            _viewport.Unveil();
            _inventory.MarkSeen(_car);
        }
        Show();
    }

    void OpenStars()
    {
        if (_inventory.GetStarState(_car) is AutoparkCarStarState.Locked or AutoparkCarStarState.MaxStars || _viewport.IsLeaving)
            return;
        ShowSheet(false);
        _stars.Open(_car);
    }

    void GoShopping()
    {
        if (CanBuy)
            _shop!.Show(ShopPlus.PlaceOf(RewardId.CurrencyAutoparkParts)!.Value);
    }
}
