using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A place for photographs. Every tourist takes the same one, before a moon that isn't even the real one.</summary>
static class Souvenir
{
    const float Floor = .06f;

    static readonly Prop Moon = new("paper moon", mesh =>
    {
        for (var i = 0; i < 12; i++)
            mesh.Tube([Horn(i), Horn(i + 1)], .12f + .5f * MathF.Sin((i + .5f) / 12 * MathF.PI), Neon(0xFFE27A), sides: 12);
        foreach (var (x, y, size) in new[] { (-2.3f, 3.1f, .3f), (1.2f, 3.3f, .36f), (2.4f, 1.6f, .26f) })
            mesh.Ball(new(x, y, -.3f), new(size), Neon(0x8CF4FF), 0).Tube([new(x, 0, -.3f), new(x, y, -.3f)], .03f, 0xC9D4E6, sides: 4);

        static Vector3 Horn(int step)
        {
            var (sin, cos) = MathF.SinCos((step * 20 + 70) * MathF.PI / 180);
            return new(cos * 1.75f, 2.1f + sin * 1.75f, -.2f);
        }
    });

    public static readonly Prop Dish = new("photo dish", mesh => mesh
        .Lathe(default, [(.6f, -2.6f), (3, -1.1f), (4.5f, -.6f), (4.7f, -.3f), (4.6f, .02f), (4.4f, Floor)],
            [Neon(0x7CF0FF), Satin(0xC9D4E6), Satin(0xC9D4E6), Satin(0x8A5BE0), 0xFFF8EC], 40, cap: 0xE8E0F8)
        .Loft([Ring.Circle(Floor + .01f, 3.9f, 40), Ring.Circle(Floor + .01f, 3.7f, 40)], [Satin(0x8A5BE0)], Caps.None))
    {
        Life = () =>
        [
            new Node("photo zone")
            {
                new PhotoZoneIdleActivity(StationType.StarCityHallOfBureacracy, [.. Enumerable.Range(0, 5).Select(Aliens.Of)],
                    [Standing(2.2f, -1.2f), Standing(2.8f, -.1f), Standing(2.9f, 1), Standing(2.4f, 2.1f), Standing(1.4f, 2.9f)],
                    Pose.Facing(new(-.9f, Floor, -1.3f), new(-.9f, 0, 4)), Pose.Facing(new(-.9f, Floor, 1.5f), new(-.9f, 0, -4)), (Standing(.9f, -.4f), Standing(.2f, 2.6f))),
                Moon.Standing().At(-.9f, Floor, -2.4f),
            },
        ],
    };

    /// <summary>A place in the queue, from which one sees the photographer.</summary>
    static Pose Standing(float x, float z) => Pose.Facing(new(x, Floor, z), new(-.9f, Floor, 0));
}
