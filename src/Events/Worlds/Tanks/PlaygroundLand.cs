using System.Numerics;

namespace Events;

/// <summary>An army base that is run like a kindergarten: grass in camouflage, and a running track for those who run on chains.</summary>
static class PlaygroundLand
{
    static readonly Prop Ball = new("ball", mesh => mesh
        .Ball(new(0, .42f, 0), new(.45f), Toy.Red, 2).Lathe(new(0, .36f, 0), [(.465f, 0), (.465f, .13f)], [Toy.Cream], 16));

    static readonly Prop Cube = new("cube", mesh => mesh.Block(default, .95f, 12, Toy.Blue, "B", SignColors.Blue));

    public static readonly Land Base = Land.Oregon with
    {
        Name = "Detour",
        Light = Lighting.Desert with
        {
            ToSun = new(-.6f, 1.1f, .6f), Sun = new Vector3(1, .90f, .70f) * 3.1f, Sky = new Vector3(.55f, .70f, 1) * .85f,
            Bounce = new Vector3(.72f, .70f, .36f) * .5f,
            Haze = new(.80f, .84f, .50f), HazeAmount = .16f, Heaven = [Color.Hex(0xC8CE86)],
        },
        Ground = Color.Hex(0x7C9E52), DarkGround = Color.Hex(0x6A9048), LightGround = Color.Hex(0x8CAA5C), Shoulder = Color.Hex(0xD8B878),
        RockBands = Land.Colors(0x7CA848, 0x8CB854, 0x6C9840, 0x94BC5C, 0x5E8C3C, 0x84B04C), RockTop = Color.Hex(0x9CC45C), RockFoot = Color.Hex(0x6C9840),
        Road = new(0xBC5A46, 0xAC4E3C, 0xFFFFFF, 0xFFFFFF) { IsWorn = false },
        Mountain = Blocks,
        Trees = [Plants.Maple, Crown(0x5CA83C), Crown(0x78BC44)],
        Bushes = [Plants.Bush(1, 0x6FAE4A, 0x5B9A48, 0x8CC25A), Plants.Bush(2, 0x8CC25A, 0x6FAE4A, 0x5B9A48), Plants.Flowers(0xFFFFFF)],
        Stones = [Ball, Cube], Garden = [Crown(0x5CA83C), Crown(0x78BC44), Crown(0x5CA83C)], Grass = Land.Colors(0x7CAC44, 0xA8CC5C, 0x5E8C3C),
        Bird = new("paper plane", 0xFFFFFF, 0xE8F0FF),
    };

    static Prop Crown(Finish leaf) => new("round tree", mesh => mesh
        .Cylinder(default, .2f, 1.5f, 0x9A6B4A, .15f, 7).Rock(new(0, 2.4f, 0), new(1.25f, 1.15f, 1.25f), leaf, 4, .12f, 2));

    /// <summary>The playground's mountains: building blocks that nobody has tidied up.</summary>
    static void Blocks(MeshBuilder mesh, Land land, float radiusX, float radiusZ, float height, int seed)
    {
        var (side, random) = (Math.Min(radiusX, radiusZ) * .62f, new Random(seed));
        Finish Any() => Toy.All[random.Next(Toy.All.Length)];
        foreach (var (x, high) in new[] { (-.55f, .62f), (.55f, .5f) })
            mesh.Box(new(x * radiusX, -.3f, 0), new(side, height * high, side), Any(), .5f);
        mesh.Box(new(0, height * .56f, 0), new(radiusX * 1.55f, height * .16f, side), Any(), .5f)
            .Lathe(new(-.5f * radiusX, height * .72f, 0), [(side * .5f, 0), (side * .48f, .4f), (.2f, height * .3f)], [Any()], 18, Caps.Top)
            .Cylinder(new(.5f * radiusX, height * .72f, 0), side * .42f, height * .2f, Any(), sides: 18, bevel: .4f);
    }
}
