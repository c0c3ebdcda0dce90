using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>An open garage on a Saturday morning. Its owner is looking for something.</summary>
static class GarageSale
{
    const float Wide = 5, High = 2.75f, Back = -1.3f;

    /// <summary>The sun comes in through the door.</summary>
    static readonly Lighting Morning = Lighting.Display with
    {
        ToSun = new(-.45f, .8f, 1), Sun = new Vector3(1, .92f, .76f) * 2.7f, Sky = new Vector3(.66f, .8f, 1) * .62f, Bounce = new Vector3(1, .75f, .5f) * .5f, Rim = .7f, Surfaces = new(.88f),
    };

    public static Scenery House { get; } = PosterParts.Panorama("house on saturday", canvas =>
    {
        const float street = Washes.East - Washes.West;
        canvas.Sky((0x4AB8F0, 0), (0xB8ECFF, .205f), (0x2E9C90, .206f), (0x1E7A78, .6f), (0x12504E, 1));
        foreach (var (x, y, size) in new[] { (220f, 130f, 1f), (1120, 80, .8f), (-560, 90, .9f), (1690, 120, 1.1f), (2480, 60, .9f), (3200, 140, 1) })
            canvas.Cloud(x, y, size);
        // The wall's boards, below the gable.
        for (var y = 490f; y < Poster.Height + Poster.Reach; y += 74)
        {
            canvas.Fill(Shape.Box(Washes.West, y, street, 8), 0x0E5452, .5f);
            canvas.Fill(Shape.Box(Washes.West, y + 8, street, 5), 0x8AE0D0, .35f);
        }
        // The roofs go on to both sides: the neighbours have the same garage.
        var ridges = Enumerable.Range(-2, 6).Select(house => (house + .5f) * Poster.Width).ToArray();
        var (above, below) = (string.Concat(ridges.Select(x => $"L{x} 250 L{x + 660} 450 ")), string.Concat(ridges.Reverse().Select(x => $"L{x} 340 L{x - 660} 540 ")));
        using (var gables = Shape.Path($"M{Washes.West} 450 {above} V540 {below} Z", 14))
        {
            canvas.Shadow(gables, 20, 26, .4f);
            canvas.Fill(gables, 0xFFFFFF, 0xD8E6F0);
        }
        canvas.Lamp(660, 1000, 900, 0xFFF0B0, .55f);
        // The drive.
        canvas.Wash(1226, Poster.Height + Poster.Reach, (0x9AA4B4, 0), (0x5A6478, .4f), (0x343C50, 1));
        canvas.Fill(Shape.Box(Washes.West, 1218, street, 14), 0xE6EDF8, .6f);
    });

    static Mesh Garage => Stages.Model("garage", mesh =>
    {
        Finish wall = Satin(0x9A6A4A), frame = Satin(0xFFFFFF), steel = Paint(0xC8D2E2), wood = WareParts.Wood;
        mesh.Box(new(0, -.08f, .1f), new(Wide + .5f, .08f, 3), Satin(0x8A8EA0), .02f)
            .Box(new(0, 0, Back - .06f), new(Wide, High, .1f), wall, 0)
            .Box(new(-Wide / 2, 0, -.1f), new(.12f, High, 2.4f), Satin(0x7E5238), 0).Box(new(Wide / 2, 0, -.1f), new(.12f, High, 2.4f), Satin(0x7E5238), 0)
            .Box(new(0, High, -.1f), new(Wide, .1f, 2.4f), Satin(0x6A4430), 0);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * (Wide / 2 + .1f), 0, 1.12f), new(.3f, High + .12f, .16f), frame, .03f);
        mesh.Box(new(0, High - .04f, 1.12f), new(Wide + .5f, .32f, .16f), frame, .03f);
        // The garage door, as far up as it goes.
        for (var i = 0; i < 4; i++)
            mesh.Box(new(0, High - .34f + i * .1f, 1.0f - i * .12f), new(Wide - .16f, .085f, .1f), i % 2 == 0 ? steel : Paint(0xA8B4C8), .02f);

