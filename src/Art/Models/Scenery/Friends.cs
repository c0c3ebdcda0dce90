using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>The Friends of the Road, a cult in yellow foam heads, and what they leave beside the road. Two eyes are for the road, one is for the mirror.</summary>
static partial class Friends
{
    public static readonly Finish Yellow = Foam.Yellow;

    static readonly int[] Shoes = [0xFFFFFF, 0xE8392F, 0x2E8BFF, 0x2FA868];

    /// <summary>One of them, by number. They are all different, and very glad of it.</summary>
    public static PersonLook Member(int number) => new("friend")
    {
        Skin = SkinTone.All[(number * 2 + 1) % SkinTone.All.Count], Head = new(number % 3 == 1 ? 1.08f : 1, .1f), Mood = Mood.Happy,
        Hat = Hat.FoamHead, HatColor = Yellow, Extras = Own[number % Own.Length], Neckwear = number % 5 == 0 ? Badge : null,
        Outfit = Outfit.Robe, Top = 0xFFB41A, Accent = 0xFFFFFF, Pants = 0x6A4A34, Shoes = Shoes[number % Shoes.Length],
    };

    /// <summary>The pipe that runs under the whole road, is warm, and whistles four notes. Here it comes up for air.</summary>
    public static readonly Prop Pipe = new("pipe", mesh =>
    {
        Finish yellow = Satin(0xFFC62E), collar = Satin(0xF09A1E);
        mesh.Tube([new(0, -.4f, -2.2f), new(0, .5f, -1.9f), new(0, 1.05f, -1.1f), new(0, 1.15f, 0), new(0, 1.05f, 1.1f), new(0, .5f, 1.9f),
            new(0, -.4f, 2.2f)], .42f, yellow, sides: 10);
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(0, 0, side * 2.1f), .72f, .24f, collar, sides: 12)
                .Tube([new(0, 1.14f, side * .62f), new(0, 1.1f, side * .86f)], .58f, collar, sides: 10);
        mesh.Cylinder(new(0, 1.4f, 0), .09f, .5f, 0x59606E, sides: 6)
            .Lathe(new(0, 1.85f, 0), [(.35f, 0), (.5f, .08f), (.35f, .16f)], [Satin(0xE8392F)], 12);
    })
    {
        Life = () => [Fx.Pictures(Icon.Music, .8f).Always().At(0, 2)],
    };

    /// <summary>The face, looking to +Z, on a body of any size.</summary>
    /// <param name="at">The middle of the face.</param>
    public static MeshBuilder Face(this MeshBuilder mesh, Vector3 at, float size)
    {
        Finish white = 0xFFFFFF, ink = 0x2E3244;
        using (mesh.At(at.X, at.Y, at.Z, scale: size))
        {
            foreach (var (x, y) in new[] { (-.42f, .12f), (.42f, .12f), (0, .62f) })
                mesh.Ball(new(x, y, 0), new(.27f, .29f, .12f), white, 1).Ball(new(x, y, .1f), new(.13f, .14f, .06f), ink, 1);
            for (var i = 0; i < 6; i++)
                mesh.Tube([Mouth(i), Mouth(i + 1)], .065f, ink, sides: 5);
        }
        return mesh;

        static Vector3 Mouth(int i) => new((i - 3) * .19f, -.56f + MathF.Pow((i - 3) / 3f, 2) * .26f, .03f);
    }
}
