using static Engine.Finish;

namespace Events;

/// <summary>The quarry's two hosts: one looks after the stones, the other after lunch.</summary>
static class Miners
{
    /// <summary>Knows each stone by name. They have told him.</summary>
    public static readonly PersonLook Harpert = new("Harpert")
    {
        Skin = SkinTone.Peach, Head = new(1.02f, .08f), Eyes = Color.Hex(0x8A5BF0), Mood = Mood.Happy, Marks = FaceMarks.Freckles,
        Hair = Hair.Quiff, HairColor = 0xC2562A, Hat = LampHelmet, HatColor = 0xFFC62E,
        Outfit = Outfit.Overalls, Neckwear = Neckwear.Bandana, Top = 0xFF7A4A, Accent = 0x3A62A8,
    };

    /// <summary>Owns the mine, and pays in what counts.</summary>
    public static readonly PersonLook MrsVung = new("Mrs. Vung")
    {
        Skin = SkinTone.Honey, Head = new(1.04f, .08f), Feminine = true, Mood = Mood.Cool,
        Hair = Hair.Bun, HairColor = 0x2A1B1C, Hat = Hat.Headwrap, HatColor = 0xFFFFFF, Extras = [Extra.RoundGlasses],
        Outfit = Outfit.Apron, Top = 0x2FA89A, Accent = 0xFFFFFF,
    };

    public static PersonLook Hungry(int number) => new("miner")
    {
        Skin = SkinTone.All[(number + 1) % SkinTone.All.Count], Hair = Hair.Short, HairColor = 0x3A2A24, Hat = Hat.HardHat, HatColor = 0xFFC62E,
        Outfit = Outfit.Vest, Top = 0x4A6AB8, Accent = 0xFF7A2E,
    };

    /// <summary>The staff, in the colour of their business.</summary>
    public static IReadOnlyList<PersonLook> Workers(Color business) =>
        [.. Enumerable.Range(0, 4).Select(number => Hungry(number) with { Name = "worker", HatColor = business, Top = business })];

    static void LampHelmet(Sculptor on, PersonLook look)
    {
        Hat.HardHat(on, look);
        on.Ball(Lamp(0xFFFBE0), new(0, .44f, .5f), .12f);
    }
}
