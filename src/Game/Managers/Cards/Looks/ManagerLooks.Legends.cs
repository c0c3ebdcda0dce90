namespace Game;

partial class ManagerLooks
{
    /// <summary>Those who can run anything.</summary>
    static Dictionary<string, PersonLook> Legends() => new()
    {
        ["manager_legendary_1"] = Cast.June,
        ["manager_legendary_2"] = new("Goldie")
        {
            Skin = SkinTone.Peach, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0x4A80C8), Mood = Mood.Happy,
            Hair = Hair.Long, HairColor = 0xF6CC8A, Extras = [Extra.Crown, Extra.Earrings],
            Outfit = Outfit.Dress, Neckwear = Neckwear.Pearls, Top = 0xE0318E, Accent = 0xFF5E8E,
        },
        ["manager_legendary_3"] = new("Skipper")
        {
            Skin = SkinTone.Cocoa, Head = new(1.06f, .05f), Mood = Mood.Grin, Marks = FaceMarks.BushyBrows,
            Hair = Hair.Short, HairColor = 0xF4F1F6, Hat = Hat.PeakedCap, HatColor = 0xFFFFFF, Extras = [Extra.Beard],
            Outfit = Outfit.Suit, Top = 0x23408E, Accent = 0xFFC62E,
        },
        ["manager_legendary_4"] = new("Presto")
        {
            Skin = SkinTone.Rose, Head = new(.96f, .15f), Eyes = Color.Hex(0x7A5AA8), Mood = Mood.Smirk,
            Hair = Hair.Slick, HairColor = 0x2A2230, Hat = Hat.TopHat, HatColor = 0xE0313E, HatBand = 0x2A2230, Extras = [Extra.PencilMoustache],
            Outfit = Outfit.Suit, Neckwear = Neckwear.BowTie, Top = 0xE0313E, Accent = 0xFFC62E,
        },
    };
}
