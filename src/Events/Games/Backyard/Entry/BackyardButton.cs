using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>The way into the garden, with the days that it is still open.</summary>
sealed class BackyardButton(BackyardGame game, ClocksService clocks, MUI ui, Linker level) : ISideButton
{
    readonly OpenEventButton _button = new(GameScreenScrollElementType.Victor, new(0x9ADF6A, 0x2F9A4F), (game.Event, BackyardIcons.Shovel));

    public GameScreenScrollElementType Type => _button.Type;
    public FeatureGate? Gate => _button.Gate;

    public RoundButton Build(Kit kit)
    {
        var button = _button.Build(kit);
        _button.Clicked += Enter;
        level.Own(clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ => _button.HasNews = game.Event.State.CurrentValue == Active && game.HasNews));
        return button;
    }

    void Enter()
    {
        if (game.Event.State.CurrentValue == Active)
            game.EnterAsync().Detach();
        else if (game.Event.State.CurrentValue == StartingSoon)
        {
            var popup = ui.GetWindow<BackyardComingSoonPopup>();
            popup.Initialize(() => game.Event.State.CurrentValue == StartingSoon ? game.Event.SecondsLeft.CurrentValue : null);
            popup.OpenByFade();
        }
    }
}
