using Engine;

namespace Game;

partial class ManagerLooks
{
    /// <summary>The crew of the tank range.</summary>
    static Dictionary<string, PersonLook> Tanks() => new()
    {
        ["m_tanks_1"] = new("Buckshot")
        {
            Skin = SkinTone.Peach, Head = new(1.06f, .04f), Eyes = Color.Hex(0x6A5A40), Mood = Mood.Grin, Marks = FaceMarks.Stubble,
            HairColor = 0x5A3A28, Hat = Hat.Helmet, HatColor = 0x6E8A3E,
            Outfit = Outfit.Uniform, Top = 0x6E8A3E, Accent = 0xFFF0D8,
        },
        ["m_tanks_2"] = new("Zigzag")
        {
            Skin = SkinTone.Honey, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0x3FA06A), Mood = Mood.Cool,
            Hair = Hair.Braids, HairColor = 0x3A2024, Hat = Hat.Beret, HatColor = 0xC8323A,
            Outfit = Outfit.Uniform, Top = 0x7A8A4A, Accent = 0xFFC62E,
        },
        ["m_tanks_3"] = new("Trestle")
        {
            Skin = SkinTone.Cocoa, Head = new(1.05f, .05f),
            Hair = Hair.Short, HairColor = 0x241618, Hat = Hat.HardHat, HatColor = 0xFFC62E, Extras = [Extra.Moustache],
            Outfit = Outfit.Vest, Top = 0x6E8A3E, Accent = 0xFF7A2E,
        },
        ["m_tanks_4"] = new("Iris")
        {
            Skin = SkinTone.Rose, Head = new(.98f, .14f), Feminine = true, Eyes = Color.Hex(0x4A80C8), Mood = Mood.Smirk, Marks = FaceMarks.Freckles,
            Hair = Hair.Braids, HairColor = 0xD8582A, Extras = [Extra.Goggles],
            Outfit = Outfit.Jacket, Top = 0x4E6A3A, Accent = 0xFFF0D8,
        },
        ["m_tanks_5"] = new("Skid")
        {
            Skin = SkinTone.Caramel, Head = new(1, .1f), Mood = Mood.Grin,
            HairColor = 0x2A1B1C, Hat = Hat.Helmet, HatColor = 0x39404F, Extras = [Extra.Sunglasses],
            Outfit = Outfit.Jacket, Top = 0x39404F, Accent = 0xFF7A2E,
        },
        ["m_tanks_6"] = new("Cinder")
        {
            Skin = SkinTone.Chestnut, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0xC8782E), Mood = Mood.Grin,
            Hair = Hair.Spikes, HairColor = 0xFF5A2E, Extras = [Extra.Earrings],
            Outfit = Outfit.Overalls, Top = 0x39404F, Accent = 0xE8392F,
        },
        ["m_tanks_p"] = new("General Ledger")
        {
            Skin = SkinTone.Peach, Head = new(1.08f, .04f), Eyes = Color.Hex(0x4A80C8), Mood = Mood.Cool, Marks = FaceMarks.Wrinkles | FaceMarks.BushyBrows,
            Hair = Hair.Short, HairColor = 0xEDE8E2, Hat = Hat.PeakedCap, HatColor = 0x6E8A3E, HatBand = 0xC8323A, Extras = [Extra.WalrusMoustache],
            Outfit = Outfit.Suit, Top = 0x5E7A36, Accent = 0xFFC62E,
        },
        ["m_tanks_s"] = new("Sergeant Hustle")
        {
            Skin = SkinTone.Caramel, Head = new(1.04f, .04f), Mood = Mood.Angry,
            Hair = Hair.Short, HairColor = 0x241618, Hat = Hat.Fedora, HatColor = 0x9A8A52, HatBand = 0x3A2A24,
            Outfit = Outfit.Uniform, Top = 0x9A8A52, Accent = 0xE8392F,
        },
    };
}
