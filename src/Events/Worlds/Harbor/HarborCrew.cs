namespace Events;

/// <summary>Who works at the harbor.</summary>
sealed class HarborCrew()
    : EventCrew("mafia", "ManagerMafia", ManagerContext.LevelEventMafia, RewardContext.LevelEventMafia, ManagerStationType.MafiaLastBourbon)
{
    protected override IReadOnlyList<(StationType, Sprite, PersonLook)> Stations =>
    [
        (StationType.MafiaLastBourbon, Icon.Bourbon, new("Last Call Lou")
        {
            Skin = SkinTone.Peach, Head = new(1.05f, .05f), Eyes = Color.Hex(0x6A5A40), Mood = Mood.Cool,
            Hair = Hair.Slick, HairColor = 0x3A2A24, Extras = [Extra.WalrusMoustache],
            Outfit = Outfit.Apron, Neckwear = Neckwear.BowTie, Top = 0xFFFFFF, Accent = 0x2A2F45,
        }),
        (StationType.MafiaWashOut, Icon.Washer, new("Clean Connie")
        {
            Skin = SkinTone.Rose, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0x4A80C8), Mood = Mood.Smirk,
            Hair = Hair.Curls, HairColor = 0xE8B468, Extras = [Extra.Earrings],
            Outfit = Outfit.Apron, Top = 0x46C3E8, Accent = 0xFFFFFF,
        }),
        (StationType.MafiaRedSauce, Icon.Burger, new("Nonna")
        {
            Skin = SkinTone.Honey, Head = new(1.02f, .08f), Feminine = true, Marks = FaceMarks.Wrinkles,
            Hair = Hair.Bun, HairColor = 0xD8D8E0, Extras = [Extra.RoundGlasses],
            Outfit = Outfit.Cardigan, Neckwear = Neckwear.Pearls, Top = 0x39404F, Accent = 0xE8392F,
        }),
        (StationType.MafiaBorrowedSkin, Icon.Dice, new("Stitches")
        {
            Skin = SkinTone.Caramel, Head = new(.94f, .16f), Eyes = Color.Hex(0x5A8A4A), Mood = Mood.Smirk,
            Hair = Hair.SideParting, HairColor = 0x2A1B1C, Extras = [Extra.Monocle, Extra.PencilMoustache],
            Outfit = Outfit.Suit, Neckwear = Neckwear.BowTie, Top = 0x8A2E4A, Accent = 0xFFC62E,
        }),
        (StationType.MafiaPowderYard, Icon.Fire, new("Fuse")
        {
            Skin = SkinTone.Peach, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0xC8782E), Mood = Mood.Grin, Marks = FaceMarks.Freckles,
            Hair = Hair.Bob, HairColor = 0xE0402A, Hat = Hat.Beret, HatColor = 0x2A2F45,
            Outfit = Outfit.Jacket, Top = 0x2A2F45, Accent = 0xFFC62E,
        }),
        (StationType.MafiaDockSeven, Icon.Chest, new("Tiny")
        {
            Skin = SkinTone.Chestnut, Head = new(1.12f, .02f), Mood = Mood.Grumpy, Marks = FaceMarks.Stubble,
            Hair = Hair.Short, HairColor = 0x241618, Hat = Hat.Beanie, HatColor = 0x2A2F45,
            Outfit = Outfit.Tee, Top = 0x23408E, Accent = 0x5A6A9A,
        }),
    ];

    protected override PersonLook ForProfit => new("The Don")
    {
        Skin = SkinTone.Honey, Head = new(1.08f, .04f), Eyes = Color.Hex(0x6A5A40), Mood = Mood.Cool, Marks = FaceMarks.Wrinkles | FaceMarks.BushyBrows,
        Hair = Hair.Short, HairColor = 0xB8B0A8, Hat = Hat.Fedora, HatColor = 0xF4F1EA, HatBand = 0x2A2230, Extras = [Extra.Moustache],
        Outfit = Outfit.Suit, Top = 0xF4F1EA, Accent = 0xE0313E,
    };

    protected override PersonLook ForSpeed => new("Wheels")
    {
        Skin = SkinTone.Cocoa, Head = new(.98f, .13f), Feminine = true, Mood = Mood.Smirk,
        Hair = Hair.Bob, HairColor = 0x241618, Hat = Hat.PeakedCap, HatColor = 0x39404F, Extras = [Extra.Earrings],
        Outfit = Outfit.Suit, Top = 0x39404F, Accent = 0xE0313E,
    };
}
