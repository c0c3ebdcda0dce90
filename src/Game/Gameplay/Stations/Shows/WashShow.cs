using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>An arch with turning brushes rolls over the car, which vanishes in foam and comes out shining.</summary>
sealed class WashShow : ServiceShow
{
    /// <summary>Metres that the arch rolls from the middle of the car, where it is in nobody's way, to the end where no worker stands.</summary>
    const float Reach = 1.9f;

    static readonly Finish Pink = Satin(0xFF5EA0), Blue = Satin(0x35D0FF), Frame = Satin(0x2E8BFF), White = Satin(0xFFFFFF);

    readonly List<Transform> _brushes = [];
    Node _arch, _foam;
    ParticleSystem _bubbles, _water;
    bool _isTurning;

    protected override void Build()
    {
        _arch = Part("arch", mesh =>
        {
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * 1.3f, 0, 0), new(.13f, 2.55f, .4f), Frame, .03f).Box(new(side * 1.3f, 0, 0), new(.17f, .3f, .6f), 0x39404F, .03f);
            mesh.Box(new(0, 2.5f, 0), new(2.74f, .34f, .5f), Frame, .08f).Box(new(0, 2.56f, 0), new(2.5f, .16f, .54f), White, .03f);
        });
        Brush("side brush", new(-1.06f, .1f, 0), Rotations.Euler(0, 0), 2, Pink);
        Brush("side brush", new(1.06f, .1f, 0), Rotations.Euler(0, 0), 2, Blue);
        Brush("top brush", new(-1.05f, 2.2f, 0), Rotations.Euler(0, 0, -90), 2.1f, Pink);
        _foam = Part("foam", Foam);
        _foam.ActiveSelf = false;
        Node.Add(_arch, _foam);
        _bubbles = Add(Fx.Bubbles(new(2, .4f, 3.6f)), new(0, 1.4f, 0));
        _water = new Node("water") { Fx.Water(new(2.2f, .1f, .3f)) }.Require<ParticleSystem>();
        _water.Transform.LocalPosition = new(0, 2.4f, 0);
        _arch.Add(_water.Node);
    }

    public override void Begin(Service service)
    {
        var (duration, end) = (service.Duration, -MathF.Sign(Worker.Z) * Reach);
        _isTurning = true;
        _bubbles.Play();
        _water.Play();
        _foam.ActiveSelf = true;
        _foam.Transform.LocalScale = new(1, 0, 1);
        _ = new Sequence(Node)
            .Append(_arch.Transform.MoveLocalZTo(end, duration / 2).Ease(Ease.InOutSine))
            .Join(_foam.Transform.ScaleTo(1, duration * .3f).Ease(Ease.OutBack))
            .Append(_arch.Transform.MoveLocalZTo(0, duration / 2).Ease(Ease.InOutSine))
            .Join(_foam.Transform.ScaleTo(new Vector3(1, 0, 1), duration * .4f).Ease(Ease.InSine));
    }

    public override void End(Service service)
    {
        _isTurning = false;
        _bubbles.Stop();
        _water.Stop();
        _foam.ActiveSelf = false;
        service.Car.Trouble.SetTuned();
    }

    protected override void OnUpdate()
    {
        if (!_isTurning)
            return;
        foreach (var brush in _brushes)
            brush.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, Delta * 14);
    }

    void Brush(string name, Vector3 place, Quaternion turn, float length, Finish finish)
    {
        var brush = Part(name, mesh => mesh.Loft(
            [.. Enumerable.Range(0, 9).Select(i => Ring.Shape(i * length / 8, 12, corner => (i % 2 == 0 ? .2f : .3f) - corner % 2 * .06f))],
            [finish, finish.Shade(.85f)], Caps.Both, smoothing: 20), place);
        brush.Transform.LocalRotation = turn;
        _brushes.Add(brush.Transform);
        _arch.Add(brush);
    }

    /// <summary>Heaps over bonnet, roof and boot.</summary>
    static void Foam(MeshBuilder mesh)
    {
        var random = new Random(5);
        for (var i = 0; i < 26; i++)
        {
            float x = (random.NextSingle() - .5f) * 1.9f, z = (i / 25f - .5f) * 3.7f;
            var size = .24f + random.NextSingle() * .24f;
            var roof = MathF.Abs(z - .2f) < 1.1f ? 1.5f : 1.05f;
            mesh.Ball(new(x, roof - MathF.Abs(x) * .2f, z), new(size, size * .8f, size), 0xFFFFFF, 1);
        }
    }
}
