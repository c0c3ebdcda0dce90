using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>The way to the mine, with the days that it is still open. A mark says that Clem has nothing to do, or something to show.</summary>
sealed class GoldRushButton(GoldRushGame game, GoldMine mine, ClocksService clocks, MUI ui, Linker level) : ISideButton
{
    readonly OpenEventButton _button = new(GameScreenScrollElementType.GoldRush, new(0xFFC24A, 0xD8701A), (game.Event, MineIcons.Nugget));

    public GameScreenScrollElementType Type => _button.Type;
    public FeatureGate? Gate => _button.Gate;
    public RoundButton Button => _button.Button;

    public RoundButton Build(Kit kit)
    {
        var button = _button.Build(kit);
        _button.Clicked += () => game.Open<GoldRushComingSoonPopup>(ui);
        level.Own(clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ => _button.HasNews = game.Event.State.CurrentValue == Active && (mine.Digging is null || mine.IsThrough)));
        return button;
    }
}
