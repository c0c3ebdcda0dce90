namespace Game;

/// <summary>Gives the player a reward for watching a commercial or for a ticket. Players who needn't watch commercials get it for nothing.</summary>
public sealed class UIRewardedButton(KitButton button, Amount offer) : Component
{
    MAds _ads;
    AdTerms _terms;
    MAnalytics _analytics;
    TipController _tips;
    BalanceProvider _tickets;
    FairClock _time;
    RewardedPlacement? _placement;
    string? _text;
    bool _isFree, _isTaken;

    /// <summary>By the time of day: other clocks may stand still while the machine sleeps.</summary>
    DateTime? _cooldownEnd;

    int _secondsShown;

    /// <summary>The player has earned what the button offers.</summary>
    public event Action? Earned;

    /// <summary>The player closed the commercial early, or none could be shown.</summary>
    public event Action? Failed;
    public event Action<UIRewardedButton>? StatusChanged;

    public KitButton Button => button;
    public RewardedButtonState State { get; private set; }

    /// <summary>Whether the next click asks for neither a commercial nor a ticket.</summary>
    public bool IsFree => _isFree || !IgnoresFreePlacements && _placement is { } placement && _ads.IsFree(placement);

    /// <summary>Whether the button asks for a commercial even from players who have paid not to see any.</summary>
    public bool IgnoresFreePlacements { get; set; }

    /// <summary>Asked at each click. When it says no, nothing happens.</summary>
    public Func<bool>? AdditionalCheck { get; set; }

    void Construct(MAds ads, AdTerms terms, MAnalytics analytics, TipController tips, GameStats stats, FairClock time) =>
        (_ads, _terms, _analytics, _tips, _tickets, _time) = (ads, terms, analytics, tips, stats.Get(RewardId.CurrencyAdTicket), time);

    /// <param name="text">What the player gets: a key, or the text itself. Without it, the button names its price.</param>
    /// <param name="isFree">Whether the next click is free. Later ones aren't.</param>
    public void Initialize(RewardedPlacement placement, string? text = null, bool isFree = false)
    {
        (_placement, _text, _isFree) = (placement, text, isFree);
        Unlock();
    }

    /// <summary>The next click costs nothing.</summary>
    public void SetFree()
    {
        _isFree = true;
        Refresh();
    }

    /// <summary>Offers the reward once more. Only the owner of the button decides about that.</summary>
    public void Unlock()
    {
        _isTaken = false;
        Refresh();
    }

    /// <summary>Shows a countdown, during which the button can't be clicked. 0 ends it.</summary>
    public void SetCooldown(double seconds)
    {
        _cooldownEnd = seconds > 0 ? _time.Now.AddSeconds(seconds) : null;
        Refresh();
    }

    /// <summary>Notes in analytics that the player was offered this.</summary>
    public void PingAdViewInteraction()
    {
        if (!IsFree && _placement is { } placement)
            _analytics.OnAdViewInteraction(placement);
    }

    protected override void OnCreate() => button.Refusing(() => State == RewardedButtonState.Waiting ? "ad_not_ready" : "").Clicked += () => Take().Detach();

    protected override void OnUpdate()
    {
        if (_placement is null)
            return;
        if (_cooldownEnd <= _time.Now)
            _cooldownEnd = null;
        if (State != FindState() || _secondsShown != SecondsLeft)
            Refresh();
    }

    int SecondsLeft => _cooldownEnd is { } end ? (int)Math.Ceiling((end - _time.Now).TotalSeconds) : 0;

    RewardedButtonState FindState() => IsFree ? RewardedButtonState.Free : _terms.Price;

    void Refresh()
    {
        var state = FindState();
        button.Look = state switch
        {
            RewardedButtonState.Free => Look.Green,
            RewardedButtonState.Ticket => Look.Orange,
            _ => Look.Blue,
        };
        button.Interactable = !_isTaken && _cooldownEnd is null && state != RewardedButtonState.Waiting;
        offer.Picture.Node.ActiveSelf = state != RewardedButtonState.Free || _cooldownEnd is not null;
        offer.Icon = _cooldownEnd is not null || state == RewardedButtonState.Waiting ? Icon.Hourglass
            : state == RewardedButtonState.Ticket ? Icon.Ticket : Icon.Video;
        _secondsShown = SecondsLeft;
        button.Text = _secondsShown == 0 ? _text ?? (state == RewardedButtonState.Ticket ? "1" : "free")
            : _secondsShown < 3600 ? ((double)_secondsShown).FormatTimeMMSS() : ((double)_secondsShown).FormatTimeHHMMSS();
        if (state == State)
            return;
        State = state;
        StatusChanged?.Invoke(this);
    }

    async Task Take()
    {
        if (_placement is not { } placement || !(AdditionalCheck?.Invoke() ?? true))
            return;
        // Players who needn't watch commercials keep their tickets.
        if (IsFree)
        {
            (_isFree, _isTaken) = (false, true);
            _ads.NotifyRewardedSkipped(placement);
            Give();
        }
        else if (_tickets.HasBalance)
        {
            _isTaken = true;
            _analytics.OnTicketSpent(placement);
            _ads.NotifyRewardedSkipped(placement);
            _tickets.TryPay(1, null, Give);
        }
        else
        {
            _isTaken = true;
            Refresh();
            _isTaken = await _ads.ShowRewardedAd(placement);
            if (!_isTaken && IsRunning)
                _tips.ShowTip("ad_not_watched", button.Rect);
            if (_isTaken)
                Give();
            else
                Failed?.Invoke();
        }
        if (this.Exists())
            Refresh();
    }

    /// <summary>Everything that the listeners give the player is saved together.</summary>
    void Give()
    {
        PrefsManager.Together(() => Earned?.Invoke());
        // The next one may be on offer at once: a quick second tap would take another ticket, or begin a commercial.
        if (!IsFree)
            Runtime.Current.Pointers.LetRest();
    }
}

partial class Kit
{
    /// <summary>A button that gives a reward for a commercial. The window sets the reward when it opens.</summary>
    public UIRewardedButton AdButton()
    {
        var offer = Amount(Art.Icon.Video, "", style: Letters.Outlined(60));
        var button = Push(Look.Blue, "ad", offer);
        var rewarded = new UIRewardedButton(button, offer);
        button.Node.Add(rewarded);
        return rewarded;
    }
}
