using System.Numerics;

namespace Events;

/// <summary>The rose hedge, and the plants that are cut into shape around it.</summary>
static class Hedges
{
    /// <param name="x">The middle of the hedge.</param>
    /// <param name="detail">The detail of its roses.</param>
    public static void Add(MeshBuilder mesh, float x, float z, float length, float height, int seed, int detail = 1)
    {
        var random = new Random(seed + 9);
        var (from, to) = (x - length / 2, x + length / 2);
        mesh.Box(new(x, 0, z), new(length, height, .7f), 0x3E7444, .16f);
        for (var leaf = from + .15f; leaf < to; leaf += .34f)
            for (var row = 0; row < 3; row++)
            {
                var place = new Vector3(leaf + random.NextSingle() * .16f, height * (.2f + row * .38f), z + .26f - row * .06f);
                mesh.Rock(place, new(.26f, .24f, .2f), random.Next(2) == 0 ? 0x4C8450 : 0x5C945A, random.Next(99), .24f);
            }
        for (var rose = from + .2f; rose < to; rose += .36f)
        {
            var at = new Vector3(rose + random.NextSingle() * .2f, height * (.3f + .65f * random.NextSingle()), z + .48f);
            Rose(mesh, at, random, detail);
        }
    }

    /// <summary>A red rose, or now and then a pink one.</summary>
    public static void Rose(MeshBuilder mesh, Vector3 at, Random random, int detail)
    {
        Finish red = random.Next(4) == 0 ? 0xFF7A9A : 0xE0203A;
        mesh.Ball(at, new(.11f, .1f, .09f), red, detail).Ball(at + new Vector3(0, .02f, .06f), new(.06f), red.Shade(.72f), detail - 1);
    }

    /// <summary>The trees behind the garden.</summary>
    public static void Grove(MeshBuilder mesh)
    {
        var random = new Random(5);
        for (var x = -42f; x < 42; x += 2.1f)
        {
            var (size, green) = (1.6f + random.NextSingle() * 1.5f, random.Next(2) == 0 ? 0x4E8A58 : 0x5F9C60);
            mesh.Rock(new(x, size * .7f, -27 - random.NextSingle() * 4), new(size * 1.1f, size, size), green, random.Next(99), .12f, 2);
        }
    }

    /// <summary>Two balls of box in a pot, one on top of the other.</summary>
    public static void Topiary(MeshBuilder mesh, float x, float z) => mesh
        .Cylinder(new(x, 0, z), .3f, .34f, 0xC9744A, .36f, 14)
        .Rock(new(x, .78f, z), new(.5f, .52f, .5f), 0x4C8450, 3, .1f, 2).Rock(new(x, 1.45f, z), new(.34f), 0x5C945A, 4, .1f, 2);
}
