using System.Numerics;

namespace Events;

/// <summary>One cell of the bed: a sod, and the soil that is left when it is gone.</summary>
sealed class TurfPatch(int kind, float size) : Component
{
    readonly Node _sod = new("sod") { new MeshRenderer { Material = SignPainter.Material, Settles = true } };
    readonly Node _soil = new("soil") { new MeshRenderer { Material = SignPainter.Material, Settles = true, Mesh = TurfModels.MeshOf(Turf.Dug, kind, size) } };

    public Turf Cover { get; private set; }

    protected override void OnCreate() => Node.Add(_sod, _soil);

    public void Show(Turf cover)
    {
        Cover = cover;
        _sod.Transform.KillTweens();
        (_sod.Transform.LocalScale, _sod.Transform.LocalPosition, _sod.Transform.LocalRotation) = (Vector3.One, default, Quaternion.Identity);
        _sod.ActiveSelf = cover != Turf.Dug;
        if (cover != Turf.Dug)
            _sod.Require<MeshRenderer>().Mesh = TurfModels.MeshOf(cover, kind, size);
    }

    /// <summary>Shakes the sod, because the spade has hit beside it, or only cracked the stone.</summary>
    public void Wobble(float strength)
    {
        if (Cover != Turf.Dug)
            _sod.PunchScale(new Vector3(.4f, -1.6f, .4f) * strength, .45f, 8).Unscaled().Link(Node);
    }

    /// <summary>Tears the sod out, and throws it away.</summary>
    public async Task FlyOff(CancellationToken token)
    {
        _ = _sod.TurnTo(new(50, 20, -60), .3f).Ease(Ease.OutQuad).Unscaled().Link(Node);
        _ = _sod.MoveLocalTo(new(.25f, .95f, -.2f), .3f).Ease(Ease.OutCubic).Unscaled().Link(Node);
        await _sod.ScaleTo(.05f, .3f).Ease(Ease.InCubic).Unscaled().Link(Node).Wait(token);
    }

    /// <summary>Lets the sod grow again.</summary>
    public async Task Grow(double delay, CancellationToken token)
    {
        // So deep that no stone on it is seen before.
        _sod.Transform.LocalPosition = new(0, -.5f, 0);
        await _sod.MoveLocalTo(default, .4f).Ease(Ease.OutBackBy(2.6)).Delay(delay).Unscaled().Link(Node).Wait(token);
    }
}
