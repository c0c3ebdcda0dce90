using System.Numerics;

namespace Events;

/// <summary>Two ripples that run away from a boat, and foam behind it: long at full speed, gone when it lies still.</summary>
sealed class Wake : Component
{
    /// <summary>Over the ground of the road, so that it lies just over the water.</summary>
    const float Height = .17f;

    const float FullSpeed = 10, Sluggish = .25f;

    static readonly Finish Ripple = Finish.Satin(0xBCEBDC), Foam = Finish.Satin(0xF0FFFA);

    static readonly Prop Trail = new("wake", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            Vector3 bow = new(side * .75f, 0, -1.7f), near = new(side * 1.35f, 0, 1.5f), far = new(side * 2.15f, 0, 5.4f), inside = new(side * 1.05f, 0, 1.6f);
            var (a, b, c) = side > 0 ? (bow, inside, near) : (bow, near, inside);
            var (d, e, f) = side > 0 ? (near, inside, far) : (inside, near, far);
            mesh.Triangle(a, b, c, Foam).Triangle(d, e, f, Ripple);
        }
        for (var i = 0; i < 6; i++)
            mesh.Loft([[.. Ring.Circle(.01f, .52f - i * .07f, 8, 1.5f).Select(point => point + new Vector3(MathF.Sin(i * 2.4f) * .22f, 0, 2.4f + i * .72f))]],
                [i < 3 ? Foam : Ripple], Caps.Top);
    });

    Vector3 _last;
    float _share;

    public static Node Make()
    {
        var node = Trail.Moving();
        node.Require<MeshRenderer>().CastsShadow = false;
        node.Add(new Wake());
        return node.At(0, Height);
    }

    protected override void OnLateUpdate()
    {
        var place = Transform.Position;
        if (Delta > 0)
            _share = float.Lerp(_share, Math.Clamp(Vector3.Distance(place, _last) / Delta / FullSpeed, 0, 1), Math.Min(1, Delta / Sluggish));
        (_last, Transform.LocalScale) = (place, new(MathF.Max(.01f, MathF.Sqrt(_share)), 1, MathF.Max(.01f, _share)));
    }
}
