namespace Events;

/// <summary>The two visitors in their saucer: he greets everybody, and she takes photos.</summary>
sealed class Visitors
{
    static readonly PersonLook He = new("visitor")
    {
        Skin = 0x6CD83A, Head = new(1.14f, .18f), Eyes = Color.Hex(0x3A7A2A), Mood = Mood.Grin, Extras = [Extra.Antennae],
        Outfit = Outfit.Overalls, Top = 0xFF9A2E, Accent = 0xFF7A1E, Pants = 0xFF7A1E,
    };

    public static readonly PersonLook Companion = new("companion")
    {
        Skin = 0x3AD0BC, Head = new(1.1f, .18f), Feminine = true, Eyes = Color.Hex(0x7A3AC8), Mood = Mood.Starry,
        Extras = [Extra.Antennae, Extra.RoundGlasses], Outfit = Outfit.Tee, Top = 0xF0409A, Accent = 0xFFE24A,
        Pants = 0x6A3AC8,
    };

    readonly Guest _he = new(He, Mood.Grin, "Waving"), _she = new(Companion, Mood.Happy, "TakePhoto");

    public Visitors()
    {
        var hull = Stages.Model("tour bus", TourBus.Build).Placed();
        Ship = new("saucer") { hull, _he.Person.At(-.52f, TourBus.Floor, -.1f).Turned(172).Scaled(1.7f), _she.Person.At(.56f, TourBus.Floor, .06f).Turned(190).Scaled(1.5f) };
    }

    /// <summary>The saucer, which looks south. Its origin is the middle of its rim.</summary>
    public Node Ship { get; }

    /// <summary>The two side by side, from close up.</summary>
    public static Node AtHome(Kit kit, bool isAsleep) => new("visitors at home")
    {
        kit.Actor(He with { Name = "visitor at home" }, new(-.5f, 0, 0), 172, 1, isAsleep ? "Idle" : "HandWavingShort", isAsleep ? Mood.Asleep : Mood.Grin),
        kit.Actor(Companion with { Name = "companion at home" }, new(.46f, -.06f, .05f), 190, 1, "Idle", isAsleep ? Mood.Asleep : Mood.Happy),
    };

    /// <summary>The visitors cheer.</summary>
    public void Cheer()
    {
        _he.Hop();
        _she.Hop();
    }
}
