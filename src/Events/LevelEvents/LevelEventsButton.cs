using R3;

namespace Events;

/// <summary>The button of all events with a level of their own. It shows the one that is on, or comes next.</summary>
sealed class LevelEventsButton(
    LevelEvents events, EventPasses passes, LevelEventEnding ending, Detours detours, ClocksService clocks, MUI ui, TipController tips, Portraits portraits)
    : ISideButton, IEventSigns, IQuestGuide, IManagerFinder
{
    readonly OpenEventButton _button = new(GameScreenScrollElementType.LevelEvents, Tones.Gold, [.. events.All.Select(one => (events.Of(one), (Func<Sprite>)(() => portraits.Of(one.Visitor))))]);

    public GameScreenScrollElementType Type => _button.Type;
    public FeatureGate? Gate => _button.Gate;

    (LevelEventType, int)? IEventSigns.Open => events.Open is { } open && events.Of(open).Run is { } run ? (open.Type, run.EvtId) : null;

    /// <summary>Why there is nothing to open yet: a text key; null when there is something.</summary>
    public string? Closed => detours.List().Count > 0 ? null : !detours.AreKnown ? "check_internet"
        : events.All.Select(events.Of).FirstOrDefault(live => live.State.CurrentValue == CalendarEventState.Locked)?.Gate.WhenItOpens() ?? "detours_none";

    /// <summary>The player could join, take a reward, or build something there.</summary>
    bool HasNews => events.Open is { } open
        && (!events.Of(open).IsJoined.CurrentValue || passes[open].Track?.Ready.Any() == true || PrefsManager.GetBool(HubKeys.HasWork));

    public RoundButton Build(Kit kit)
    {
        _button.Clicked += () => Follow();
        var button = _button.Build(kit);
        button.Own(ending.Changed.Subscribe(_ =>
        {
            _button.Debtor = (ending.Next ?? ending.Counted) is { } debtor ? events.Of(debtor) : null;
            (_button.HasPrize, _button.IsCounting) = (ending.Next is not null, events.Open is null && ending.Counted is not null);
        }));
        button.Own(clocks.Seconds.Select(_ => detours.AreKnown).DistinctUntilChanged().Subscribe(isKnown => _button.IsKnown = isKnown));
        button.Own(clocks.Seconds.Select(_ => HasNews).DistinctUntilChanged().Subscribe(hasNews => _button.HasNews = hasNews));
        return button;
    }

    public bool LeadsTo(QuestPlace place) => place == QuestPlace.LevelEvent;
    public void ShowGuide(Quest quest) => Follow();

    /// <summary>Managers who are only found at these events are looked for there.</summary>
    public ManagerCardLead? LeadTo(ManagerCardConfig manager) =>
        manager.Source == ManagerSource.LevelEvent && detours.List().Count > 0 ? new("detours", () => Follow()) : null;

    public void Follow(bool isWanted = false)
    {
        if (Closed is { } reason)
        {
            tips.ShowTip(reason, _button.Button.Rect);
            return;
        }
        var page = ui.ShowModeledWindowByFade<DetoursScreen, IDetours>(detours, WindowOpenSource.Manual);
        if (isWanted)
            page.ShowDoor().Detach();
    }
}
