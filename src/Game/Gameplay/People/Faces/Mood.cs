namespace Game;

/// <summary>Expressions, as weights of what a face can do.</summary>
public sealed record Mood(string Name, params (string Shape, float Weight)[] Shapes)
{
    public static readonly Mood Calm = new("calm");
    public static readonly Mood Happy = new("happy", ("smile", 100), ("open", 100), ("wide", 20), ("brows up", 40));
    public static readonly Mood Grin = new("grin", ("smile", 100), ("open", 80), ("wide", 90));
    public static readonly Mood Smile = new("smile", ("smile", 100));
    public static readonly Mood Smirk = new("smirk", ("smirk", 100), ("brow raised", 100), ("lids", 50));
    public static readonly Mood Grumpy = new("grumpy", ("frown", 100), ("brows down", 100), ("glare", 100));
    public static readonly Mood Worried = new("worried", ("frown", 60), ("brows worried", 100), ("smirk", -25));
    public static readonly Mood Surprised = new("surprised", ("brows up", 100), ("round", 100), ("open", 75));
    public static readonly Mood Cool = new("cool", ("smile", 60), ("lids", 42), ("brows down", 20), ("smirk", 40));

    public static readonly IReadOnlyList<Mood> All = [Calm, Happy, Grin, Smile, Smirk, Grumpy, Worried, Surprised, Cool];
}
