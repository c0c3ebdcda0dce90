using System.Numerics;
using static Events.SeasonType;

namespace Events;

/// <summary>
/// How the board game looks and sounds in a season. Wheel, stops and roads look the same in all of them, since their colours matter for the rules.
/// </summary>
/// <param name="Name">The season's name, which is the end of its own text keys.</param>
/// <param name="Ink">The outline of the title.</param>
/// <param name="Sky">The colours of the sky on its poster.</param>
sealed record BoardGameSeasonTheme(string Name, SoundRecipe Song, HeaderLook Header, uint Ink, Tones Sky, Tones Sheet, Lighting Light)
{
    static readonly Vector3[] Places = [new(-2.4f, 0, -2.9f), new(2.4f, 0, -2.8f), new(2.4f, 0, 3.1f), new(-2.4f, 0, 3.1f)];

    static readonly Lighting Morning = Lighting.Desert with
    {
        ToSun = new(-.62f, 1, .5f), Sun = new Vector3(1, .82f, .62f) * 2.5f, HazeAmount = 0, Surfaces = new(.94f), ContactShadows = false,
    };

    static readonly BoardGameSeasonTheme Plain = new("", Songs.BoardGame, HeaderLook.Gold, 0x8A3404, new(0x4AB4F4, 0xFFE2A8), new(0xE88A1E, 0x8A3E0C), Morning);

    static readonly Dictionary<SeasonType, BoardGameSeasonTheme> Seasons = new()
    {
        [Halloween] = new("halloween", Songs.GhostRide, HeaderLook.Purple, 0x3A1478, new(0x4A2A9E, 0xFF9A5A), new(0x7A4AC8, 0x34187A), Morning with
        {
            ToSun = new(-.9f, .7f, .3f), Sun = new Vector3(1, .62f, .5f) * 2.1f, Sky = new Vector3(.62f, .5f, 1) * .95f, Surfaces = new(.86f, .8f, .94f),
        }),
        [ThanksgivingDay] = new("thanksgiving", Songs.TurkeyTrot, HeaderLook.Red, 0x7A3204, new(0xF0904A, 0xFFE0A0), new(0xC8602A, 0x6A2A10),
            Morning with { Sun = new Vector3(1, .72f, .42f) * 2.8f, Surfaces = new(.96f, .86f, .74f) }),
    };

    SeasonLook? Look { get; init; }

    public bool IsDressed => Look is not null;

    /// <summary>Somebody who rides on the car's roof.</summary>
    public Prop? Passenger => Look?.Roofs[0];

    public string Title => Say("boardgame_title");

    public static BoardGameSeasonTheme Of(SeasonType season) =>
        Seasons.TryGetValue(season, out var theme) ? theme with { Look = SeasonLook.All[season] } : Plain;

    /// <summary>The season's own version of a text, if there is one.</summary>
    public string Say(string key) => IsDressed && $"{key}_{Name}" is var own && own.Localized().Length > 0 ? own : key;

    /// <summary>The things in the corners around the wheel, clockwise from the far left one.</summary>
    public IEnumerable<Node> Corners() => Look is null
        ? Toys.Corners()
        : Places.Select((place, corner) => new Node("toy") { Look.Roofs[corner % Look.Roofs.Count].Standing().At(place.X, place.Y, place.Z).Scaled(.42f) });

    /// <summary>Somebody who watches from between the roads.</summary>
    public Node Guest() => Look is null ? new("nobody") : Look.Centerpiece.Standing().Scaled(.34f);
}
