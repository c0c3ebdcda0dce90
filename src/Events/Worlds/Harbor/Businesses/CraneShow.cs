using System.Numerics;

namespace Events;

/// <summary>The crane lets a crate down onto the car, and lets go a little early.</summary>
sealed class CraneShow : ServiceShow
{
    /// <summary>The height of the crane's beam over the floor of the lot.</summary>
    public const float Beam = 6.4f;

    /// <summary>The share of its way down after which the crate is let go.</summary>
    const float Early = .86f;

    static readonly Prop Crate = new("crate", mesh =>
    {
        mesh.Box(default, new(1.4f, 1, 1.3f), 0xC08A52, .05f);
        foreach (var y in new[] { .1f, .76f })
            mesh.Box(new(0, y, 0), new(1.48f, .16f, 1.38f), 0xDDA25C, 0);
    });

    /// <summary>Hangs down one metre.</summary>
    static readonly Prop Rope = new("rope", mesh => mesh.Box(new(0, -1, 0), new(.09f, 1, .09f), 0x2A2E44, 0));

    Node _rope;

    protected override void Build()
    {
        Node.Add(_rope = Rope.Moving().At(0, Beam));
        _rope.Transform.LocalScale = new(1, .4f, 1);
    }

    public override void Begin(Service service)
    {
        var (car, crate) = (service.Car, Crate.Moving());
        var roof = Transform.ToLocal(car.MovableTransform.ToWorld(car.Cargo.Roof));
        Node.Add(crate);
        _ = new Sequence(crate)
            .Append(Tween.Between(0, Early, service.Duration * .7f, share => Lower(crate, roof, share), Node).Ease(Ease.InOutSine))
            .Append(crate.MoveLocalTo(roof, .16f).Ease(Ease.InSine))
            .Call(() =>
            {
                car.Cargo.AttachItem(crate);
                _ = car.FakeCar.Body.PunchScale(new Vector3(.04f, -.2f, .04f), .7f, 6).Link(car.Node);
            })
            .Append(_rope.ScaleTo(new Vector3(1, .4f, 1), service.Duration * .2f))
            .Link(Node);
    }

    void Lower(Node crate, Vector3 roof, float share)
    {
        crate.Transform.LocalPosition = Vector3.Lerp(new(0, Beam - 1.6f, roof.Z), roof, share);
        _rope.Transform.LocalPosition = new(0, Beam, roof.Z);
        _rope.Transform.LocalScale = new(1, Beam - crate.Transform.LocalPosition.Y - 1, 1);
    }
}
