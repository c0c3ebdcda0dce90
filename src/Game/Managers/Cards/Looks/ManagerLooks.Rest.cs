namespace Game;

partial class ManagerLooks
{
    /// <summary>Those who look after tired travellers.</summary>
    static Dictionary<string, PersonLook> Rest() => new()
    {
        ["manager_common_hospitality"] = new("Joe")
        {
            Skin = SkinTone.Caramel, Head = new(1.02f, .08f),
            Hair = Hair.SideParting, HairColor = 0x2A1B1C,
            Outfit = Outfit.Apron, Neckwear = Neckwear.BowTie, Top = 0x21B08A, Accent = 0xFFC62E,
        },
        ["manager_common_hospitality_2"] = Cast.Gus,
        ["manager_rare_hospitality"] = Cast.Mabel,
        ["manager_rare_hospitality_2"] = new("Otis")
        {
            Skin = SkinTone.Cocoa, Head = new(1, .1f), Mood = Mood.Happy,
            Hair = Hair.Short, HairColor = 0x241618, Hat = Hat.Pillbox, HatColor = 0xE0313E,
            Outfit = Outfit.Uniform, Top = 0xE0313E, Accent = 0xFFC62E,
        },
        ["manager_epic_hospitality"] = Cast.Lena,
        ["manager_epic_hospitality_2"] = new("Percival")
        {
            Skin = SkinTone.Rose, Head = new(.95f, .15f), Eyes = Color.Hex(0x5A6A9A), Mood = Mood.Cool, Marks = FaceMarks.Wrinkles,
            Hair = Hair.Rim, HairColor = 0xD8D8E0, Extras = [Extra.Monocle, Extra.Moustache],
            Outfit = Outfit.Suit, Neckwear = Neckwear.BowTie, Top = 0x2A2F45, Accent = 0xE0313E,
        },
    };
}
