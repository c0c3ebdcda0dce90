using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A small floating stone for people who wait beside the road, where there is no ground.</summary>
static class SteppingStone
{
    static readonly Prop Stone = new("stepping stone", mesh => mesh
        .Lathe(new(0, -.7f, 0), [(.12f, 0), (.6f, .3f), (1, .52f), (1.02f, .64f), (.95f, .7f)],
            [Neon(0xFFC24A), Satin(0xC9D4E6), Neon(0x7CF0FF), Satin(0xFFF8EC)], 22, cap: 0xD0DAEA));

    public static Node At(Vector3 place) => Stone.Standing().At(place.X, place.Y, place.Z);
}
