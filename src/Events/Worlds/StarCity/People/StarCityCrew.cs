namespace Events;

/// <summary>Who works at Star City.</summary>
sealed class StarCityCrew()
    : EventCrew("star", "ManagerStar", ManagerContext.LevelEventStarCity, RewardContext.LevelEventStarCity, ManagerStationType.StarCityHallOfBureacracy)
{
    protected override IReadOnlyList<(StationType, Sprite, PersonLook)> Stations =>
    [
        (StationType.StarCityHallOfBureacracy, Icon.Quest, new("Clerk Zorp")
        {
            Skin = 0x8FD06A, Head = new(1, .16f), Eyes = Color.Hex(0x7A5AA8), Mood = Mood.Cool,
            Extras = [Extra.Antennae, Extra.Glasses],
            Outfit = Outfit.Suit, Top = 0x5A6A9A, Accent = 0xFF7A2E,
        }),
        (StationType.StarCityHotel, Icon.Bed, new("Nova")
        {
            Skin = 0x8FB8FF, Head = new(1, .14f), Feminine = true, Eyes = Color.Hex(0xE0318E), Mood = Mood.Happy,
            Hair = Hair.Bob, HairColor = 0xF4F1F6, Extras = [Extra.Antennae],
            Outfit = Outfit.Uniform, Top = 0x7A5BE0, Accent = 0xFFC62E,
        }),
        (StationType.StarCityWC, Icon.PaperRoll, new("Blip")
        {
            Skin = 0x6FD8C8, Head = new(1.1f, .14f), Eyes = Color.Hex(0x2A2F45), Mood = Mood.Surprised, Marks = FaceMarks.Freckles,
            Extras = [Extra.Antennae],
            Outfit = Outfit.Overalls, Top = 0xFFFFFF, Accent = 0x2E8BFF,
        }),
        (StationType.StarCityGarden, Icon.Heart, new("Flora")
        {
            Skin = 0xA8DC7A, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0xC8782E),
            Hair = Hair.Curls, HairColor = 0xFF8AB8, Extras = [Extra.Antennae],
            Outfit = Outfit.Dress, Top = 0x21B08A, Accent = 0xFFC62E,
        }),
        (StationType.StarCityOpera, Icon.Music, new("Aria")
        {
            Skin = 0xC8A0F0, Head = new(1, .14f), Feminine = true, Eyes = Color.Hex(0x2FA0B0), Mood = Mood.Kiss,
            Hair = Hair.Long, HairColor = 0x2E4A9E, Extras = [Extra.Antennae, Extra.Earrings],
            Outfit = Outfit.Dress, Neckwear = Neckwear.Pearls, Top = 0xE0318E, Accent = 0x46C3E8,
        }),
        (StationType.StarCitySauna, Icon.Drop, new("Steamer")
        {
            Skin = 0xFF9A8A, Head = new(1.1f, .04f), Eyes = Color.Hex(0x5A8A4A), Mood = Mood.Cool, Marks = FaceMarks.BushyBrows,
            HairColor = 0xF4F1F6, Extras = [Extra.Antennae, Extra.Beard],
            Outfit = Outfit.Tee, Top = 0xFFFFFF, Accent = 0x46C3E8,
        }),
    ];

    protected override PersonLook ForProfit => new("Empress Vega")
    {
        Skin = 0x9AD0F0, Head = new(.97f, .16f), Feminine = true, Eyes = Color.Hex(0xFFB629), Mood = Mood.Smirk,
        Hair = Hair.Long, HairColor = 0xB05AE0, Extras = [Extra.Crown, Extra.Antennae],
        Outfit = Outfit.Dress, Neckwear = Neckwear.Pearls, Top = 0x39305A, Accent = 0xFF5E8E,
    };

    protected override PersonLook ForSpeed => new("Warp")
    {
        Skin = 0xFFC86A, Head = new(.98f, .14f), Eyes = Color.Hex(0x2E8BFF), Mood = Mood.Grin,
        Hair = Hair.Spikes, HairColor = 0x2E8BFF, Extras = [Extra.Antennae, Extra.Sunglasses],
        Outfit = Outfit.Jacket, Top = 0xFFFFFF, Accent = 0xE8392F,
    };
}
