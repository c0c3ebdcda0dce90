using System.Numerics;

namespace Game;

/// <summary>A rectangle of the ground over which the eye has angles of its own.</summary>
/// <param name="ExtendsInner">Half the size of the inner part, where the angles apply in full.</param>
/// <param name="ExtendsOuter">Half the size of the whole area. Towards its edge, the angles fade into the usual ones.</param>
/// <param name="Angles">Degrees downwards, and clockwise from north.</param>
public sealed record CameraAngleArea(Vector2 Center, Vector2 ExtendsInner, Vector2 ExtendsOuter, Vector2 Angles)
{
    /// <summary>Cars that do stunts on a track are seen better from a lower angle.</summary>
    public static CameraAngleArea AtTrack(Site site) =>
        new(new(site.Center.X, site.Center.Z), new(25, 8), new(50, 30), LevelView.UsualAngles with { X = 38 });

    /// <summary>The angles at a point of the ground. Where areas overlap, they are mixed, so that the picture never jumps.</summary>
    public static Vector2 AnglesAt(Vector2 ground, IReadOnlyList<CameraAngleArea> areas, Vector2 usual)
    {
        var (change, shares) = (Vector2.Zero, 0f);
        for (var i = 0; i < areas.Count; i++)
        {
            var share = areas[i].ShareAt(ground);
            change += (areas[i].Angles - usual) * share;
            shares += share;
        }
        return usual + change / Math.Max(1, shares);
    }

    float ShareAt(Vector2 ground)
    {
        var faded = (Vector2.Abs(ground - Center) - ExtendsInner) / (ExtendsOuter - ExtendsInner);
        return 1 - Math.Clamp(Math.Max(faded.X, faded.Y), 0, 1);
    }
}
