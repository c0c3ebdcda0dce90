using R3;

namespace Game;

/// <summary>Today's quests, between the milestones of the day and those of the week.</summary>
public sealed partial class DailyChallengePopup : Window
{
    MDailyChallengeEvent _challenge;
    QueuedEventsController _queue;
    RewardService _rewards;
    ClocksService _clocks;
    FairClock _time;
    TipController _tips;
    DailyChallengeButton _button;
    MUI _ui;

    public override string WindowType => "DailyChallengeWindow";

    public override QueuedEventType Queue { get; } = new(Urgency.Page);

    /// <summary>For the lesson: nothing closes, scrolls or explains itself, and only milestones and the lesson's own row can be claimed.</summary>
    public bool IsLocked
    {
        get;
        set => (field, _list.Enabled, _quests.IsLocked, _daily.IsLocked, _weekly.IsLocked) = (value, !value, value, value, value);
    }

    /// <summary>None unless the lesson shows it.</summary>
    public DailyChallengeQuestView? TutorialRow { get; private set; }

    public IReadOnlyList<Milestone> DailyMilestones => _daily.Milestones;

    void Construct(
        MDailyChallengeEvent challenge, QueuedEventsController queue, RewardService rewards, ClocksService clocks, FairClock time, TipController tips,
        DailyChallengeButton button, MUI ui) =>
        (_challenge, _queue, _rewards, _clocks, _time, _tips, _button, _ui) = (challenge, queue, rewards, clocks, time, tips, button, ui);

    /// <summary>A quest that is done already, above all others, and worth the first milestone.</summary>
    /// <param name="onClaimed">Called when its tokens have arrived.</param>
    public void ShowTutorialRow(string description, Action onTapped, Action onClaimed)
    {
        HideTutorialRow();
        var tokens = DailyChallengeConfig.Tokens(_challenge.Progress.TutorialQuestTokens);
        var row = TutorialRow = DailyChallengeQuestView.Create(new(), Icon.Quest, Tones.Sky, description, tokens);
        _quests.Node.Add(row);
        row.Node.MoveToBack();
        row.Show(DailyChallengeQuestState.ReadyToClaim, 1, "1/1");
        row.Button.Clicked += () => Claim().Detach();

        async Task Claim()
        {
            row.Show(DailyChallengeQuestState.Claimed, 1, "");
            onTapped();
            await _rewards.ApplyReward(tokens, row.TokenIcon, sourceType: "daily_challenge_tutorial_quest");
            onClaimed();
        }
    }

    public void HideTutorialRow()
    {
        TutorialRow?.Node.Destroy();
        TutorialRow = null;
    }

    protected override void OnAwakeInner() => _info.Clicked += () =>
    {
        if (!IsLocked)
            _ui.ShowWindowByFade<DailyChallengeInfoPopup>();
    };

    protected override void OnOpened()
    {
        base.OnOpened();
        Fill();
        _list.Position = new(0, 1);
    }

    protected override void SubscribeEvents()
    {
        var progress = _challenge.Progress;
        WhileOpen(_clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ =>
        {
            _dayLeft.Text = "daily_challenge_refresh_timer".Localized(_time.UntilMidnight.FormatTimeEV4Max2());
            _weekLeft.Text = progress.UntilNextWeek.FormatTimeEV4Max2();
        }));
        WhileOpen(progress.DayBegun.Subscribe(_ =>
        {
            if (IsLocked)
                Fill();
            else
                EndDay().Detach();
        }));
    }

    protected override void CloseClicked()
    {
        if (!IsLocked)
            base.CloseClicked();
    }

    protected override void OnClosed() => _quests.Clear();

    /// <summary>The next day's quests are for the next visit. Whoever left the window open overnight, or is busy in another one, is told nothing.</summary>
    async Task EndDay()
    {
        CloseByFade();
        await WaitClosed();
        if (_ui.OpenedWindows is not [GameScreen] || _time.LocalNow.TimeOfDay > TimeSpan.FromMinutes(1))
            return;
        await _ui.GetWindow<GameScreen>().ColumnOf(_button.Type).Focus(_button.Type, _button.Button.Token);
        _tips.ShowTip("daily_challenge_new_day", _button.Button.Rect, TipDirection.Sideways);
    }

    void Fill()
    {
        _daily.Show(_challenge.Progress.Daily);
        _weekly.Show(_challenge.Progress.Weekly);
        _quests.Fill(_challenge.Quests);
    }

    /// <summary>Closes the popup. False when something else comes as soon as it has closed: it comes before the quest.</summary>
    bool Leave(Quest quest)
    {
        var isFree = !_queue.HasImminentEvent;
        CloseByFade();
        return isFree;
    }
}
