namespace Events;

/// <summary>Buck explains the bayou, and Cassey explains Buck.</summary>
sealed class SwampHosts : IAddsTo<DialoguePlayerType, PersonLook>
{
    public static readonly PersonLook Buck = new("Buck")
    {
        Skin = SkinTone.Peach, Head = new(1.04f, .08f), Mood = Mood.Grin, Hair = Hair.Short, HairColor = 0xC2562A,
        Hat = Hat.Cowboy, HatColor = 0xF2CC6A, HatBand = 0xE0503A, Extras = [Extra.Moustache],
        Outfit = Outfit.Overalls, Top = 0xFF7A2E, Accent = 0x4A90D8,
    };

    public static readonly PersonLook Cassey = new("Cassey")
    {
        Skin = SkinTone.Caramel, Head = new(1, .13f), Feminine = true, Eyes = Color.Hex(0x3FA06A), Mood = Mood.Smile, Hair = Hair.Braids, HairColor = 0x3A2420,
        Hat = Hat.Headwrap, HatColor = 0xF26D9B, Extras = [Extra.Earrings], Outfit = Outfit.Vest, Top = 0xFFF0D8, Accent = 0x2F7F55,
    };

    public IReadOnlyDictionary<DialoguePlayerType, PersonLook> Entries { get; } = new Dictionary<DialoguePlayerType, PersonLook>
    {
        [DialoguePlayerType.Buck] = Buck,
        [DialoguePlayerType.Cassey] = Cassey,
    };

    /// <summary>The staff of the decks, under hats as wide as the evening.</summary>
    public static IReadOnlyList<PersonLook> Hands(Color business) =>
        [.. Crowd.Workers(business).Select(look => look with { Hat = Hat.Straw, HatColor = 0xF2CC6A, HatBand = business, Outfit = Outfit.Overalls, Top = 0xFFF0D8, Accent = business })];
}
