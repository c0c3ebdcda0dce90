namespace Game;

partial class ManagerLooks
{
    /// <summary>Those who fill tanks and batteries.</summary>
    static Dictionary<string, PersonLook> Fuel() => new()
    {
        ["manager_common_refuel"] = new("Earl")
        {
            Skin = SkinTone.Peach, Head = new(1.04f, .06f), Eyes = Color.Hex(0x4A90D8), Marks = FaceMarks.Wrinkles | FaceMarks.BushyBrows,
            Hair = Hair.Rim, HairColor = 0xEDE8E2, Hat = Hat.PeakedCap, HatColor = 0xFFF0D8, HatBand = 0xE8392F, Extras = [Extra.RoundGlasses],
            Outfit = Outfit.Uniform, Neckwear = Neckwear.BowTie, Top = 0xFFF0D8, Accent = 0xE8392F,
        },
        ["manager_common_refuel_2"] = new("Sunny")
        {
            Skin = SkinTone.Honey, Head = new(1, .12f), Feminine = true, Eyes = Color.Hex(0x3FA06A), Mood = Mood.Happy, Marks = FaceMarks.Freckles,
            Hair = Hair.Long, HairColor = 0xE8B468, Extras = [Extra.Flower],
            Outfit = Outfit.Tee, Top = 0x46C3E8, Accent = 0xFF5E8E,
        },
        ["manager_rare_refuel"] = new("Alex")
        {
            Skin = SkinTone.Peach, Head = new(1, .1f), Eyes = Color.Hex(0x4A80C8), Mood = Mood.Grin,
            Hair = Hair.Quiff, HairColor = 0x7A4526,
            Outfit = Outfit.Uniform, Neckwear = Neckwear.Bandana, Top = 0xFFC62E, Accent = 0xE8392F,
        },
        ["manager_rare_refuel_2"] = Cast.Ziggy,
        ["manager_epic_refuel"] = new("Volta")
        {
            Skin = SkinTone.Caramel, Head = new(.98f, .14f), Feminine = true, Eyes = Color.Hex(0x2FA0B0), Mood = Mood.Grin,
            Hair = Hair.Bob, HairColor = 0x46C3E8, Extras = [Extra.Goggles],
            Outfit = Outfit.Jacket, Top = 0xFFFFFF, Accent = 0xFFC62E,
        },
        ["manager_epic_refuel_2"] = new("Tex")
        {
            Skin = SkinTone.Honey, Head = new(1.06f, .04f), Eyes = Color.Hex(0x6A5A40), Mood = Mood.Cool, Marks = FaceMarks.BushyBrows,
            Hair = Hair.Short, HairColor = 0x4A2E22, Hat = Hat.Cowboy, HatColor = 0x5A3A28, HatBand = 0xFFC62E, Extras = [Extra.WalrusMoustache],
            Outfit = Outfit.Jacket, Neckwear = Neckwear.Bandana, Top = 0x3A5A96, Accent = 0xFFF0D8,
        },
    };
}
