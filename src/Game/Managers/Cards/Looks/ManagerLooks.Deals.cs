namespace Game;

partial class ManagerLooks
{
    /// <summary>Those who run pawn shops and casinos.</summary>
    static Dictionary<string, PersonLook> Deals() => new()
    {
        ["manager_common_grayzone"] = new("Slim")
        {
            Skin = SkinTone.Peach, Head = new(.92f, .17f), Eyes = Color.Hex(0x6A5A40), Mood = Mood.Smirk, Marks = FaceMarks.Stubble,
            Hair = Hair.Short, HairColor = 0x3A2A24, Hat = Hat.Fedora, HatColor = 0x8A6A4A, HatBand = 0x3A2A24,
            Outfit = Outfit.Jacket, Top = 0xB08A5A, Accent = 0xFFF0D8,
        },
        ["manager_common_grayzone_2"] = new("Penny")
        {
            Skin = SkinTone.Rose, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0x3FA06A), Marks = FaceMarks.Freckles,
            Hair = Hair.Braids, HairColor = 0xD8582A, Extras = [Extra.Glasses],
            Outfit = Outfit.Cardigan, Top = 0xF2A72E, Accent = 0xFFFFFF,
        },
        ["manager_rare_grayzone"] = Cast.Lily,
        ["manager_rare_grayzone_2"] = new("Ace")
        {
            Skin = SkinTone.Chestnut, Head = new(.98f, .12f), Mood = Mood.Cool,
            Hair = Hair.Slick, HairColor = 0x1E1618, Extras = [Extra.Sunglasses],
            Outfit = Outfit.Suit, Neckwear = Neckwear.BowTie, Top = 0x1E8F4C, Accent = 0xE0313E,
        },
        ["manager_epic_grayzone"] = new("Vivian")
        {
            Skin = SkinTone.Rose, Head = new(.97f, .15f), Feminine = true, Eyes = Color.Hex(0x7A5AA8), Mood = Mood.Smirk,
            Hair = Hair.Bob, HairColor = 0x1E1A2A, Extras = [Extra.Earrings, Extra.Flower],
            Outfit = Outfit.Dress, Neckwear = Neckwear.Pearls, Top = 0xC81E4A, Accent = 0xE8392F,
        },
        ["manager_epic_grayzone_2"] = new("Duke")
        {
            Skin = SkinTone.Honey, Head = new(1.08f, .04f), Eyes = Color.Hex(0x5A8A4A), Mood = Mood.Grin, Marks = FaceMarks.BushyBrows,
            Hair = Hair.Short, HairColor = 0x3A2A24, Hat = Hat.TopHat, HatColor = 0x39305A, HatBand = 0xFFC62E, Extras = [Extra.Monocle, Extra.WalrusMoustache],
            Outfit = Outfit.Suit, Top = 0x39305A, Accent = 0xFFC62E,
        },
    };
}
