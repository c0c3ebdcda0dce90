using Engine;
using R3;

namespace Game;

/// <summary>Today's quests, between the milestones of the day and those of the week.</summary>
public sealed partial class DailyChallengePopup : Window
{
    readonly List<(Quest Quest, DailyChallengeQuestView Row)> _rows = [];
    MDailyChallengeEvent _challenge;
    GuidedQuestController _guides;
    QueuedEventsController _queue;
    RewardService _rewards;
    ClocksService _clocks;
    MAudio _audio;
    TipController _tips;
    MUI _ui;

    public override string WindowType => "DailyChallengeWindow";

    public override QueuedEventType Queue { get; } = new(Urgency.Page);

    /// <summary>For the lesson: nothing closes, scrolls or explains itself, and only milestones and the lesson's own row can be claimed.</summary>
    public bool IsLocked
    {
        get;
        set => (field, _list.Enabled, _daily.IsLocked, _weekly.IsLocked) = (value, !value, value, value);
    }

    /// <summary>None unless the lesson shows it.</summary>
    public DailyChallengeQuestView? TutorialRow { get; private set; }

    public IReadOnlyList<Milestone> DailyMilestones => _daily.Milestones;

    void Construct(MDailyChallengeEvent challenge, GuidedQuestController guides, QueuedEventsController queue,
        RewardService rewards, ClocksService clocks, MAudio audio, TipController tips, MUI ui) =>
        (_challenge, _guides, _queue, _rewards, _clocks, _audio, _tips, _ui) = (challenge, guides, queue, rewards, clocks, audio, tips, ui);

    /// <summary>A quest that is done already, above all others, and worth the first milestone.</summary>
    /// <param name="onClaimed">Called when its tokens have arrived.</param>
    public void ShowTutorialRow(string description, Action onTapped, Action onClaimed)
    {
        HideTutorialRow();
        var tokens = DailyChallengeConfig.Tokens(_challenge.Progress.TutorialQuestTokens);
        var row = TutorialRow = AddRow(Icon.Quest, Tones.Sky, description, tokens);
        row.Show(DailyChallengeQuestState.ReadyToClaim, 1, "1/1");
        row.Button.Clicked += () => Claim().Detach();
        Sort();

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
        WhileOpen(_clocks.Seconds.Prepend(_clocks.Get(GameClockId.LocalTime).Now).Subscribe(now =>
        {
            _dayLeft.Text = "daily_challenge_refresh_timer".Localized((progress.Daily.End - now).FormatTimeEV4Max2());
            _weekLeft.Text = (progress.Weekly.End - now).FormatTimeEV4Max2();
        }));
        WhileOpen(Observable.FromEvent(on => progress.OnDailyReset += on, off => progress.OnDailyReset -= off).Subscribe(_ =>
        {
            Fill();
            if (!IsLocked)
                _tips.ShowTip("daily_challenge_new_day", _dayLeft.Rect, TipDirection.Down);
        }));
    }

    protected override void CloseClicked()
    {
        if (!IsLocked)
            base.CloseClicked();
    }

    protected override void OnClosed() => ClearRows();

    void Fill()
    {
        _daily.Show(_challenge.Progress.Daily);
        _weekly.Show(_challenge.Progress.Weekly);
        ClearRows();
        foreach (var quest in _challenge.Quests)
        {
            var row = AddRow(quest.Icon, quest.Tones, quest.Description, quest.Reward);
            row.Button.Clicked += () => OnRowClicked(quest, row);
            row.Follow(quest, onStateChanged: Sort);
            _rows.Add((quest, row));
        }

        Sort();
    }

    void ClearRows()
    {
        foreach (var (_, row) in _rows)
            row.Node.Destroy();
        _rows.Clear();
    }

    /// <summary>What can be claimed, then what is nearly done.</summary>
    void Sort()
    {
        foreach (var (_, row) in _rows.OrderBy(entry => entry.Quest.WasRewardGot).ThenByDescending(entry => entry.Quest.Fraction))
            row.Node.MoveToFront();
        TutorialRow?.Node.MoveToBack();
    }

    /// <summary>A quest without a place of its own tells how it is done.</summary>
    void OnRowClicked(Quest quest, DailyChallengeQuestView row)
    {
        if (IsLocked)
            return;
        if (quest.IsReady)
        {
            _audio.Play(Effects.Reward);
            _challenge.Claim(quest, row.TokenIcon);
            return;
        }
        if (!_guides.IsGuided(quest) && quest.Hint.Length > 0)
        {
            _tips.ShowTip(quest.Hint, row.Button.Rect);
            return;
        }

        var isFree = !_queue.HasPendingEvents;
        CloseByFade();
        if (isFree)
            _guides.TryProcess(quest);
    }
}
