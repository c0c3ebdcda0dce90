using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The customer tries the rockets, and everybody in the harbor sees them.</summary>
sealed class RocketShow : ServiceShow
{
    const float Pause = 1.3f, Climb = .8f;

    static readonly uint[] Colors = [0xFF5A4A, 0xFFC83A, 0x5AE88A, 0x5AB8FF];

    static readonly Prop Small = new("rocket", mesh => Rocket(mesh, 0xE0303A));

    Node _rocket;
    Tween? _shots;

    /// <summary>A rocket on its stick, two metres high.</summary>
    public static void Rocket(MeshBuilder mesh, Finish paint) => mesh
        .Cylinder(new(0, .2f, 0), .26f, 1.3f, Satin(paint), sides: 12).Lathe(new(0, 1.5f, 0), [(.34f, 0), (.03f, .6f)], [Satin(0xFFF1DC)], 12, Caps.Both)
        .Lathe(new(0, .6f, 0), [(.27f, 0), (.27f, .36f)], [0xFFF8E8], 12, Caps.None).Box(new(.2f, -.1f, 0), new(.07f, .9f, .07f), 0xB97A44, 0);

    protected override void Build()
    {
        Node.Add(_rocket = Small.Moving());
        _rocket.Add(Fx.Fire().Always().At(0, .1f));
        _rocket.ActiveSelf = false;
    }

    public override void Begin(Service service)
    {
        var (start, shot) = (Site.At(-3 + Station.Index * 1.1f, -4.7f, 3), Station.Index);
        _shots = new Sequence(this).Call(() => Launch(start, shot++)).Interval(Pause).Forever().Link(Node);
    }

    public override void End(Service service) => _shots?.Kill();

    void Launch(Vector3 start, int shot)
    {
        var end = start + new Vector3(MathF.Sin(shot * 2.4f) * 2.5f, 8.5f, -1);
        (_rocket.Transform.Position, _rocket.ActiveSelf) = (start, true);
        _ = new Sequence(_rocket).Append(_rocket.MoveTo(end, Climb).Ease(Ease.OutSine)).Call(() =>
        {
            _rocket.ActiveSelf = false;
            Fx.Play(Node, Fx.Firework(Colors[shot % Colors.Length]), end);
        }).Link(Node);
    }
}
