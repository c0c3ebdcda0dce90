using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Buoys that mark where nothing was ever thrown into the water.</summary>
static class Buoys
{
    static readonly Prop Buoy = new("buoy", mesh => mesh
        .Lathe(new(0, -.3f, 0), [(.7f, 0), (.7f, .5f), (.3f, 1.3f), (.12f, 1.7f)], [Satin(0xE0303A), 0xFFF8E8, Satin(0xE0303A)], 12)
        .Ball(new(0, 1.6f, 0), new(.24f), Lamp(0xFFC24A), 1)) { IsLively = true };

    static readonly Prop Anchored = new("chain", mesh => mesh.Box(new(0, -1, 0), new(.1f, .5f, .1f), 0x2A2E44, 0))
    {
        Life = () => [new Node("buoy") { Buoy.Moving().Swaying(Vector3.UnitZ, 7, 3.7f) }.Floating(.08f, 2.9f)],
    };

    public static IEnumerable<Sight> Around =>
        Sight.Several(Anchored, 1, (18.6f, -8.6f), (17.6f, 1.6f), (19.5f, -29), (24, 12), (27, -21), (33, -3), (25, -47), (38, -36), (41, 19));
}
