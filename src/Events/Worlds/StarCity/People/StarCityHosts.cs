namespace Events;

/// <summary>The city's two hosts: Roxy, who drives the cab, and Donny, a tourist who waits for one.</summary>
sealed class StarCityHosts : IAddsTo<DialoguePlayerType, PersonLook>
{
    public static readonly PersonLook Roxy = new("Roxy")
    {
        Skin = 0xFF9A8A, Head = new(1.02f, .12f), Feminine = true, Eyes = Color.Hex(0x2FA0B0), Mood = Mood.Smirk,
        Hair = Hair.Bob, HairColor = 0x2E4A9E, Hat = Hat.PeakedCap, HatColor = 0xFFC62E, Extras = [Extra.Antennae, Extra.Earrings],
        Outfit = Outfit.Jacket, Top = 0x1B2545, Accent = 0xFFC62E,
    };

    public static readonly PersonLook Donny = new("Donny")
    {
        Skin = 0x8FD06A, Head = new(1.05f, .14f), Mood = Mood.Grin, Extras = [Extra.Antennae, Extra.Sunglasses],
        Outfit = Outfit.Tee, Top = 0xFF5E62, Accent = 0xFFC83A, Pants = 0xFFF3DC,
    };

    public IReadOnlyDictionary<DialoguePlayerType, PersonLook> Entries { get; } =
        new Dictionary<DialoguePlayerType, PersonLook> { [DialoguePlayerType.Roxy] = Roxy, [DialoguePlayerType.Donny] = Donny };
}
