using System.Numerics;
using static Engine.Finish;

namespace Features;

/// <summary>Who comes down to the cellar for fuel, and what he puts on the counter.</summary>
/// <param name="Gesture">How he asks.</param>
sealed record Caller(PersonLook Look, string Gesture, Trinket Luggage)
{
    /// <summary>Somebody whom only a save that was tampered with knows looks like a trucker.</summary>
    public static Caller Of(OrderRequester requester) => All.GetValueOrDefault(requester) ?? All[OrderRequester.Trucker];

    static readonly Dictionary<OrderRequester, Caller> All = new()
    {
        [OrderRequester.Trucker] = new(new("trucker")
        {
            Skin = SkinTone.Peach, Head = new(1.08f, .05f), Eyes = Color.Hex(0x4A80C8), Mood = new("sleepy", ("smile", 60), ("lids", 75), ("brows up", 40)),
            Marks = FaceMarks.Stubble | FaceMarks.BushyBrows, Hair = Hair.Short, HairColor = 0x8A5A34, Hat = Hat.Cap, HatColor = 0xE88A2A, Extras = [Extra.Beard],
            Outfit = Outfit.Vest, Top = 0x4A9A6A, Accent = 0x7A5236,
        }, "Explain", Luggages.Pillows),
        [OrderRequester.Biker] = new(new("biker")
        {
            Skin = SkinTone.Honey, Head = new(1, .12f), Feminine = true, Eyes = Color.Hex(0x7A4A28), Mood = Mood.Cool,
            Hair = Hair.Braids, HairColor = 0x2A1B1C, Hat = Hat.Headwrap, HatColor = 0xE8392F, Extras = [Extra.Earrings],
            Outfit = Outfit.Jacket, Neckwear = Neckwear.Bandana, Top = 0x2A2F45, Accent = 0xFFFFFF,
        }, "HandWavingShort", Luggages.Dog),
        [OrderRequester.WeirdGuy] = new(new("odd fellow")
        {
            Skin = SkinTone.Rose, Head = new(.96f, .14f), Eyes = Color.Hex(0x3FB85A), Mood = new("shifty", ("smirk", 60), ("brows up", 60), ("smile", 40), ("wide", 10)),
            Marks = FaceMarks.BushyBrows, Hair = Hair.Short, HairColor = 0xB8A8A0, Hat = RainHat, HatColor = 0x2A9AA0, Extras = [Extra.RoundGlasses, Extra.PencilMoustache],
            Outfit = Outfit.Jacket, Top = 0x2A9AA0, Accent = 0xF2A03A,
        }, "PointigUp", Luggages.GlowingBag),
        [OrderRequester.Mechanic] = new(new("mechanic")
        {
            Skin = SkinTone.Chestnut, Head = new(1.02f, .08f), Eyes = Color.Hex(0x8A5A30), Mood = Mood.Grumpy with { }, Marks = FaceMarks.Stubble,
            Hair = Hair.Short, HairColor = 0x2A1B1C, Extras = [Wrenches, Extra.Moustache],
            Outfit = Outfit.Overalls, Top = 0xF2C23A, Accent = 0x2F5FA8,
        }, "Stress", Luggages.Toolbox),
        [OrderRequester.Racer] = new(new("racer")
        {
            Skin = SkinTone.Caramel, Head = new(.98f, .12f), Feminine = true, Eyes = Color.Hex(0x4A9A6A), Mood = Mood.Grin,
            Hair = Hair.Long, HairColor = 0x3A2024, Hat = Hat.Helmet, HatColor = 0xE8392F,
            Outfit = Outfit.Jacket, Top = 0xE8392F, Accent = 0xFFFFFF,
        }, "Waving", Luggages.Stopwatch),
        [OrderRequester.Redneck] = new(new("farmhand")
        {
            Skin = SkinTone.Peach, Head = new(1, .1f), Eyes = Color.Hex(0x4A90D8), Mood = Mood.Happy, Marks = FaceMarks.Freckles,
            Hair = Hair.Short, HairColor = 0xE0A04A, Hat = Hat.Cowboy, HatColor = 0xF2CE6A, HatBand = 0xB8442E, Extras = [Straw],
            Outfit = Outfit.Overalls, Top = 0xE8542A, Accent = 0x4A6AA8,
        }, "Explain", Luggages.Pie),
    };

    /// <summary>Against rain, of which there is none.</summary>
    static void RainHat(Sculptor on, PersonLook look) => on.Mesh
        .Lathe(new(0, .2f, -.02f), [(.84f, -.02f), (.86f, .02f), (.62f, .1f), (.6f, .14f), (.55f, .34f), (.4f, .5f), (.15f, .57f)], [Satin(look.HatColor)], 44, Caps.Top, 1.06f)
        .Lathe(new(0, .2f, -.02f), [(.62f, .1f), (.6f, .2f)], [look.Accent], 44, Caps.None, 1.06f);

    static void Straw(Sculptor on, PersonLook look) =>
        on.Strand(0xE8C45A, [new(.06f, -.28f, .44f), new(.25f, -.3f, .6f), new(.42f, -.26f, .72f)], [.02f, .018f, .012f]);

    /// <summary>Three, behind one ear.</summary>
    static void Wrenches(Sculptor on, PersonLook look)
    {
        for (var i = 0; i < 3; i++)
        {
            Vector3 from = new(.5f, -.08f, .16f - i * .07f), to = new(.6f + i * .05f, .46f - i * .05f, .1f - i * .14f);
            on.Strand(Satin(0xC9D2E0), [from, to], [.026f, .03f], .6f);
            on.Ball(Satin(0xC9D2E0), to, new Vector3(.07f, .07f, .035f));
        }
    }
}
