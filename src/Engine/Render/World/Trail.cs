using System.Numerics;

namespace Engine;

/// <summary>A ribbon that follows the node and fades behind it.</summary>
public sealed class Trail : WorldGraphic
{
    const float Step = .05f;

    readonly List<(Vector3 Place, float Age, bool IsJoined)> _points = [];
    bool _wasEmitting;

    /// <summary>Seconds until a piece of the ribbon is gone.</summary>
    public float Time { get; set; } = 1;

    /// <summary>Off: what is there fades, nothing new comes.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>Flat on the ground, in place of facing the camera.</summary>
    public bool Lies { get; set; }

    /// <summary>At the node and at the far end.</summary>
    public (float Near, float Far) Width { get; set; } = (.3f, 0);
    public Gradient Colors { get; set; } = new((0, Color.White), (1, Color.Clear));
    public Material Material { get; set; } = StandardMaterials.Flat;

    public void Clear() => _points.Clear();

    internal override void OnSwitched(bool on)
    {
        base.OnSwitched(on);
        Clear();
    }

    protected internal override void OnLateUpdate()
    {
        for (var i = 0; i < _points.Count; i++)
            _points[i] = _points[i] with { Age = _points[i].Age + Delta };
        while (_points.Count > 0 && _points[0].Age >= Time)
            _points.RemoveAt(0);
        var here = Transform.Position;
        // After a pause it begins anew, and leaves the way between clean.
        if (Emits && (!_wasEmitting || _points.Count == 0 || Vector3.DistanceSquared(_points[^1].Place, here) > Step * Step))
            _points.Add((here, 0, _wasEmitting));
        _wasEmitting = Emits;
    }

    protected internal override void Draw(QuadBatch batch, in CameraView camera)
    {
        for (var i = 1; i < _points.Count; i++)
        {
            var (from, to) = (_points[i - 1], _points[i]);
            var across = Vector3.Cross(to.Place - from.Place, Lies ? Vector3.UnitY : camera.Position - to.Place);
            if (!to.IsJoined || across.LengthSquared() < 1e-12f)
                continue;
            across = Vector3.Normalize(across);
            var (first, last) = (from.Age / Time, to.Age / Time);
            var (wide, narrow) = (across * float.Lerp(Width.Near, Width.Far, last) / 2, across * float.Lerp(Width.Near, Width.Far, first) / 2);
            var (near, far) = (QuadCorner.Tint(Colors.At(last)), QuadCorner.Tint(Colors.At(first)));
            batch.Add(Material.Texture,
                new(to.Place - wide, new(last, 0), new(last, 0), near), new(to.Place + wide, new(last, 1), new(last, 1), near),
                new(from.Place + narrow, new(first, 1), new(first, 1), far), new(from.Place - narrow, new(first, 0), new(first, 0), far), Material);
        }
    }
}
