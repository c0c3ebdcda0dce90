namespace Features;

/// <summary>Who writes to the player.</summary>
static class Senders
{
    static readonly PersonLook Turner = new("Turner")
    {
        Skin = SkinTone.Honey, Head = new(1.03f, .07f), Mood = Mood.Grumpy, Marks = FaceMarks.BushyBrows, Hair = Hair.Short, HairColor = 0x4A3A34,
        Hat = Hat.PeakedCap, HatColor = 0x3A56A8, HatBand = 0x1B2545, Extras = [Extra.Sunglasses, Extra.Moustache],
        Outfit = Outfit.Uniform, Top = 0x4F74C8, Accent = 0xFFD24A,
    };

    static readonly PersonLook Sabrina = new("Sabrina")
    {
        Skin = SkinTone.Honey, Head = new(.97f, .15f), Feminine = true, Eyes = Color.Hex(0x2FA86A), Mood = Mood.Smirk, Hair = Hair.Long, HairColor = 0x5A2420,
        Extras = [Extra.Earrings], Outfit = Outfit.Suit, Neckwear = Neckwear.Pearls, Top = 0x12A06A, Accent = 0xFFE9A8,
    };

    static readonly Dictionary<string, PersonLook> All = Cast.All.Append(Turner).Append(Sabrina).ToDictionary(look => look.Name);

    /// <summary>What nobody has signed comes from June's bookkeeper.</summary>
    public static PersonLook Of(string name) => All.GetValueOrDefault(name, Cast.Lily);

    /// <summary>The key under which people know them.</summary>
    public static string NameOf(PersonLook sender) => "sender_" + sender.Name;
}
