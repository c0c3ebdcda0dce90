namespace Events;

/// <summary>Who works at the quarry.</summary>
sealed class QuarryCrew()
    : EventCrew("gem_extraction", "ManagerGemExtraction", ManagerContext.LevelEventGemExtraction, RewardContext.LevelEventGemExtraction, ManagerStationType.GemExtractionGas)
{
    protected override IReadOnlyList<(StationType, Sprite, PersonLook)> Stations =>
    [
        (StationType.GemExtractionGas, Icon.Pump, new("Diesel")
        {
            Skin = SkinTone.Caramel, Head = new(1.06f, .04f), Mood = Mood.Grin, Marks = FaceMarks.Stubble,
            Hair = Hair.Short, HairColor = 0x2A1B1C, Hat = Hat.HardHat, HatColor = 0xE8392F,
            Outfit = Outfit.Vest, Top = 0x39404F, Accent = 0xFF7A2E,
        }),
        (StationType.GemExtractionStorage, Icon.Chest, new("Opal")
        {
            Skin = SkinTone.Rose, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0x2FA0B0),
            Hair = Hair.Braids, HairColor = 0xB89AF0, Hat = Hat.HardHat, HatColor = 0xFFFFFF, Extras = [Extra.Glasses],
            Outfit = Outfit.Vest, Top = 0x7A5BE0, Accent = 0xFFC62E,
        }),
        (StationType.GemExtractionExcavation, Icon.Pickaxe, new("Digby")
        {
            Skin = SkinTone.Peach, Head = new(1.04f, .06f), Eyes = Color.Hex(0x4A90D8), Mood = Mood.Happy, Marks = FaceMarks.BushyBrows,
            Hair = Hair.Short, HairColor = 0xD8582A, Hat = Hat.HardHat, HatColor = 0xFFC62E, Extras = [Extra.Beard],
            Outfit = Outfit.Overalls, Top = 0xE8392F, Accent = 0x3A5A96,
        }),
    ];

    protected override PersonLook ForProfit => new("Ruby")
    {
        Skin = SkinTone.Chestnut, Head = new(1, .13f), Feminine = true, Mood = Mood.Happy,
        Hair = Hair.Bob, HairColor = 0xC81E4A, Extras = [Extra.Crown, Extra.Earrings],
        Outfit = Outfit.Dress, Neckwear = Neckwear.Pearls, Top = 0x21B08A, Accent = 0x46C3E8,
    };

    protected override PersonLook ForSpeed => new("Flint")
    {
        Skin = SkinTone.Honey, Head = new(.98f, .12f), Eyes = Color.Hex(0x5A8A4A), Mood = Mood.Grin,
        Hair = Hair.Quiff, HairColor = 0xD8D8E0, Extras = [Extra.Sunglasses],
        Outfit = Outfit.Vest, Top = 0x2E8BFF, Accent = 0xFFC62E,
    };
}
