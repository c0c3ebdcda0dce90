using System.Numerics;
using static Engine.Finish;

namespace Stories;

/// <summary>People who only appear in the story.</summary>
static class Players
{
    public static readonly PersonLook Salt = new("Salt")
    {
        Skin = SkinTone.Caramel, Head = new(.98f, .15f), Mood = Mood.Surprised, Hair = Hair.Slick, HairColor = 0x2A1B1C, Extras = [Shades],
        Outfit = Outfit.Suit, Top = 0xF2F4FA, Accent = 0x2A2F45, Pants = 0xE4E8F2, Shoes = 0xFFFFFF,
    };

    public static readonly PersonLook Pepper = new("Pepper")
    {
        Skin = SkinTone.Rose, Head = new(1.06f, .04f), Mood = Mood.Calm, Hair = Hair.Slick, HairColor = 0xE8DCC0, Extras = [Shades],
        Outfit = Outfit.Suit, Top = 0x2E3244, Accent = 0xF4F1EA, Pants = 0x262A3A, Shoes = 0x1B1E2A,
    };

    /// <summary>One of the two false workers.</summary>
    public static readonly PersonLook RealWorker = new("RealWorker")
    {
        Skin = SkinTone.Peach, Head = new(1.07f, .03f), Mood = Mood.Grin, Marks = FaceMarks.Stubble, Hair = Hair.Short, HairColor = 0x5A3A28,
        Hat = Hat.Cap, HatColor = 0x1FBF63, Outfit = Outfit.Tee, Neckwear = PriceTag, Top = 0x1FBF63, Accent = 0xFFFFFF,
    };

    public static readonly PersonLook RealColleague = RealWorker with
    {
        Name = "RealColleague", Skin = SkinTone.Cocoa, Head = new(.96f, .14f), Marks = default, HairColor = 0x241618, Mood = Mood.Happy,
    };

    /// <summary>All neck, small hat.</summary>
    public static readonly PersonLook Alvin = new("Alvin")
    {
        Skin = SkinTone.Peach, Head = new(1.12f, .02f), Mood = Mood.Worried, Marks = FaceMarks.Stubble, Hair = Hair.Short, HairColor = 0x4A2E22,
        Outfit = Outfit.Suit, Top = 0x4A4E62, Accent = 0x6A3CC0, Pants = 0x3A3E52, Shoes = 0x2A2230, Hat = SmallHat, HatColor = 0x2E3244, HatBand = 0x6A3CC0,
    };

    public static readonly PersonLook Driver = Alvin with { Name = "Driver", Skin = SkinTone.Caramel, HairColor = 0x241618, Marks = default };

    /// <summary>The man on the phone: a dark shape with a yellow scarf.</summary>
    public static readonly PersonLook Nobody = new("Nobody")
    {
        Skin = Dark, Hat = Silhouette, HatColor = Dark, Outfit = Outfit.Suit, Neckwear = Scarf, Top = Dark, Accent = Dark, Pants = Dark, Shoes = Dark,
    };

    /// <summary>The same man seen from a balloon, with light on his hat.</summary>
    public static readonly PersonLook NobodyFromAbove = Nobody with { Name = "Nobody-from-above", HatColor = 0xF0C860 };

    /// <summary>June with a tape measure around her hat, as a piece of evidence.</summary>
    public static readonly PersonLook MeasuredJune = Cast.June with { Name = "June-measured", Extras = [TapeMeasure] };

    /// <summary>Lily under one of the 900 copies of June's hat.</summary>
    public static readonly PersonLook LilyInHat = Cast.Lily with { Name = "Lily-in-hat", Hat = Hat.Cowboy, HatColor = Cast.June.HatColor, HatBand = Cast.June.HatBand };

    static Finish Dark => 0x151A33;

    public static PersonLook Officer(int number) => Cast.Turner with
    {
        Name = $"officer-{number % 4}", Skin = SkinTone.All[(number * 2 + 1) % SkinTone.All.Count], Head = number % 2 == 0 ? new(1, .12f) : new(1.05f, .05f),
        Feminine = number % 2 == 0, Marks = default, Hair = number % 2 == 0 ? Hair.Bob : Hair.Short, HairColor = (number % 4) switch
        {
            0 => 0x241618, 1 => 0xC2562A, 2 => 0xF0B848, _ => 0x4A2E22,
        }, Extras = [], Mood = Mood.Calm,
    };

