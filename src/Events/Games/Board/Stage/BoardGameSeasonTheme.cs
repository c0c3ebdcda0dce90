using System.Numerics;
using static Events.SeasonType;

namespace Events;

/// <summary>What the board game wears in a season. Wheel, stops and road stay as they are: their colors are the game.</summary>
/// <param name="Title">The key of its name.</param>
/// <param name="Ink">Around the title.</param>
sealed record BoardGameSeasonTheme(string Title, uint Ink, Lighting Light)
{
    static readonly Vector3[] Places = [new(-2.4f, 0, -2.9f), new(2.4f, 0, -2.8f), new(2.4f, 0, 3.1f), new(-2.4f, 0, 3.1f)];

    static readonly Lighting Morning = Lighting.Desert with
    {
        ToSun = new(-.62f, 1, .5f), Sun = new Vector3(1, .82f, .62f) * 2.5f, HazeAmount = 0, Surfaces = new(.94f), ContactShadows = false,
    };

    static readonly BoardGameSeasonTheme Plain = new("boardgame_title", 0x8A3404, Morning);

    static readonly Dictionary<SeasonType, BoardGameSeasonTheme> Seasons = new()
    {
        [Halloween] = new("boardgame_title_halloween", 0x3A1478, Morning with
        {
            ToSun = new(-.9f, .7f, .3f), Sun = new Vector3(1, .62f, .5f) * 2.1f, Sky = new Vector3(.62f, .5f, 1) * .95f, Surfaces = new(.86f, .8f, .94f),
        }),
        [ThanksgivingDay] = new("boardgame_title_thanksgiving", 0x7A3204, Morning with { Sun = new Vector3(1, .72f, .42f) * 2.8f, Surfaces = new(.96f, .86f, .74f) }),
    };

    SeasonLook? Look { get; init; }

    public static BoardGameSeasonTheme Of(SeasonType season) =>
        Seasons.TryGetValue(season, out var theme) ? theme with { Look = SeasonLook.All[season] } : Plain;

    /// <summary>One for each corner around the wheel, from the far left one clockwise.</summary>
    public IEnumerable<Node> Corners() => Look is null
        ? Toys.Corners()
        : Places.Select((place, corner) => new Node("toy") { Look.Roofs[corner % Look.Roofs.Count].Standing().At(place.X, place.Y, place.Z).Scaled(.42f) });

    /// <summary>Who watches from beside the road.</summary>
    public Node Guest() => Look is null ? new("nobody") : Look.Centerpiece.Standing().At(-3.4f, 0, -12.6f).Scaled(.8f);
}
