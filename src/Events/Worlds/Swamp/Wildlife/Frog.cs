using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Frogs that sing all evening, and have one song.</summary>
static class Frog
{
    static readonly Finish Green = Satin(0x8CD04A);

    public static readonly Prop Body = new("frog", mesh =>
    {
        mesh.Ball(new(0, .26f, 0), new(.34f, .26f, .4f), Green, 2).Ball(new(0, .2f, -.16f), new(.28f, .18f, .3f), Satin(0xE9F0B0), 1);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .17f, .52f, -.2f), new(.14f), 0xFFFFFF, 1).Ball(new(side * .17f, .54f, -.31f), new(.07f), 0x1B2520, 1)
                .Ball(new(side * .34f, .12f, .16f), new(.12f, .1f, .26f), Green, 1);
    }) { IsLively = true };

    /// <summary>Three frogs, each on a leaf of its own, that jump in turn.</summary>
    public static readonly Prop Chorus = new("frogs", mesh => mesh.Pad(0, 0, .8f).Pad(1.4f, .7f, .65f).Pad(-1, 1.2f, .6f))
    {
        Life = () => [Singer(0, 0, 1.25f, 3.1f), Singer(1.4f, .7f, 1, 4.3f), Singer(-1, 1.2f, .9f, 5.3f)],
    };

    static Node Singer(float x, float z, float size, float period) => Body.Moving().At(x, SwampWater.Level, z).Turned(170 + x * 20).Scaled(size)
        .Doing(time => new(new(0, MathF.Max(0, MathF.Sin(MathF.Min(time % period, .4f) / .4f * MathF.PI)) * .7f, 0), Quaternion.Identity));
}
