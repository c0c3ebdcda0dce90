using R3;

namespace Events;

/// <summary>The button of the festival that is on, or comes next. The festival's coins fly to it.</summary>
sealed class FestivalButton(IEnumerable<IFestival> festivals, ClocksService clocks, TipController tips, MUI ui) : ISideButton, IStarGain, IQuestGuide
{
    readonly OpenEventButton _button = new(GameScreenScrollElementType.Bbq, Tones.Gold,
        [.. festivals.Select(festival => (festival.Event, (Func<Sprite>)(() => RewardLooks.Of(festival.Plan.Coin).Icon)))]);

    public GameScreenScrollElementType Type => _button.Type;
    public FeatureGate? Gate => _button.Gate;
    public RoundButton Button => _button.Button;

    /// <summary>The festival that is on; null between two festivals.</summary>
    public IFestival? Open => festivals.FirstOrDefault(festival => festival.Event.State.CurrentValue == CalendarEventState.Active);

    Sprite? IStarGain.Icon => Open is { } open ? RewardLooks.Of(open.Plan.Coin).Icon : null;

    public RoundButton Build(Kit kit)
    {
        _button.Clicked += () => Enter(Open);
        var button = _button.Build(kit);
        foreach (var festival in festivals)
            button.Node.Add(new BalanceTarget(festival.Plan.Coin, button.Picture.Rect));
        // Asked each second, too, since nothing else tells when the ladder's rest is over.
        button.Own(Observable.Merge([clocks.Seconds.AsUnitObservable(), .. festivals.Select(festival => festival.Changed)])
            .Select(_ => Open is { HasNews: true }).DistinctUntilChanged().Subscribe(hasNews => _button.HasNews = hasNews));
        return button;
    }

    public bool LeadsTo(QuestPlace place) => place == QuestPlace.HybridEvent;

    /// <summary>Opens the festival of the quest if that one is on, or else announces the next.</summary>
    public void ShowGuide(Quest quest) => Enter(Open is { } open && quest.Definition.Subject == $"{open.Plan.Kind}" ? open : null);

    void Enter(IFestival? festival)
    {
        if (festival is not null)
            festival.EnterAsync().Detach();
        else if (festivals.Where(next => next.Event.State.CurrentValue == CalendarEventState.StartingSoon).MinBy(next => next.Event.SecondsLeft.CurrentValue) is { } soon)
            soon.Plan.Soon(ui).Open(soon);
        else
            tips.ShowTip("coming_soon", Button.Rect);
    }
}
