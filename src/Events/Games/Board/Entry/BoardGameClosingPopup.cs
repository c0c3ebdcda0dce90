namespace Events;

/// <summary>Says that the board game is over: the toy road by night.</summary>
public sealed class BoardGameClosingPopup : ClosingPopup
{
    BoardGameSeasonTheme _theme;

    protected override EventDefinition Event => RoadTrip.Definition;
    protected override string Title => _theme.Title;

    void Construct(BoardGameThemeService themes) => _theme = themes.CurrentTheme;

    protected override Node Build(Kit kit) => Goodbye(kit, new(Board, "boardgame_closing", new(0x8A4A16, 0x4A220A), 0x2E1404));

    ModelView Board()
    {
        var lantern = Lantern.Make(new(-1.75f, 1.5f, -6.9f)).Scaled(2.6f);
        lantern.Light(1);
        return new(BoardPicture.Make(_theme, new("night watch") { new Guest(Cast.Lily, Mood.Asleep, "Sleep").Person.At(-3.4f, 0, -7).Turned(172).Scaled(2.2f), lantern }))
        {
            Pitch = 18, FieldOfView = 40, Width = 13, Middle = new(0, 3.4f, -1.2f), IsLively = true,
            // The desert ends in the colour of its sky.
            Lighting = ClosingTime.Night(new NearLamp(new(-2, 1.7f, -6), 9, new(6, 3.9f, 1.7f)), new NearLamp(new(0, 3, 1.2f), 7, new(3.6f, 2.5f, 1.3f)))
                with { Haze = new(.012f, .012f, .086f), HazeStart = 26, HazeEnd = 62, HazeAmount = 1 },
        };
    }
}
