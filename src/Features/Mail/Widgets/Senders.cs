namespace Features;

/// <summary>Who writes to the player.</summary>
static class Senders
{
    static readonly PersonLook Sabrina = new("Sabrina")
    {
        Skin = SkinTone.Honey, Head = new(.97f, .15f), Feminine = true, Eyes = Color.Hex(0x2FA86A), Mood = Mood.Smirk, Hair = Hair.Long, HairColor = 0x5A2420,
        Extras = [Extra.Earrings], Outfit = Outfit.Suit, Neckwear = Neckwear.Pearls, Top = 0x12A06A, Accent = 0xFFE9A8,
    };

    static readonly Dictionary<string, PersonLook> All = Cast.All.Append(Cast.Turner).Append(Sabrina).ToDictionary(look => look.Name);

    /// <summary>What nobody has signed comes from June's bookkeeper.</summary>
    public static PersonLook Of(string name) => All.GetValueOrDefault(name, Cast.Lily);

    /// <summary>The key under which people know them.</summary>
    public static string NameOf(PersonLook sender) => "sender_" + sender.Name;
}
