namespace Events;

/// <summary>The toy road by night. Nobody has put it away.</summary>
public sealed class BoardGameClosingPopup : ClosingPopup
{
    BoardGameSeasonTheme _theme;

    protected override EventDefinition Event => RoadTrip.Definition;
    protected override string Title => _theme.Title;

    void Construct(BoardGameThemeService themes) => _theme = themes.CurrentTheme;

    protected override Node Build(Kit kit) => Goodbye(kit, new(Board, "boardgame_closing", new(0x8A4A16, 0x4A220A), 0x2E1404));

    ModelView Board() => new(BoardPicture.Make(_theme))
    {
        Pitch = 38, Width = 12, Middle = new(0, .6f, 0),
        Lighting = ClosingTime.Night(new NearLamp(new(0, 3, 1.2f), 6, new(2.6f, 1.8f, 1)), new NearLamp(new(-3.4f, 1.6f, -1.4f), 3.4f, new(1.6f, .9f, .5f))),
    };
}
