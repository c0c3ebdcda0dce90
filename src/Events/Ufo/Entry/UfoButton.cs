using R3;

namespace Events;

/// <summary>The way to the visitors, with the days that they stay. Photos fly here.</summary>
sealed class UfoButton(UfoPass pass, TipController tips) : ISideButton
{
    readonly OpenEventButton _button = new(GameScreenScrollElementType.Ufo, new(0xC0A6FF, 0x6E48DC), (pass.Event, UfoIcons.Saucer));

    public GameScreenScrollElementType Type => _button.Type;
    public FeatureGate? Gate => _button.Gate;
    public RoundButton Button => _button.Button;

    public RoundButton Build(Kit kit)
    {
        var button = _button.Build(kit);
        button.Node.Add(new BalanceTarget(RewardId.CurrencySpaceInvadersToken, button.Picture.Rect));
        button.Own(pass.Changed.Prepend(Unit.Default).Subscribe(_ => _button.HasNews = pass.Event.State.CurrentValue == CalendarEventState.Active && pass.HasNews));
        _button.Clicked += () =>
        {
            if (pass.Event.State.CurrentValue == CalendarEventState.Active)
                pass.EnterAsync().Detach();
            else
                tips.ShowTip("event_soon", Button.Rect);
        };
        return button;
    }
}
