using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>The button of a festival. The festival's coins fly to it.</summary>
sealed class FestivalButton<TFestival>(TFestival festival, ClocksService clocks, TipController tips, MUI ui) : ISideButton, IStarGain where TFestival : IFestival
{
    readonly OpenEventButton _button = new(festival.Plan.Place, Tones.Gold, (festival.Event, () => RewardLooks.Of(festival.Plan.Coin).Icon));

    public GameScreenScrollElementType Type => _button.Type;

    Sprite? IStarGain.Icon => IsOn ? RewardLooks.Of(festival.Plan.Coin).Icon : null;

    bool IsOn => festival.Event.State.CurrentValue == Active;

    public RoundButton Build(Kit kit)
    {
        _button.Clicked += Open;
        var button = _button.Build(kit);
        button.Node.Add(new BalanceTarget(festival.Plan.Coin, button.Picture.Rect));
        // Asked each second, too, since nothing else tells when the ladder's rest is over.
        button.Own(clocks.Seconds.AsUnitObservable().Merge(festival.Changed).Merge(festival.Event.State.AsUnitObservable())
            .Select(_ => (IsOn && festival.HasNews, IsOn && festival.IsLocked)).DistinctUntilChanged()
            .Subscribe(state => (_button.HasNews, _button.IsBarred) = state));
        return button;
    }

    void Open()
    {
        if (IsOn)
            festival.EnterAsync().Detach();
        else if (festival.Event.State.CurrentValue == StartingSoon)
            festival.Plan.Soon(ui).Open(festival);
        else
            tips.ShowTip("coming_soon", _button.Button.Rect);
    }
}