    /// <summary>Sunglasses, worn at night, too.</summary>
    static void Shades(Sculptor on, PersonLook look)
    {
        Extra.Glasses(on, look);
        foreach (var side in Physique.Sides)
            using (on.Mesh.At(side * .19f, -.015f, on.Head.Face(side * .19f, -.015f, .045f).Z, turn: -side * 14))
            {
                on.Ball(Satin(0x14182C), default, new Vector3(.16f, .15f, .045f));
                on.Strand(Satin(0x6A84B8), [new(-.07f, .05f, .04f), new(-.02f, .09f, .035f)], [.014f, .014f], .4f, 6);
            }
    }

    static void SmallHat(Sculptor on, PersonLook look)
    {
        using (on.Mesh.At(0, .2f, 0, scale: .66f))
            Hat.Fedora(on, look);
    }

    /// <summary>The price tag that is still on his new shirt.</summary>
    static void PriceTag(Sculptor on, PersonLook look)
    {
        var hole = on.Torso.Front(.17f, .62f, .05f);
        on.Strand(0xFFFFFF, [on.Torso.Front(.12f, .84f, .02f), hole], [.01f, .01f], sides: 5);
        using (on.Mesh.At(hole.X + .01f, hole.Y - .1f, hole.Z + .01f, roll: -14))
        {
            on.Mesh.Box(new(0, -.2f, 0), new(.27f, .31f, .03f), 0xFFF27A, .025f);
            if (on.IsFine)
                on.Mesh.Tube(Stroke(-.06f, (.04f, .045f), (0, .07f), (-.04f, .045f), (-.03f, .01f), (.03f, -.02f), (.04f, -.055f), (0, -.08f), (-.04f, -.055f)), .012f, 0xE8392F, sides: 6)
                    .Tube(Stroke(-.06f, (0, .1f), (0, -.11f)), .009f, 0xE8392F, sides: 6)
                    .Tube(Stroke(.06f, [.. Enumerable.Range(0, 13).Select(i => (MathF.Cos(i * MathF.Tau / 12) * .04f, .03f + MathF.Sin(i * MathF.Tau / 12) * .042f))]), .013f, 0xE8392F, sides: 6)
                    .Tube(Stroke(.06f, (.04f, .03f), (.038f, -.02f), (.025f, -.06f), (-.01f, -.085f)), .013f, 0xE8392F, sides: 6);
        }

        static Vector3[] Stroke(float x, params (float X, float Y)[] points) => [.. points.Select(point => new Vector3(x + point.X, point.Y - .05f, .02f))];
    }

    /// <summary>A straw hat against the light, and no face.</summary>
    static void Silhouette(Sculptor on, PersonLook look)
    {
        on.Ball(Dark, new(0, 0, .01f), new Vector3(.56f, .54f, .55f));
        on.Mesh.Lathe(new(0, .2f, 0), [(.3f, -.02f), (.98f, -.05f), (1, -.01f), (.58f, .06f), (.5f, .38f), (.36f, .46f)], [look.HatColor], on.IsFine ? 32 : 12, cap: look.HatColor);
    }

    static void Scarf(Sculptor on, PersonLook look)
    {
        Finish yellow = Lamp(0xFFC62E);
        var top = on.Torso.Height;
        on.Loop(yellow, .085f, 20, angle => new(MathF.Cos(angle) * .26f, top - .02f, MathF.Sin(angle) * .23f + .01f), 10);
        on.Strand(yellow, [new(.1f, top - .06f, .27f), new(.15f, top - .3f, .36f), new(.13f, top - .52f, .36f)], [.06f, .085f, .08f], .45f, 8);
    }

    /// <summary>A tape measure around the crown of the hat, and down over the brim.</summary>
    static void TapeMeasure(Sculptor on, PersonLook look)
    {
        Finish tape = Satin(0xFFC23C), ink = 0x1B2545;
        Vector3 At(float angle, float y) => new(MathF.Sin(angle) * .575f, y, MathF.Cos(angle) * .535f);
        on.Mesh.Loft([Ring.Shape(.47f, 36, _ => .575f, .93f), Ring.Shape(.58f, 36, _ => .57f, .93f)], [tape], Caps.None);
        for (var i = -11; i <= 11; i++)
            on.Strand(ink, [At(i * .13f, .475f), At(i * .13f, i % 5 == 0 ? .55f : .515f)], [.012f, .012f], .5f, 4);
        on.Strand(tape, [At(1.2f, .53f), new(.72f, .47f, .3f), new(.86f, .3f, .36f), new(.84f, .1f, .4f)], [.05f, .055f, .055f, .05f], .25f, 6);
    }
}
