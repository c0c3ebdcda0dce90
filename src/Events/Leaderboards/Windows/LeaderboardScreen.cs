using R3;

namespace Events;

/// <summary>The race of an event: the first three on their podium, and the road on which the player overtakes.</summary>
public sealed partial class LeaderboardScreen : ModeledWindow<ILeaderboard>
{
    Portraits _portraits;
    ClocksService _clocks;
    MUI _ui;
    Linker _level;
    IEnumerable<IPlayerPages> _pages;
    ChestInfoPresenter _chests;

    public override string WindowType => Model.Look.Windows.Race;
    public override QueuedEventType Queue { get; } = new(Urgency.Offer);
    public override bool IsFullScreen => true;
    public override float CoverDelay => .2f;
    public override bool Temporary => true;

    /// <summary>The drivers are shown, so that lessons can point at them.</summary>
    internal bool IsLoaded { get; private set; }

    internal bool HasDrivers => IsLoaded && _road.Node.ActiveSelf;

    internal Node Podium => _winners;
    internal Node OwnRow => _road.Me;
    internal Node Timer => _timer.Node;
    internal Node Rules => _info.Node;

    void Construct(Portraits portraits, ClocksService clocks, MUI ui, Linker level, IEnumerable<IPlayerPages> pages, ChestInfoPresenter chests) =>
        (_portraits, _clocks, _ui, _level, _pages, _chests) = (portraits, clocks, ui, level, pages, chests);

    protected override void OnAwakeInner()
    {
        _close.Clicked += CloseByFade;
        _info.Clicked += () => Model.ShowRules();
        _again.Clicked += () => Load().Detach();
    }

    internal override void GoBack() => _close.Click();

    protected override void OnOpened()
    {
        base.OnOpened();
        ShowRoad(Model.Look);
        ShowPass(Model.Pass);
        Load().Detach();
    }

    protected override void SubscribeEvents() => WhileOpen(_clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Subscribe(_ =>
    {
        if (Model.TimeLeft is { } left)
            _timer.Text = left.TotalSeconds.FormatTimeEV4Max3();
        else
            CloseAll();
    }));

    /// <summary>Once the run is over, this window says no more, nor does what the player has opened from it; the result has its own.</summary>
    void CloseAll()
    {
        foreach (var window in _ui.OpenedWindows.SkipWhile(window => window != this).TakeWhile(window => window == this || window.OpenSource == WindowOpenSource.Manual).Reverse().ToArray())
            window.CloseByFade();
    }

    async Task Load()
    {
        ShowWaiting();
        var standings = await Model.LoadAsync();
        if (IsGone)
            return;
        if (standings is null)
            ShowTrouble();
        else
            Show(standings);
        IsLoaded = true;
    }

    async Task ShowBadges(Driver driver)
    {
        if (_pages.Only() is not { } pages)
            return;
        var badges = await _ui.Ask(Model.LoadBadgesAsync(driver), answer => answer is null, _level.Token);
        if (badges is not null && !IsGone)
            pages.Show(new(driver.Name, driver.Profile, badges));
    }

    /// <summary>The player has left while the backend was asked.</summary>
    bool IsGone => !this.Exists() || IsLeft;

    void ShowPrize(LeaderboardPrize prize)
    {
        // Where several prizes come in the same kind of chest, its window tells only the first.
        if (prize.Chest != LootBoxType.none && prize == Model.Prizes.First(other => other.Chest == prize.Chest))
            _chests.ShowPopup(prize.Chest);
        else
            _ui.ShowModeledWindowByFade<RewardsPreviewPopup, RewardsScreenModel>(new("race_box", [.. prize.Rewards.AsCards().ByRarity()]), WindowOpenSource.Manual);
    }
}
