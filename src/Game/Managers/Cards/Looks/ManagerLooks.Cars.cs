namespace Game;

partial class ManagerLooks
{
    /// <summary>Those who wash and mend cars.</summary>
    static Dictionary<string, PersonLook> Cars() => new()
    {
        ["manager_common_vehicular"] = new("Winston")
        {
            Skin = SkinTone.Rose, Head = new(1.06f, .05f), Eyes = Color.Hex(0x4A80C8), Mood = Mood.Happy, Marks = FaceMarks.BushyBrows,
            Hair = Hair.Curls, HairColor = 0xB8642A, Extras = [Extra.Moustache],
            Outfit = Outfit.Apron, Top = 0x2E8BFF, Accent = 0xFFC62E,
        },
        ["manager_common_vehicular_2"] = Cast.Wren,
        ["manager_rare_vehicular"] = Cast.Marlo,
        ["manager_rare_vehicular_2"] = Cast.Boone,
        ["manager_epic_vehicular"] = new("Letty")
        {
            Skin = SkinTone.Honey, Head = new(1, .13f), Feminine = true, Mood = Mood.Cool,
            Hair = Hair.Bun, HairColor = 0x2A1B1C, Extras = [Extra.Goggles, Extra.Earrings],
            Outfit = Outfit.Jacket, Neckwear = Neckwear.Bandana, Top = 0x2A2F45, Accent = 0xFF7A2E,
        },
        ["manager_epic_vehicular_2"] = new("Axel")
        {
            Skin = SkinTone.Peach, Head = new(1, .08f), Eyes = Color.Hex(0x2FA0B0), Mood = Mood.Grin, Marks = FaceMarks.Stubble,
            HairColor = 0x5A3A28, Hat = Hat.Helmet, HatColor = 0xE8392F,
            Outfit = Outfit.Jacket, Top = 0xFFFFFF, Accent = 0xFFFFFF,
        },
    };
}
