using System.Numerics;

namespace Events;

/// <summary>A nose that reaches from a face into the case. What it swallows is seen on its way up.</summary>
sealed class Trunk : Component
{
    const int Rings = 34;

    /// <summary>Shares of its length: how fast a lump travels in a second, and how long it is.</summary>
    const float Hurry = 1.5f, Lump = .05f;

    readonly NoseLook _look;
    readonly Node[] _rings;
    readonly Node _tip;
    readonly List<float> _lumps = [];

    public Trunk(NoseLook look)
    {
        _look = look;
        _rings = [.. Enumerable.Range(0, Rings).Select(i => Ring(look.Name, i % 4 == 3 ? look.Nose.Fold : look.Nose.Skin, i % 4 == 3))];
        _tip = Stages.Model($"{look.Name} nostril", mesh => mesh
            .Lathe(default, [(.8f, 0), (.86f, .1f), (.62f, .42f), (.46f, .54f)], [look.Tip], 28, Caps.None)
            .Lathe(new(0, .02f, 0), [(.78f, 0), (.5f, .36f)], [look.Tip.Shade(.4f)], 28, Caps.Top)).Placed(scale: look.Thickness.Tip / .5f);
    }

    /// <summary>Where the nose ends.</summary>
    public Vector3 End { get; set; }

    /// <summary>Sends a lump up the nose.</summary>
    public void Gulp() => _lumps.Add(1);

    protected override void OnCreate()
    {
        Node.Add(_rings);
        Node.Add(_tip);
        Show();
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < _lumps.Count; i++)
            _lumps[i] -= Delta * Hurry;
        _lumps.RemoveAll(lump => lump < -Lump);
        Show();
    }

    void Show()
    {
        Vector3[] way =
        [
            .. _look.Way.Select(point => point + new Vector3(0, SuctionCase.Roof, 0)),
            SuctionCase.Hole, SuctionCase.Hole + new Vector3(End.X * .25f, -.9f, -.2f),
            End + new Vector3(0, .9f, 0), End + new Vector3(0, .3f, 0),
        ];
        for (var i = 0; i < Rings; i++)
        {
            var (here, next) = (SmoothWay.At(way, i / (float)Rings), SmoothWay.At(way, (i + 1f) / Rings));
            var (share, along) = (i / (Rings - 1f), next - here);
            var thick = float.Lerp(_look.Thickness.Face, _look.Thickness.Tip, share);
            foreach (var lump in _lumps)
                thick += .26f * _look.Thickness.Face * MathF.Exp(-MathF.Pow((share - lump) / Lump, 2));
            var ring = _rings[i].Transform;
            ring.LocalPosition = here;
            // The ring's own axis is its height.
            ring.LocalRotation = Rotations.Look(along, Vector3.UnitX) * Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);
            ring.LocalScale = new(thick, along.Length() * 1.25f, thick);
        }
        _tip.Transform.LocalPosition = End;
    }

    static Node Ring(string name, Finish skin, bool isFold) => Stages.Model($"{name} {(isFold ? "fold" : "ring")}", mesh =>
    {
        using (mesh.Soft(80))
            mesh.Lathe(default, [(.93f, -.5f), (1, -.2f), (1, .2f), (.93f, .5f)], [skin], 24, Caps.None);
    }).Placed();
}
