using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>The button of a game, with the time left. A badge says that there is something to do.</summary>
/// <param name="soon">Makes the popup that announces the game. Null: a tip beside the button says that it opens soon.</param>
sealed class GameButton(IMiniGame game, GameEntry entry, Func<MUI, ComingSoonPopup>? soon, ClocksService clocks, TipController tips, MUI ui, Linker level) : ISideButton
{
    readonly OpenEventButton _button = new(entry.Place, entry.Tones, (game.Event, () => entry.Icon));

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
        else if (game.Event.State.CurrentValue == StartingSoon && soon is not null)
            soon(ui).Open(game);
        else
            tips.ShowTip(game.Event.State.CurrentValue == Locked ? game.Event.Gate.WhenItOpens() : "coming_soon", _button.Button.Rect);
    }
}
