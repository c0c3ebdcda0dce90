using R3;

namespace Events;

/// <summary>The way to the board, with the days that it still lies there. Fuel flies here, and a mark says that there is enough of it.</summary>
sealed class BoardGameButton(RoadTrip game, ClocksService clocks, MUI ui, Linker level) : ISideButton
{
    readonly OpenEventButton _button = new(GameScreenScrollElementType.BoardGame, new(0x6EC8FF, 0x2A6ADC), (game.Event, BoardIcons.Wheel));

    public GameScreenScrollElementType Type => _button.Type;
    public FeatureGate? Gate => _button.Gate;
    public RoundButton Button => _button.Button;

    public RoundButton Build(Kit kit)
    {
        var button = _button.Build(kit);
        _button.Clicked += () => game.Open<BoardGameComingSoonPopup>(ui);
        button.Node.Add(new BalanceTarget(RewardId.Fuel, button.Picture.Rect));
        level.Own(clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ => _button.HasNews = game.HasNews));
        return button;
    }
}
