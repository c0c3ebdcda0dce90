namespace Events;

/// <summary>Who works at the swamp.</summary>
sealed class SwampCrew()
    : EventCrew("swamp", "ManagerSwamp", ManagerContext.LevelEventSwampLouisiana, RewardContext.LevelEventSwampLouisiana, ManagerStationType.SwampLouisianaGreenFuel)
{
    /// <summary>She runs the grill, and comes by with her pot.</summary>
    public static readonly PersonLook MamaRoux = new("Mama Roux")
    {
        Skin = SkinTone.Cocoa, Head = new(1.06f, .08f), Feminine = true, Mood = Mood.Happy,
        Hair = Hair.Short, HairColor = 0x241618, Hat = Hat.Toque, HatColor = 0xFFFFFF, Extras = [Extra.Earrings],
        Outfit = Outfit.Apron, Top = 0xE8392F, Accent = 0xFFFFFF,
    };

    protected override IReadOnlyList<(StationType, Sprite, PersonLook)> Stations =>
    [
        (StationType.SwampLouisianaGreenFuel, Icon.Pump, new("Moss")
        {
            Skin = SkinTone.Peach, Head = new(1.02f, .08f), Eyes = Color.Hex(0x5A8A4A), Mood = Mood.Grin, Marks = FaceMarks.Stubble,
            Hair = Hair.Rim, HairColor = 0x6A9A3A, Extras = [Extra.Goggles],
            Outfit = Outfit.Overalls, Top = 0xFFC62E, Accent = 0x4E6A3A,
        }),
        (StationType.SwampLouisianaGrill, Icon.Burger, MamaRoux),
        (StationType.SwampLouisianaMotel, Icon.Bed, new("Magnolia")
        {
            Skin = SkinTone.Rose, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0x3FA06A),
            Hair = Hair.Long, HairColor = 0x8A3E1E, Hat = Hat.Cowboy, HatColor = 0xFFD8E4, HatBand = 0xF2456E,
            Outfit = Outfit.Dress, Neckwear = Neckwear.Pearls, Top = 0xF26D9B, Accent = 0xFFFFFF,
        }),
        (StationType.SwampLouisianaRepairs, Icon.Wrench, new("Cricket")
        {
            Skin = SkinTone.Honey, Head = new(.98f, .13f), Feminine = true, Mood = Mood.Grin, Marks = FaceMarks.Freckles,
            Hair = Hair.Braids, HairColor = 0x5A3A28, Hat = Hat.Cap, HatColor = 0x21B08A,
            Outfit = Outfit.Overalls, Top = 0xFFF0D8, Accent = 0x3A5A96,
        }),
        (StationType.SwampLouisianaLaundry, Icon.Washer, new("Suds")
        {
            Skin = SkinTone.Caramel, Head = new(1.04f, .06f), Mood = Mood.Happy,
            Hair = Hair.Curls, HairColor = 0xF4F1F6, Extras = [Extra.Moustache],
            Outfit = Outfit.Apron, Top = 0x46C3E8, Accent = 0xFFFFFF,
        }),
        (StationType.SwampLouisianaBar, Icon.Bourbon, new("Fats")
        {
            Skin = SkinTone.Chestnut, Head = new(1.1f, .03f), Mood = Mood.Cool,
            Hair = Hair.Short, HairColor = 0x241618, Hat = Hat.Fedora, HatColor = 0x7A5BE0, HatBand = 0xFFC62E, Extras = [Extra.Sunglasses],
            Outfit = Outfit.Suit, Neckwear = Neckwear.BowTie, Top = 0x7A5BE0, Accent = 0xFFC62E,
        }),
    ];

    protected override PersonLook ForProfit => new("Big Gumbo")
    {
        Skin = SkinTone.Peach, Head = new(1.1f, .03f), Eyes = Color.Hex(0x5A8A4A), Mood = Mood.Grin, Marks = FaceMarks.BushyBrows,
        Hair = Hair.Short, HairColor = 0xB8B0A8, Hat = Hat.TopHat, HatColor = 0x2F7F55, HatBand = 0xFFC62E, Extras = [Extra.Beard],
        Outfit = Outfit.Suit, Top = 0xF4F1EA, Accent = 0x2F7F55,
    };

    protected override PersonLook ForSpeed => new("Skeeter")
    {
        Skin = SkinTone.Rose, Head = new(.92f, .18f), Eyes = Color.Hex(0x4A90D8), Mood = Mood.Happy, Marks = FaceMarks.Freckles,
        Hair = Hair.Short, HairColor = 0xE8B84A, Hat = Hat.Cowboy, HatColor = 0xE8C86A, HatBand = 0xE8392F,
        Outfit = Outfit.Overalls, Neckwear = Neckwear.Bandana, Top = 0xE8392F, Accent = 0x3A5A96,
    };
}
