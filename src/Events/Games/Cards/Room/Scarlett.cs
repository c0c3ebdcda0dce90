using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Scarlett, who deals the cards.</summary>
static class Scarlett
{
    static readonly MeshShelf<string> Meshes = new();

    static readonly Outfit Gown = new("gown", (on, look) =>
    {
        on.Patch(look.Skin, -.13f, .13f, .76f, .96f, .006f);
        on.Ball(Paint(0xFFD24A), on.Torso.Front(0, .74f, .02f), new Vector3(.045f, .045f, .03f));
    }) { Skirt = true };

    public static readonly PersonLook Look = new("Scarlett")
    {
        Skin = SkinTone.Peach, Head = new(.97f, .15f), Feminine = true, Eyes = Color.Hex(0x2FA06A), Mood = Mood.Smirk,
        Hair = Waves, HairColor = 0x5C1A28, Extras = [Extra.Earrings], Outfit = Gown, Neckwear = Neckwear.Pearls, Top = 0xE01F3A, Accent = 0xFFD24A, Shoes = 0xE01F3A,
    };

    /// <summary>Scarlett behind the table, with bare arms.</summary>
    public static Node AtTable()
    {
        var person = new Node(Look.Name)
        {
            new Animator(ScarlettMoves.Controller), new Figure(Look, fine: true).Build(), new FaceEmotionController(), new BlinkController(), new SpeakController(),
        };
        foreach (var side in Physique.Sides)
            person.Find(Physique.Arm(side))!.Components.OfType<MeshRenderer>().First().Mesh = Meshes.Get("bare arm", BareArm);
        person.Find(Physique.Head)!.Add(new Node("gaze") { new Gaze() }, Ace.Stuck(new(.36f, .6f, .1f), new(-6, 172, -28)));
        person.Transform.SetPose(new(0, -.17f, -.33f), Rotations.Yaw(180));
        person.Transform.LocalScale = new(1.09f);
        return person;
    }

    /// <summary>Her hair: waves over one eye, and down to the shoulder.</summary>
    static void Waves(Sculptor on, PersonLook look)
    {
        var color = look.HairColor with { Surface = Surface.Hair };
        on.Shell(color, azimuth =>
        {
            var front = .34f - .16f * HeadShape.Smooth(-.8f, .9f, -azimuth);
            return float.Lerp(front, -.72f, HeadShape.Smooth(.86f, 1.16f, MathF.Abs(azimuth)));
        }, .13f, (.028f, 9), hang: -.08f, flare: -.2f);
        on.Ball(color.Shade(.75f), new(0, -.42f, -.24f), new Vector3(.56f, .48f, .2f));
        on.Strand(color,
            [new(.34f, .5f, .12f), new(.1f, .54f, .36f), new(-.2f, .42f, .47f), new(-.44f, .16f, .36f), new(-.56f, -.12f, .24f), new(-.5f, -.36f, .3f), new(-.6f, -.6f, .22f), new(-.5f, -.8f, .24f)],
            [.09f, .15f, .17f, .14f, .15f, .14f, .15f, .05f], .8f, 16);
        on.Strand(color, [new(.36f, .5f, .1f), new(.5f, .26f, .22f), new(.57f, -.05f, .16f), new(.52f, -.3f, .2f), new(.62f, -.54f, .14f), new(.54f, -.76f, .18f)],
            [.08f, .11f, .13f, .12f, .14f, .05f], .8f, 16);
    }

    static Mesh BareArm()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        const float length = Physique.UpperArm / Physique.HeadHeight;
        using (mesh.At(turn: 180, scale: Physique.HeadHeight))
            new Sculptor(mesh, Look.Head, new(1, .94f), true).Strand(Look.Skin, [new(0, .02f, 0), new(0, -length * .5f, 0), new(0, -length, 0)], [.118f, .104f, .086f], sides: 20);
        return mesh.Build("bare arm");
    }
}
