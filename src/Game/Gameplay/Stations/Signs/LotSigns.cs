using System.Numerics;

namespace Game;

/// <summary>Where the signs of a business stand: at both ends of its front, clear of the name on the roof and of the coins over the cars.</summary>
static class LotSigns
{
    /// <summary>Metres in the picture that the head of a pin keeps from the manager's sign, which has badges beside it, and from the upgrade button.</summary>
    const float FromManager = 4.7f, FromUpgrade = 3.5f;

    /// <summary>From the tip of a pin to the middle of its head.</summary>
    const float PinHead = 2.6f;

    static readonly (float Sin, float Cos) Pitch = MathF.SinCos(float.DegreesToRadians(LevelView.UsualAngles.X));

    public static Vector3 Manager(Site site) => site.Center + new Vector3(-Lot.Width / 2 - .4f, 1.7f, -3);

    /// <summary>What the lot costs before it is built, or the renovation.</summary>
    public static Vector3 Price(Site site, bool built) => site.At(0, built ? 1.2f : 3.2f, 2.6f);

    public static Vector3 Upgrade(Site site) => site.Center + new Vector3(4.3f + .9f * site.ToRoad, 1.7f, -3);

    /// <summary>The tip of a pin over a point of the lot, moved aside as far as it takes to cover neither sign.</summary>
    public static Vector3 PinOver(Site site, Vector3 point)
    {
        point.X = Math.Min(point.X, Upgrade(site).X - Aside(Upgrade(site), FromUpgrade));
        point.X = Math.Max(point.X, Manager(site).X + Aside(Manager(site), FromManager));
        return point;

        float Aside(Vector3 sign, float distance)
        {
            var above = SeenHeight(point) + PinHead - SeenHeight(sign);
            return MathF.Sqrt(Math.Max(0, distance * distance - above * above));
        }
    }

    /// <summary>How high up in the picture a point is seen.</summary>
    static float SeenHeight(Vector3 point) => point.Y * Pitch.Cos - point.Z * Pitch.Sin;
}
