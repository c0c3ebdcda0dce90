using System.Numerics;

namespace Events;

/// <summary>The cactus in a hard hat that stands at a road without a partner.</summary>
sealed class StandIn : Component
{
    const float Height = 3.7f;

    /// <summary>Degrees by which it leans back, so that the camera above sees more than its hat.</summary>
    const float Lean = 24;

    readonly Node _body = Toys.Part("stand-in", mesh =>
    {
        var plant = Plants.Cactus(2);
        plant.AddTo(mesh, 0, 0, scale: Height / plant.Mesh.Bounds.Size.Y);
    });

    readonly Node _hat = Toys.Part("his hat", mesh =>
    {
        using (mesh.At(roll: -8, scale: 1.35f))
            Hat.HardHat(new(mesh, Cast.June.Head, new(1, 1), fine: true), Cast.June with { HatColor = 0xFF7A2E });
    }).At(0, Height - .5f);

    /// <summary>The cactus tips its hat and walks off, because a partner has come.</summary>
    public Sequence Leave()
    {
        const int steps = 5;
        var motion = new Sequence(this)
            .Append(_hat.Transform.TurnTo(new Vector3(0, 0, 38), .22f).Ease(Ease.OutQuad))
            .Join(_hat.MoveLocalTo(new(.35f, Height + .15f, 0), .22f).Ease(Ease.OutQuad))
            .Interval(.2)
            .Append(_hat.Transform.TurnTo(default, .2f).Ease(Ease.InQuad))
            .Join(_hat.MoveLocalTo(new(0, Height - .5f, 0), .2f).Ease(Ease.InQuad));
        for (var step = 1; step <= steps; step++)
            motion.Append(_body.MoveLocalTo(new(0, 0, -step * .9f), .16f)).Join(_body.PunchPosition(new(0, .3f, 0), .16f, 1)).Join(_body.ScaleTo(1 - step * .12f, .16f));
        return motion.Append(_body.ScaleTo(.001f, .15f));
    }

    protected override void OnCreate()
    {
        _body.Add(_hat);
        Transform.LocalRotation = Rotations.Euler(Lean, 0);
        Node.Add(_body);
    }
}
