using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>The set that talks to June at every pause.</summary>
static class LoudTelevision
{
    public static readonly Lighting Dusk = Lighting.Portrait with
    {
        ToSun = new(-.6f, .8f, 1), Sun = new Vector3(1, .82f, .66f) * 2.9f, Sky = new Vector3(.74f, .6f, 1) * .9f, Bounce = new Vector3(1, .5f, .4f) * .6f, Rim = 1, Surfaces = new(.86f),
    };

    static readonly Art.Sign Spot = SignPainter.Paint(1.6f, 1.2f, TelevisionArt.Spot, fillsScreen: true);

    public static Scenery Evening { get; } = PosterParts.Panorama("television evening", canvas =>
    {
        const float ground = 1210;
        canvas.Sky((0x3A1A78, 0), (0x8A3AA8, .2f), (0xF0648A, .38f), (0xFFB45A, .5f), (0xB8562E, .52f), (0x5A2440, 1));
        canvas.Lamp(990, 1120, 460, 0xFFE9A0, .8f);
        canvas.Fill(Shape.Circle(990, 1120, 130), 0xFFF3C0, 0xFFC04A);
        canvas.Fill(Shape.Path($"M{Washes.West} {ground} V{ground - 110} L-480 {ground - 120} L-440 {ground - 210} H-270 L-230 {ground - 130} "
            + $"L90 {ground - 130} L120 {ground - 260} H330 L372 {ground - 120} "
            + $"L640 {ground - 90} L900 {ground - 70} L1380 {ground - 130} L1560 {ground - 150} L1610 {ground - 330} H1860 L1900 {ground - 290} H2010 L2070 {ground - 130} "
            + $"L2440 {ground - 90} L2480 {ground - 200} H2600 L2650 {ground - 100} L{Washes.East} {ground - 120} V{ground} Z", 10), 0x7A2C78, 0xB8447A);
        canvas.Wash(ground, Poster.Height + Poster.Reach, (0xC8643A, 0), (0x8A3A34, .3f), (0x4A1C38, 1));
        // The road, away from all this.
        canvas.Fill(Shape.Path($"M700 {ground} H760 L1500 {Poster.Height + Poster.Reach} H-180 Z"), 0x5A4A6A, 0x2E2444);
        for (var i = 0; i < 9; i++)
            canvas.Fill(Shape.Path($"M{728 - i * 6} {ground + 20 + i * i * 22} h{5 + i * 4} l{3 - i} {14 + i * 13} h-{7 + i * 4} Z"), 0xFFD25A);
    });

    /// <summary>The screen that promises double income to players who buy silence.</summary>
    static readonly Art.Sign Double = SignPainter.Paint(1.6f, 1.2f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 160, 120), 0x2E9A5A, 0x0E4A3A);
        canvas.Embossed("x2", 80, 88, 84, 0xFFD24A, Inking.Ink, 7);
    }, fillsScreen: true);

    public static Mesh Set => Stages.Model("loud television", mesh => Build(mesh, Spot));

    static Mesh QuietSet => Stages.Model("quiet television", mesh =>
    {
        Build(mesh, Double);
        foreach (var (x, y, z) in new[] { (-1.9f, 0f, .7f), (-1.9f, .42f, .7f), (-1.7f, .84f, .7f), (1.9f, 0, .7f), (1.75f, .42f, .7f), (.3f, 0, 1.6f) })
            mesh.Box(new(x, y, z), new(1.3f, .4f, .74f), Satin(0x5CC25A), .05f).Box(new(x, y - .01f, z), new(.36f, .43f, .77f), Satin(0xFFF3C0), .03f);
    });

    static void Build(MeshBuilder mesh, Art.Sign picture)
    {
        Finish wood = Satin(0xB85A24), dark = Satin(0x6A2E14), brass = Paint(0xF0A02A);
        mesh.Box(new(0, .8f, 0), new(2.5f, 1.8f, 1.2f), wood, .16f).Box(new(0, .92f, .56f), new(2.3f, 1.56f, .12f), dark, .08f);
        mesh.Panel(Side.Upright(new(-.24f, 1.02f, .625f), 1.74f, 1.36f), Satin(0x2A1230), .16f);
        mesh.Picture(Side.Upright(new(-.24f, 1.1f, .65f), 1.58f, 1.2f), picture.UpperLeft, picture.LowerRight, Lamp(0xFFFFFF));
        foreach (var y in new[] { 2.06f, 1.66f })
            mesh.Ball(new(.88f, y, .62f), new(.13f, .13f, .08f), brass);
        for (var i = 0; i < 5; i++)
            mesh.Box(new(.88f, 1.1f + i * .08f, .62f), new(.3f, .035f, .03f), brass, .01f);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Tube([new(side * .1f, 2.6f, 0), new(side * .85f, 3.5f, -.1f)], .035f, Satin(0xD8DCE8), sides: 8).Ball(new(side * .85f, 3.5f, -.1f), new(.09f), Satin(0xE8392F));
            foreach (var z in new[] { -.4f, .4f })
                mesh.Tube([new(side * .9f, .86f, z), new(side * 1.12f, 0, z * 1.3f)], .07f, dark, sides: 8);
        }
    }

    /// <summary>The television without June, beside a pile of money.</summary>
    public static ModelView Quiet(Kit kit, float width, float height) => kit.Stage(QuietSet.Placed(), width, height, new(0, 1.55f, 0), 3.9f * width / height, 8, 16, 16, Dusk);

    public static ModelView Shout(Kit kit, float width, float height)
    {
        var june = People.MakeCloseUp(Cast.June);
        june.Transform.SetPose(new(1.62f, 0, .55f), Rotations.Yaw(204));
        june.Transform.LocalScale = new(1.75f);
        june.Require<FaceEmotionController>().SetEmotionImmediate(Mood.Grumpy.Id);
        var scene = new Node("television and June") { Set.Placed(-.85f, 0, 0, 1.12f, 14), june };
        return kit.Stage(scene, width, height, new(.05f, 1.95f, 0), 5.5f, 7, 0, 16, Dusk).Posing(june, "FistShake");
    }
}
