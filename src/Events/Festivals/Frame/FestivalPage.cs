using R3;

namespace Events;

/// <summary>
/// The page of a festival: its stage, and the ladder below or beside it. While the player holds the button, coins are turned into steps. Whoever
/// opened the page hears which reward the player takes.
/// </summary>
public abstract partial class FestivalPage : GamePage
{
    readonly Subject<int> _taken = new();
    IFestival _festival;
    MUI _ui;
    RewardAnimator _flights;
    ClocksService _clocks;
    MAudio _audio;
    int _reached;
    bool _isResting;

    public override string WindowType => $"{Plan.Event.Type}Screen";

    void Construct(MUI ui, RewardAnimator flights, ClocksService clocks, MAudio audio) => (_ui, _flights, _clocks, _audio) = (ui, flights, clocks, audio);

    /// <summary>The step whose reward the player wants, counted from 0.</summary>
    public Observable<int> Taken => _taken;

    /// <summary>For lessons: what turns coins into steps, what takes the next reward, and the way to the exchange.</summary>
    public KitButton FeedButton => _feed;
    public Node? ReadyButton => _rows.Find(row => row.Button is not null)?.Button!.Node;
    public BottomTab ShopTab => _shop;

    /// <summary>Fills the page with the festival as it is now.</summary>
    internal void Lay(IFestival festival)
    {
        _festival = festival;
        _place.DestroyChildren();
        _place.Holding(_stage = Make("stage", festival.Plan.Look.Stage()).Fill());
        _stage.Show(_reached = festival.Track.Reached);
        _frame.Arrange();
        _progress = null;
        Open(StepPages.Current(festival));
        WhileOpen(festival.Track.Changed.Subscribe(_ => Refresh()));
        WhileOpen(festival.Coins.Balance.AsUnitObservable().Merge(_clocks.Seconds.Where(_ => _isResting || festival.Rest > TimeSpan.Zero).AsUnitObservable()).Subscribe(_ => ShowPurse()));
        WhileOpen(festival.Exchange.Changed.Merge(_clocks.Seconds.AsUnitObservable())
            .Subscribe(_ => _shop.Badge.Text = festival.Exchange.HasNews || festival.Exchange.UntilNextGift <= TimeSpan.Zero ? "!" : ""));
    }

    /// <param name="reward">Which of the step's rewards, counted from 0.</param>
    internal Node? PlaceOf(int step, int reward) => _rows.Find(row => row.Step == step)?.Plates.ElementAtOrDefault(reward);

    /// <summary>The short show before a reward leaves its plate.</summary>
    internal async Task ServeAsync(CancellationToken token)
    {
        _stage?.Feed();
        await Wait.UnscaledSeconds(.25, token);
    }

    protected override void OnAwakeInner()
    {
        _feed.Refusing(() => _isResting ? "festival_rest".Localized(_festival.Rest.FormatTimeEV4Max2()) : $"{Plan.Look.Name}_rule_stars").Node.Add(new Holding(_feed, Feed));
        _feed.Node.Add(new BalanceTarget(Plan.Coin, _feed.Rect));
        _star.Explaining(() => "exchange_missing".Localized(_festival.Track.Next - _festival.Track.Score));
        _tabs.Picked += Open;
        _shop.Clicked += () => _ui.GetWindow<ExchangeWindow>().Open(_festival.Exchange);
        _rules.Clicked += () => Plan.Explain(_ui);
    }

    protected override void OnClosed()
    {
        _place.DestroyChildren();
        _stage = null;
    }

    void Feed(int coins)
    {
        coins = _festival.Feed(coins);
        if (coins == 0)
            return;
        _audio.Play(Effects.Tap);
        _flights.Fly(RewardLooks.Of(_festival.Plan.Coin).Icon, Math.Min(coins, 3), _sending, _star.Rect, FlyAnimationParams.Of(RewardAnimationSpeed.Quest), () => _stage?.Feed()).Detach();
    }

    void ShowPurse()
    {
        var coins = _festival.Coins.CurrentAmount;
        _isResting = _festival.Rest > TimeSpan.Zero;
        (_coins.Text, _feed.Interactable) = ($"{coins}", coins > 0 && !_isResting);
        ShowNext(_festival.Track);
    }

    void Open(int page)
    {
        _tabs.Open = page;
        ShowSteps();
        ShowCurrent().Detach();
    }

    /// <summary>Scrolls to the first step whose reward wasn't taken.</summary>
    async Task ShowCurrent()
    {
        // The list knows its new height only after its first frame.
        await Wait.NextFrame(OpenToken);
        await Wait.NextFrame(OpenToken);
        if (_rows.OrderBy(row => row.Step).FirstOrDefault(row => row.State != TrackPlaceState.Taken) is { } row)
            _list.Center(row.Rect);
    }

    void Refresh()
    {
        var reached = _festival.Track.Reached;
        var isNew = reached > _reached;
        if (isNew)
        {
            _audio.PlaySound(_stage?.Grow(reached) == true ? AudioEvent.IceCreamNewLevel : AudioEvent.BoardGameCheckpointComplete);
            _sparks.Emit(40);
            if (_tabs.Open != StepPages.Current(_festival))
                _tabs.Open = StepPages.Current(_festival);
        }
        _reached = reached;
        var before = _rows[0].Step;
        ShowSteps();
        // When all of the last page is taken, it goes on with the next steps.
        if (isNew || _rows[0].Step != before)
            ShowCurrent().Detach();
    }
}
