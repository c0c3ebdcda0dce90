using R3;

namespace Events;

/// <summary>What can be done for an event's coins today. It closes with the event.</summary>
public sealed class EventQuestsPopup : Window
{
    /// <summary>With more jobs, the list can be scrolled.</summary>
    const float MostHeight = 1300;

    readonly List<(Quest Quest, DailyChallengeQuestView Row)> _rows = [];
    EventQuests _quests;
    GuidedQuestController _guides;
    ClocksService _clocks;
    MAudio _audio;
    TipController _tips;
    MUI _ui;
    ScrollView _list;
    Pill _left;

    void Construct(GuidedQuestController guides, ClocksService clocks, MAudio audio, TipController tips, MUI ui) =>
        (_guides, _clocks, _audio, _tips, _ui) = (guides, clocks, audio, tips, ui);

    public void Open(EventQuests quests)
    {
        _quests = quests;
        OpenByFade();
    }

    protected override Node Build(Kit kit)
    {
        _list = kit.List();
        return kit.Popup("event_quests", HeaderLook.Purple, _left = kit.Timer(size: 44), _list).ClosedByBackdrop();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_quests.Renewed.Prepend(Unit.Default).Subscribe(_ => Fill()));
        WhileOpen(_quests.Event.State.Where(state => state != CalendarEventState.Active).Subscribe(_ => CloseByFade()));
        WhileOpen(_clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ => _left.Text = "event_quests_left".Localized(_quests.UntilNext.FormatTimeEV4Max2())));
    }

    protected override void OnClosed() => Clear();

    void Fill()
    {
        Clear();
        foreach (var quest in _quests.All)
        {
            var row = DailyChallengeQuestView.Create(new(), quest.Icon, quest.Tones, quest.Description, quest.Reward);
            _list.Content.Node.Add(row);
            row.Button.Clicked += () => Answer(quest, row);
            row.Follow(quest, Sort);
            _rows.Add((quest, row));
        }
        Sort();
        Runtime.Current.Ui.LayOut(_list.Content);
        _list.Node.GetOrAdd<LayoutItem>().Height = Math.Min(_list.Content.Height, MostHeight);
    }

    void Clear()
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
    }

    /// <summary>Pays for a quest, or leads out of the game to where it can be done.</summary>
    void Answer(Quest quest, DailyChallengeQuestView row)
    {
        if (quest.IsReady)
        {
            _audio.Play(Effects.Reward);
            _quests.Claim(quest, row.TokenIcon);
        }
        else if (!_guides.IsGuided(quest) && quest.Hint.Length > 0)
            _tips.ShowTip(quest.Hint, row.Button.Rect);
        else
        {
            foreach (var window in _ui.OpenedWindows.Where(window => window is GamePage).Append(this).ToArray())
                window.CloseByFade();
            _guides.TryProcess(quest);
        }
    }
}
