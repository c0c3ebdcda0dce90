using R3;

namespace Features;

/// <summary>The collection as a toy car park: found cars first, the rarest on top, and below them those that are still missing.</summary>
sealed partial class AutoparkInventoryScreen : Window
{
    AutoparkInventory _inventory;
    AutoparkOnboarding _onboarding;
    GameStats _stats;
    MAnalytics _analytics;
    MUI _ui;
    AutoparkCar? _chosen;
    bool _isInSilver;

    public override string WindowType => "AutoparkInventoryScreen";
    public override bool IsFullScreen => true;

    void Construct(AutoparkInventory inventory, AutoparkOnboarding onboarding, GameStats stats, MAnalytics analytics, MUI ui) =>
        (_inventory, _onboarding, _stats, _analytics, _ui) = (inventory, onboarding, stats, analytics, ui);

    /// <summary>The button that the player taps to see a car.</summary>
    public Button Find(AutoparkCar car) => _park.Bays.First(bay => bay.Car == car).Button;

    protected override void OnAwakeInner()
    {
        _info.Clicked += () => _ui.ShowWindowByFade<AutoparkInfoPopup>(WindowOpenSource.Manual);
        _park.Picked += Pick;
        _upgrade.Clicked += () => ShowCar(_chosen!);
        foreach (var offer in _offers)
            offer.Rewarded += ShowRewarded;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _analytics.Send("autopark_interaction", ("action_type", "window_opened"), ("car_id", ""));
        _foot.ActiveSelf = _onboarding.AreOffersOpened;
        Refresh();
        _chosen = null;
        ShowFirst();
        PlayOpening();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_inventory.Changed.Subscribe(_ => Refresh()));
        WhileOpen(_stats.Get(RewardId.CurrencyAutoparkParts).Balance.Skip(1).Subscribe(_ => Refresh()));
        Runtime.Current.Screen.SizeChanged += ShowFirst;
        WhileOpen(Disposable.Create(() => Runtime.Current.Screen.SizeChanged -= ShowFirst));
    }

    /// <summary>Once the player leaves, no car counts as new.</summary>
    protected override void OnClosed() => _inventory.MarkSeen(_inventory.Cars);

    /// <summary>In a wide window, a tapped car first comes onto the turntable. Lessons lead straight to the car's own page.</summary>
    void Pick(AutoparkCar car)
    {
        if (Lying.IsNow && car != _chosen && Runtime.Current.Ui.Admits is null)
            Choose(car);
        else
            ShowCar(car);
    }

    /// <summary>The turntable of a wide window is never empty.</summary>
    void ShowFirst()
    {
        if (Lying.IsNow && _chosen is null)
            Choose(_inventory.SortedCars[0]);
    }

    void Choose(AutoparkCar car)
    {
        (_chosen, _isInSilver) = (car, !car.IsUnlocked);
        ShowTurntable(car);
    }

    void ShowCar(AutoparkCar car) => _ui.ShowModeledWindowByFade<AutoparkCarScreen, AutoparkCar>(car, WindowOpenSource.Manual);

    void Refresh()
    {
        _park.Park(_inventory.SortedCars, _inventory);
        _count.Text = $"{_inventory.Cars.Count(car => car.IsUnlocked)}/{_inventory.Cars.Count}";
        // The player may find her while her own page lies over this one.
        if (_isInSilver && _chosen is { IsUnlocked: true } found)
            Choose(found);
    }

    void ShowRewarded(IReadOnlyList<AutoparkCar> cars)
    {
        if (Lying.IsNow && cars is [var won, ..])
            Choose(won);
        foreach (var bay in _park.Bays.Where(bay => cars.Contains(bay.Car)))
            bay.Flash();
    }
}
