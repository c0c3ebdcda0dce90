using System.Numerics;

namespace Game;

/// <summary>A way to come to one's place: what a thing is like at first. From there it goes to where the plan has it.</summary>
/// <param name="Seconds">Until it is there.</param>
public sealed record Debut(float Seconds, Ease Ease)
{
    /// <summary>The scale of something flat. At 0, a model would have no inside and outside.</summary>
    const float Flat = .01f;

    static readonly Ease Flicker = Ease.Along(share => share is < .12f or (> .3f and < .45f) or > .62f ? 1 : 0);

    /// <summary>Falls from the sky, and bounces.</summary>
    public static readonly Debut Drops = new(.6f, Ease.OutBounce) { Size = new(.6f), Offset = new(0, 9, 0) };

    /// <summary>Leaps out of the ground or the water.</summary>
    public static readonly Debut PopsOut = new(.55f, Ease.OutBackBy(2.4)) { Size = new(.6f, Flat, .6f) };

    /// <summary>Fills with air, and wobbles.</summary>
    public static readonly Debut BlowsUp = new(1.3f, Ease.OutElasticBy(1, .45)) { Size = new(.35f, Flat, .35f) };

    /// <summary>Flickers like an old lamp, and stays on.</summary>
    public static readonly Debut LightsUp = new(.45f, Flicker) { Size = new(Flat) };

    /// <summary>Opens from a slit. Its middle is where it stands.</summary>
    public static readonly Debut OpensEyes = new(.4f, Ease.OutBack) { Size = new(1, Flat, 1) };

    /// <summary>Becomes wide from its middle.</summary>
    public static readonly Debut Grins = new(.5f, Ease.OutBack) { Size = new(Flat, 1, 1) };

    /// <summary>Was there before, and leaps into the air with fright.</summary>
    public static readonly Debut Jumps = new(.45f, Ease.Along(share => 1 - 4 * share * (1 - share)))
    {
        Offset = new(0, 1.6f, 0), IsThere = true, Next = .04f,
    };

    /// <summary>Was there before, and shakes all over.</summary>
    public static readonly Debut Laughs = new(1.1f, Ease.OutElasticBy(1, .25)) { Size = new(1.12f, .8f, 1.12f), IsThere = true };

    /// <summary>Stood upright before, and comes down with a crash.</summary>
    public static readonly Debut Topples = new(.9f, Ease.OutBounce) { Tilt = new(0, 0, 90), IsThere = true, Next = .3f };

    /// <summary>Seconds until the next one begins, so that the eye can follow.</summary>
    public float Next { get; init; } = .14f;

    /// <summary>Whether the thing is seen before it moves.</summary>
    public bool IsThere { get; init; }

    /// <summary>Compared with the thing's own size.</summary>
    Vector3 Size { get; init; } = Vector3.One;

    /// <summary>Metres from the thing's place, in its own directions.</summary>
    Vector3 Offset { get; init; }

    /// <summary>Pitch, yaw and roll in degrees.</summary>
    Vector3 Tilt { get; init; }

    /// <summary>Hangs from its upper edge, and rattles on the way down.</summary>
    public static Debut RollsDown(float height) => new(1.1f, Ease.OutBounce) { Size = new(1, Flat, 1), Offset = new(0, height, 0) };

    /// <summary>Along the ground to the north.</summary>
    /// <param name="south">Metres from its middle to the edge that lies there first.</param>
    public static Debut Unrolls(float south, float seconds = .7f) =>
        new(seconds, Ease.OutCubic) { Size = new(1, 1, Flat), Offset = new(0, 0, south) };

    /// <summary>Was there before, and straightens up.</summary>
    public static Debut Lifts(Vector3 tilt) => new(1.5f, Ease.InOutBack) { Tilt = tilt, IsThere = true };

    /// <summary>Was there before, and comes a few metres nearer; a little too far, at first.</summary>
    public static Debut Slides(Vector3 from) => new(1.2f, Ease.OutBackBy(.8)) { Offset = from, IsThere = true };

    /// <summary>Was up there before, and has held on for too long.</summary>
    public static Debut Falls(float height) => new(.8f, Ease.OutBounce) { Offset = new(0, height, 0), IsThere = true };

    /// <summary>Puts a thing as it is at first, and makes what brings it to its place.</summary>
    internal Tween Begin(Node thing)
    {
        var transform = thing.Transform;
        var (place, turn, size) = (transform.LocalPosition, transform.LocalRotation, transform.LocalScale);
        Show(Ease.At(0));
        thing.ActiveSelf = IsThere;
        return Tween.Between(0, 1, Seconds, share =>
        {
            thing.ActiveSelf = true;
            Show(share);
        }, thing).Ease(Ease);

        void Show(float share)
        {
            transform.LocalPosition = place + Vector3.Transform(Offset * size, turn) * (1 - share);
            transform.LocalRotation = turn * Rotations.Euler(Tilt * (1 - share));
            transform.LocalScale = size * Vector3.Lerp(Size, Vector3.One, share);
        }
    }
}
