namespace Game;

/// <summary>Shots at a tin duck over the counter, which falls for it every time.</summary>
sealed class RangeShow : ServiceShow
{
    const float Reloading = .9f;

    static readonly Prop Duck = new("duck", mesh => mesh
        .Box(default, new(.08f, .5f, .08f), 0x59606E)
        .Ball(new(0, .65f, 0), new(.5f, .32f, .16f), Finish.Satin(0xFFC62E), 1).Ball(new(.28f, 1.05f, 0), new(.25f, .25f, .15f), Finish.Satin(0xFFC62E), 1)
        .Ball(new(.56f, 1.02f, 0), new(.16f, .07f, .08f), 0xE0343A, 0).Ball(new(.32f, 1.12f, .13f), new(.05f, .05f, .04f), 0x1B2545, 0));

    ShootingRangeTarget _duck;
    ParticleSystem _flash;
    Tween? _shots;

    protected override void Build()
    {
        _flash = Add(Fx.Sparks(), Door(up: 1.5f, south: -.7f));
        Node.Add((_duck = ShootingRangeTarget.Make(Duck.Moving())).Node);
        _duck.Transform.LocalPosition = Door(up: 2.85f, south: .1f);
        _duck.Transform.Rotation = System.Numerics.Quaternion.Identity;
    }

    public override void Begin(Service service)
    {
        _flash.Play();
        _shots = new Sequence(this).Interval(Reloading).Call(_duck.GetHit).Forever().Link(Node);
    }

    public override void End(Service service)
    {
        _flash.Stop();
        _shots?.Kill();
    }
}
