using System.Numerics;
using Engine;
using static Engine.Finish;

namespace Game;

/// <summary>The waves and spray around a car that wades: wide at full speed, gone when it stands.</summary>
public sealed class SwampWake(TrafficCar car) : Component
{
    /// <summary>Of the water, over the ground that the car drives on.</summary>
    public const float Depth = .3f;

    static readonly Finish Foam = Satin(0xF4FFFC), Ripple = Satin(0xA8E8D0);

    static readonly Prop Waves = new("wake", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 7; i++)
            {
                var size = .55f - i * .055f;
                mesh.Ball(new(side * (.9f + MathF.Sqrt(i) * .55f), 0, i * .95f - 2.4f), new(size, size * .7f, size * 1.5f), i < 5 ? Foam : Ripple, 1);
            }
            for (var i = 0; i < 3; i++)
                mesh.Ball(new(side * (.55f - i * .12f), 0, 2.7f + i * .9f), new(.5f - i * .12f, .2f, .7f), i < 2 ? Foam : Ripple, 1);
        }
        mesh.Ball(new(0, 0, -2.65f), new(1, .35f, .45f), Foam, 1);
    });

    public static SwampWake Make(TrafficCar car)
    {
        var (node, spray, wake) = (Waves.Moving(), Fx.Splashes(new Vector3(3, .1f, 3.5f)), new SwampWake(car));
        node.Require<MeshRenderer>().CastsShadow = false;
        node.Add(spray);
        node.Add(wake);
        node.Transform.LocalPosition = new(0, Depth, 0);
        return wake;
    }

    protected override void OnLateUpdate()
    {
        var share = Math.Min(1, car.CurrentSpeed / car.Kind.TopSpeed);
        Transform.LocalScale = new(share, 1, share);
        var spray = Node.Require<ParticleSystem>();
        if (share == 0)
            spray.Stop();
        else if (!spray.IsEmitting)
            spray.Play();
    }
}
