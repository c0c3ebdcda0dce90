namespace Art;

/// <summary>The faces that everybody can make.</summary>
public static class Mood
{
    public static readonly Emotion Calm = new("calm");
    public static readonly Emotion Happy = new("happy", ("smile", 70), ("open", 100), ("wide", 20), ("brows up", 40));
    public static readonly Emotion Grin = new("grin", ("smile", 70), ("open", 80), ("wide", 90));
    public static readonly Emotion Smile = new("smile", ("smile", 80), ("brows up", 10));
    public static readonly Emotion Smirk = new("smirk", ("smirk", 100), ("brow raised", 100), ("lids", 50));
    public static readonly Emotion Grumpy = new("grumpy", ("frown", 100), ("brows down", 100), ("glare", 100));
    public static readonly Emotion Angry = new("angry", ("frown", 100), ("brows down", 100), ("glare", 70), ("open", 25));
    public static readonly Emotion Sad = new("sad", ("frown", 100), ("brows worried", 100), ("lids", 30));
    public static readonly Emotion Worried = new("worried", ("frown", 70), ("brows worried", 100), ("smirk", -25));
    public static readonly Emotion Surprised = new("surprised", ("brows up", 100), ("round", 100), ("open", 75));
    public static readonly Emotion Cool = new("cool", ("smile", 50), ("lids", 42), ("brows down", 20), ("smirk", 40));
    public static readonly Emotion Kiss = new("kiss", ("kiss", 100), ("lids", 60), ("brows up", 40));
    public static readonly Emotion Starry = new("starry", ("stars", 100), ("brows up", 100), ("smile", 80), ("open", 90));
    public static readonly Emotion InLove = new("in love", ("hearts", 100), ("brows up", 70), ("brows worried", 40), ("smile", 90), ("open", 70));
    public static readonly Emotion Asleep = new("asleep", ("lids", 200), ("smile", 25));

    public static readonly IReadOnlyList<Emotion> All =
        [Calm, Happy, Grin, Smile, Smirk, Grumpy, Angry, Sad, Worried, Surprised, Cool, Kiss, Starry, InLove, Asleep];
}
