namespace Events;

/// <summary>Who works at the playground.</summary>
sealed class PlaygroundCrew()
    : EventCrew("tanks", "ManagerTank", ManagerContext.LevelEventTank, RewardContext.LevelEventTanks, ManagerStationType.TanksShortShot)
{
    protected override IReadOnlyList<(StationType, Sprite, PersonLook)> Stations =>
    [
        (StationType.TankShootingRange, Icon.Target, new("Buckshot")
        {
            Skin = SkinTone.Peach, Head = new(1.06f, .04f), Eyes = Color.Hex(0x6A5A40), Mood = Mood.Grin, Marks = FaceMarks.Stubble,
            HairColor = 0x5A3A28, Hat = Hat.Helmet, HatColor = 0x6E8A3E,
            Outfit = Outfit.Uniform, Top = 0x6E8A3E, Accent = 0xFFF0D8,
        }),
        (StationType.TankSlalom, Icon.Flag, new("Zigzag")
        {
            Skin = SkinTone.Honey, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0x3FA06A), Mood = Mood.Cool,
            Hair = Hair.Braids, HairColor = 0x3A2024, Hat = Hat.Beret, HatColor = 0xC8323A,
            Outfit = Outfit.Uniform, Top = 0x7A8A4A, Accent = 0xFFC62E,
        }),
        (StationType.TankBridge, Icon.Road, new("Trestle")
        {
            Skin = SkinTone.Cocoa, Head = new(1.05f, .05f),
            Hair = Hair.Short, HairColor = 0x241618, Hat = Hat.HardHat, HatColor = 0xFFC62E, Extras = [Extra.Moustache],
            Outfit = Outfit.Vest, Top = 0x6E8A3E, Accent = 0xFF7A2E,
        }),
        (StationType.TankLongShot, Icon.Target, new("Iris")
        {
            Skin = SkinTone.Rose, Head = new(.98f, .14f), Feminine = true, Eyes = Color.Hex(0x4A80C8), Mood = Mood.Smirk, Marks = FaceMarks.Freckles,
            Hair = Hair.Braids, HairColor = 0xD8582A, Extras = [Extra.Goggles],
            Outfit = Outfit.Jacket, Top = 0x4E6A3A, Accent = 0xFFF0D8,
        }),
        (StationType.TankIronDrift, Icon.Tyre, new("Skid")
        {
            Skin = SkinTone.Caramel, Head = new(1, .1f), Mood = Mood.Grin,
            HairColor = 0x2A1B1C, Hat = Hat.Helmet, HatColor = 0x39404F, Extras = [Extra.Sunglasses],
            Outfit = Outfit.Jacket, Top = 0x39404F, Accent = 0xFF7A2E,
        }),
        (StationType.TankHellPit, Icon.Fire, new("Cinder")
        {
            Skin = SkinTone.Chestnut, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0xC8782E), Mood = Mood.Grin,
            Hair = Hair.Spikes, HairColor = 0xFF5A2E, Extras = [Extra.Earrings],
            Outfit = Outfit.Overalls, Top = 0x39404F, Accent = 0xE8392F,
        }),
    ];

    protected override PersonLook ForProfit => new("General Ledger")
    {
        Skin = SkinTone.Peach, Head = new(1.08f, .04f), Eyes = Color.Hex(0x4A80C8), Mood = Mood.Cool, Marks = FaceMarks.Wrinkles | FaceMarks.BushyBrows,
        Hair = Hair.Short, HairColor = 0xEDE8E2, Hat = Hat.PeakedCap, HatColor = 0x6E8A3E, HatBand = 0xC8323A, Extras = [Extra.WalrusMoustache],
        Outfit = Outfit.Suit, Top = 0x5E7A36, Accent = 0xFFC62E,
    };

    protected override PersonLook ForSpeed => new("Sergeant Hustle")
    {
        Skin = SkinTone.Caramel, Head = new(1.04f, .04f), Mood = Mood.Angry,
        Hair = Hair.Short, HairColor = 0x241618, Hat = Hat.Fedora, HatColor = 0x9A8A52, HatBand = 0x3A2A24,
        Outfit = Outfit.Uniform, Top = 0x9A8A52, Accent = 0xE8392F,
    };
}
