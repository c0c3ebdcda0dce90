using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>The way into a game, with the time that it is still there. A mark says that there is something to do.</summary>
sealed class GameButton<TSoon>(IMiniGame game, GameEntry entry, ClocksService clocks, MUI ui, Linker level) : ISideButton where TSoon : ComingSoonPopup
{
    readonly OpenEventButton _button = new(entry.Place, entry.Tones, (game.Event, entry.Icon));

    public GameScreenScrollElementType Type => _button.Type;
    public FeatureGate? Gate => _button.Gate;

    public RoundButton Build(Kit kit)
    {
        var button = _button.Build(kit);
        _button.Clicked += Open;
        foreach (var coin in entry.Coins)
            button.Node.Add(new BalanceTarget(coin, button.Picture.Rect));
        level.Own(clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ => _button.HasNews = game.Event.State.CurrentValue == Active && game.HasNews));
        return button;
    }

    void Open()
    {
        if (game.Event.State.CurrentValue == Active)
            game.EnterAsync().Detach();
        else if (game.Event.State.CurrentValue == StartingSoon)
        {
            var popup = ui.GetWindow<TSoon>();
            popup.Initialize(() => game.Event.State.CurrentValue == StartingSoon ? game.Event.SecondsLeft.CurrentValue : null);
            popup.OpenByFade();
        }
    }
}