        // A board with holes, and all the hammers of a lifetime.
        mesh.Box(new(-1.2f, 1.25f, Back + .04f), new(2.1f, 1.1f, .06f), Satin(0xE8B468), .02f);
        for (var i = 0; i < 5; i++)
            using (mesh.At(-2 + i * .4f, 1.36f, Back + .14f, scale: .25f))
                HammerWares.Hammer(mesh);

        // Shelves, and on them what nobody has opened since.
        foreach (var y in new[] { .62f, 1.32f, 2.02f })
            mesh.Box(new(1.45f, y, Back + .28f), new(1.9f, .06f, .52f), wood, .015f);
        foreach (var x in new[] { .52f, 2.38f })
            mesh.Box(new(x, 0, Back + .28f), new(.07f, 2.4f, .5f), WareParts.DarkWood, .015f);
        foreach (var (x, y, width, height) in new[] { (.95f, .68f, .62f, .44f), (1.75f, .68f, .8f, .36f), (1.1f, 1.38f, .8f, .4f), (1.98f, 1.38f, .5f, .5f), (1.25f, 2.08f, .9f, .3f) })
            Carton(mesh, x, y, Back + .28f, width, height, .42f);
        Carton(mesh, -1.95f, 0, -.2f, .9f, .62f, .7f);
        Carton(mesh, -1.9f, .62f, -.22f, .66f, .42f, .56f);
        Carton(mesh, 1.95f, 0, .1f, .84f, .5f, .66f);
    });

    /// <summary>The box that Rusty has emptied as far as his arms reach.</summary>
    static Mesh Chest => Stages.Model("moving box", mesh =>
    {
        Finish card = Satin(0xD8A05C), inside = Satin(0x9A6A34);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Box(new(side * .55f, 0, 0), new(.04f, .62f, .74f), card, 0).Box(new(0, 0, side * .37f), new(1.1f, .62f, .04f), card, 0);
            using (mesh.At(side * .56f, .62f, 0, roll: side * -118))
                mesh.Box(new(0, 0, 0), new(.03f, .34f, .74f), card, 0);
        }
        mesh.Box(new(0, .3f, 0), new(1.06f, .03f, .7f), inside, 0);
        // Cards for the wall, in the colours of their worth.
        foreach (var (i, color) in new uint[] { 0x5CC8FF, 0xB06AFF, 0xFFB42A, 0x8AE05C, 0x5CC8FF, 0xB06AFF }.Index())
            using (mesh.At(-.42f + i * .17f, .34f, .12f - i % 2 * .2f, i * 23 - 40, pitch: -14, roll: i * 9 - 24))
                mesh.Box(new(0, 0, 0), new(.3f, .42f, .03f), 0xFFFFFF, .01f).Box(new(0, .04f, .01f), new(.24f, .34f, .03f), (int)color, .01f)
                    .Star(0, .21f, .03f, .09f, .01f, 0xFFF6D0);
    });

    public static ModelView Open(Kit kit, float width, float height)
    {
        var rusty = People.MakeCloseUp(Cast.Rusty);
        rusty.Transform.SetPose(new(-.15f, 0, -.35f), Rotations.Yaw(172));
        rusty.Require<FaceEmotionController>().SetEmotionImmediate(Cast.Rusty.Mood.Id);
        var hammers = Stages.Model(HammerWares.Crate).Placed(1.05f, 0, .82f, .3f, -14);
        return kit.Stage(new("garage sale") { Garage.Placed(shadow: false), Chest.Placed(-.2f, 0, .55f, 1, 4), rusty, hammers }, width, height, new(0, 1.3f, 0), 5.9f, 7, 0, 20, Morning)
            .Posing(rusty, "Search");
    }

    static void Carton(MeshBuilder mesh, float x, float y, float z, float width, float height, float depth) =>
        mesh.Box(new(x, y, z), new(width, height, depth), Satin(0xD8A05C), .015f).Box(new(x, y + height - .004f, z), new(width + .004f, .01f, .1f), Satin(0xF0D8A0), 0)
            .Box(new(x, y + height * .55f, z + depth / 2), new(.1f, height * .45f, .012f), Satin(0xF0D8A0), 0);
}
