namespace Art;

/// <summary>The light and colours of a state, and what grows and lies there.</summary>
public sealed record Land(string Name)
{
    public required Lighting Light { get; init; }
    public required Color Ground { get; init; }
    public required Color DarkGround { get; init; }
    public required Color LightGround { get; init; }
    public required Color Shoulder { get; init; }

    /// <summary>What the road is made of here.</summary>
    public RoadLook Road { get; init; } = RoadLook.Asphalt;

    /// <summary>Bands of water from the beach outwards, each by where it ends.</summary>
    public IReadOnlyList<(float End, Finish Finish)> Sea { get; init; } =
    [
        (.7f, 0xF4FFFC), (2, 0x8FEBE0), (2.4f, 0xE4FFF9), (4.5f, 0x72DCD8), (7.5f, 0x55CBD6), (11, 0x3CB8D2), (16, 0x2AA9CE), (60, 0x1C9FCB),
    ];

    /// <summary>Three trees for the gardens of renovated businesses.</summary>
    public IReadOnlyList<Prop> Garden { get; init; } = [Plants.Palm(0), Plants.Palm(1), Plants.Palm(2)];

    /// <summary>The layers of mesas from the foot up; they repeat.</summary>
    public required IReadOnlyList<Color> RockBands { get; init; }
    public required Color RockTop { get; init; }
    public required Color RockFoot { get; init; }

    /// <summary>What closes off the horizon.</summary>
    public Mountain Mountain { get; init; } = Rocks.Mesa;

    /// <summary>The colours of the tufts that cover the ground; none grow without.</summary>
    public IReadOnlyList<Color> Grass { get; init; } = [];

    public required IReadOnlyList<Prop> Trees { get; init; }
    public required IReadOnlyList<Prop> Bushes { get; init; }
    public required IReadOnlyList<Prop> Stones { get; init; }

    public required Bird Bird { get; init; }
    public required SoundRecipe Song { get; init; }

    /// <summary>Whether the wind finds tumbleweeds to play with.</summary>
    public bool IsDry { get; init; }

    public static readonly Land Nevada = new("Nevada")
    {
        Light = Lighting.Desert,
        Ground = Color.Hex(0xF0B478), DarkGround = Color.Hex(0xDE935A), LightGround = Color.Hex(0xF8CC94), Shoulder = Color.Hex(0xCFA270),
        RockBands = Colors(0xE07C48, 0xF0A870, 0xE89058, 0xD06A3E, 0xF6BC84, 0xE68E56),
        RockTop = Color.Hex(0xEDB27C), RockFoot = Color.Hex(0xE0A06A),
        Trees = [Plants.Cactus(0), Plants.Cactus(1), Plants.Cactus(2), Plants.JoshuaTree],
        Bushes = [Plants.Bush(1, 0xA8A65A, 0x8FA052, 0xC2A85C), Plants.Bush(2, 0xC2A85C, 0xA8A65A, 0x8FA052), Plants.PricklyPear],
        Stones = [Rocks.Stones(4, 0xD07C4A), Rocks.Stones(7, 0xDB8C58)],
        Bird = new("vulture", 0x4A3A32, 0x2E2622), IsDry = true,
        Song = Songs.LonelyPump,
    };

    public static readonly Land Oregon = new("Oregon")
    {
        Light = Lighting.Forest,
        Ground = Color.Hex(0x78AC50), DarkGround = Color.Hex(0x568E44), LightGround = Color.Hex(0x9CC462), Shoulder = Color.Hex(0x9E8460),
        RockBands = Colors(0x7C818A, 0x9DA1A3, 0x8D9096, 0x6C727C, 0xA8ACA8, 0x8A8E92),
        RockTop = Color.Hex(0x7FB356), RockFoot = Color.Hex(0x6F9F50),
        Trees = [Plants.Pine(0), Plants.Pine(1), Plants.Pine(2), Plants.Maple],
        Bushes = [Plants.Bush(1, 0x6FAE4A, 0x5B9A48, 0x8CC25A), Plants.Bush(2, 0x8CC25A, 0x6FAE4A, 0x5B9A48), Plants.Log],
        Stones = [Rocks.Stones(4, 0x8D9096), Rocks.Stones(7, 0x9DA1A3)],
        Bird = new("goose", 0x8A7A66, 0x3A3530),
        Song = Songs.Forest,
    };

    public static readonly Land California = new("California")
    {
        Light = Lighting.Coast,
        Ground = Color.Hex(0xF0CB8C), DarkGround = Color.Hex(0xDDB070), LightGround = Color.Hex(0xF9DEA8), Shoulder = Color.Hex(0xD6B684),
        RockBands = Colors(0xD8B27E, 0xF0D6AC, 0xE6C79A, 0xCBA06C, 0xF6E0BC, 0xE2BF8E),
        RockTop = Color.Hex(0x9CBF5E), RockFoot = Color.Hex(0xE8C88E),
        Trees = [Plants.Palm(0), Plants.Palm(1), Plants.Palm(2)],
        Bushes = [Plants.Bush(1, 0x7DB554, 0x5FA548, 0xA8C25A), Plants.Agave],
        Stones = [Rocks.Stones(4, 0xD8B27E), Rocks.Stones(7, 0xE6C79A)],
        Bird = new("gull", 0xFFFFFF, 0x9AA6B4),
        Song = Songs.Coast,
    };

    public static readonly IReadOnlyList<Land> All = [Nevada, Oregon, California];

    internal static Color[] Colors(params ReadOnlySpan<uint> hex)
    {
        var colors = new Color[hex.Length];
        for (var i = 0; i < hex.Length; i++)
            colors[i] = Color.Hex(hex[i]);
        return colors;
    }
}
