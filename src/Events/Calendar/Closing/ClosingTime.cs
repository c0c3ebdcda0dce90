using System.Numerics;

namespace Events;

/// <summary>How an event's closing popup looks, and what it says.</summary>
/// <param name="Place">The event's world after the last guest, with its host.</param>
/// <param name="Line">The text key of what the host says.</param>
/// <param name="Sheet">The colours of the sheet with the prizes.</param>
/// <param name="Dark">The outline of letters.</param>
public sealed record ClosingTime(Func<ModelView> Place, string Line, Tones Sheet, uint Dark)
{
    /// <summary>The light of all closed events: no sun, but the moon and the one lamp that is still on.</summary>
    public static Lighting Night(params IReadOnlyList<NearLamp> lamps) => Lighting.GoldenHour with
    {
        ToSun = new(.55f, .9f, .7f), Sun = new Vector3(.4f, .55f, 1) * .5f, Sky = new Vector3(.3f, .38f, 1) * .3f, Bounce = new Vector3(.3f, .3f, .8f) * .14f,
        Haze = new(.07f, .09f, .36f), HazeStart = 14, HazeEnd = 70, HazeAmount = .7f, Surfaces = new(.95f), Rim = .8f, ContactShadows = false, Glow = 1, Lamps = lamps,
    };
}
