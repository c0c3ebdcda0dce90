using System.Numerics;

namespace Events;

/// <summary>How an event says good night.</summary>
/// <param name="Place">The event's own place after the last guest, with its host.</param>
/// <param name="Line">What there is to say about it.</param>
/// <param name="Sheet">That the prizes lie on.</param>
/// <param name="Dark">Around words.</param>
public sealed record ClosingTime(Func<ModelView> Place, string Line, Tones Sheet, uint Dark)
{
    /// <summary>Without a sun: the moon, and the one lamp that is still on.</summary>
    public static Lighting Night(params IReadOnlyList<NearLamp> lamps) => Lighting.GoldenHour with
    {
        ToSun = new(.55f, .9f, .7f), Sun = new Vector3(.4f, .55f, 1) * .5f, Sky = new Vector3(.3f, .38f, 1) * .3f, Bounce = new Vector3(.3f, .3f, .8f) * .14f,
        Haze = new(.07f, .09f, .36f), HazeStart = 14, HazeEnd = 70, HazeAmount = .7f, Surfaces = new(.95f), Rim = .8f, ContactShadows = false, Glow = 1, Lamps = lamps,
    };
}
