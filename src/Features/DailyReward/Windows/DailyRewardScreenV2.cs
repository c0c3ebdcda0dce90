using R3;

namespace Features;

/// <summary>The daily reward: a motel with a door for each day, of which one stands open.</summary>
sealed partial class DailyRewardScreenV2 : Window
{
    /// <summary>Seconds that the check is seen before the page turns.</summary>
    const double CheckTime = .8;

    DailyRewardService _daily;
    RewardService _rewards;
    ClocksService _clocks;
    Portraits _pictures;
    MAudio _audio;
    Linker _level;

    public override QueuedEventType Queue { get; } = new(Urgency.Page);
    public override bool IsFullScreen => true;
    public override float CoverDelay => .2f;
    public override bool Temporary => true;

    /// <summary>What the lesson points at.</summary>
    public KitButton ClaimButton => _daily.IsLargerFree ? _multiplied.Button : _claim;

    /// <summary>Where the player sees what he claims.</summary>
    public Node TodaysRoom => _motel.DoorOf(_daily.Today.CurrentValue.Day).Room;

    void Construct(DailyRewardService daily, RewardService rewards, ClocksService clocks, Portraits pictures, MAudio audio, Linker level) =>
        (_daily, _rewards, _clocks, _pictures, _audio, _level) = (daily, rewards, clocks, pictures, audio, level);

    protected override void OnAwakeInner()
    {
        _close.Clicked += CloseByFade;
        _done.Clicked += CloseByFade;
        _claim.Clicked += () => Claim(1).Detach();
        _multiplied.Earned += () => Claim(_daily.Multiplier).Detach();
        // On the beat to which the gift hops on its doorstep.
        foreach (var button in new[] { _claim, _multiplied.Button })
            button.Inviting(new(.04f, Interval: .8f, Duration: .5f));
    }

    internal override void GoBack() => _close.Click();

    protected override void SubscribeEvents()
    {
        WhileOpen(_daily.Today.Subscribe(today => Show(today.Day, today.IsClaimed)));
        WhileOpen(_clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ => _timer.Text = "Next_in".Localized(_daily.UntilNextDay.TotalSeconds.FormatTimeHHMMSS())));
    }

    /// <summary>What was claimed belongs to the player, even if the window closes or the process dies before he sees it.</summary>
    async Task Claim(int multiplier)
    {
        var (day, page) = (_daily.Today.CurrentValue.Day, _daily.Page);
        _isClaiming = true;
        var given = _daily.Claim(multiplier);
        if (given.Count > 0)
        {
            _audio.Play(Effects.Reward);
            ShowPurse(given);
            var gift = Give(given.Skip(1), "gift");
            // What takes the screen waits until the gems have landed.
            if (!given[0].CanBeAppliedSimultaneously)
                await gift;
            await Task.WhenAll(gift, Give(given.Take(1), $"daily_login_day_{day}"));
        }
        _isClaiming = false;
        if (_daily.Page == page)
            return;
        await Wait.UnscaledSeconds(CheckTime, _level.Token);
        if (this.Exists() && IsOpened.CurrentValue)
            TurnPage();

        Task Give(IEnumerable<Reward> rewards, string sourceType) => _rewards.ApplyRewardsSimultaneously(
            [.. rewards], _ => this.Exists() ? _motel.DoorOf(day).Node : null, addToCache: false, sourceType: sourceType);
    }
}
