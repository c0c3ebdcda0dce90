namespace Game;

partial class ManagerLooks
{
    /// <summary>Those who feed and amuse.</summary>
    static Dictionary<string, PersonLook> Fun() => new()
    {
        ["manager_common_entertainment"] = Cast.Pilar,
        ["manager_common_entertainment_2"] = new("Skip")
        {
            Skin = SkinTone.Rose, Head = new(.97f, .13f), Eyes = Color.Hex(0x3FA06A), Mood = Mood.Happy, Marks = FaceMarks.Freckles,
            Hair = Hair.Short, HairColor = 0xE0642A, Hat = Hat.PaperHat, HatColor = 0xFFFFFF,
            Outfit = Outfit.Uniform, Neckwear = Neckwear.BowTie, Top = 0xE8392F, Accent = 0x2E8BFF,
        },
        ["manager_rare_entertainment"] = Cast.Dottie,
        ["manager_rare_entertainment_2"] = new("Bruno")
        {
            Skin = SkinTone.Peach, Head = new(1.1f, .03f), Mood = Mood.Happy, Marks = FaceMarks.BushyBrows,
            Hair = Hair.Short, HairColor = 0x2A1B1C, Hat = Hat.Toque, HatColor = 0xFFFFFF, Extras = [Extra.Moustache],
            Outfit = Outfit.Uniform, Neckwear = Neckwear.Bandana, Top = 0xFFFFFF, Accent = 0xE8392F,
        },
        ["manager_epic_entertainment"] = new("Bella")
        {
            Skin = SkinTone.Honey, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0x2F9A8A), Mood = Mood.Smirk,
            Hair = Hair.Long, HairColor = 0x2A1B2C, Hat = Hat.Headwrap, HatColor = 0xE0318E, Extras = [Extra.Earrings],
            Outfit = Outfit.Dress, Neckwear = Neckwear.Pearls, Top = 0x1FA098, Accent = 0xFFC62E,
        },
        ["manager_epic_entertainment_2"] = new("Rocco")
        {
            Skin = SkinTone.Chestnut, Head = new(1, .1f), Mood = Mood.Grin,
            Hair = Hair.Afro, HairColor = 0x241618, Extras = [Extra.Sunglasses, Extra.Moustache],
            Outfit = Outfit.Suit, Top = 0xFF7A2E, Accent = 0xFFC62E,
        },
    };
}
