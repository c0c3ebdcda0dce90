namespace Events;

/// <summary>Who lives in <see cref="StarCity"/>, and who is only passing through.</summary>
static class Aliens
{
    static readonly (int Skin, int Top, int Accent, Wear? Hair, int HairColor)[] Crowd =
    [
        (0x8FD06A, 0xFF7A36, 0xFFC83A, null, 0), (0xFF9AC8, 0x4AB8F0, 0xFFFFFF, Hair.Curls, 0x7A5BE0), (0x8FB8FF, 0xFFC83A, 0xFF5E62, Hair.Spikes, 0xFFFFFF),
        (0x6FD8C8, 0xFF5E62, 0xFFF3DC, null, 0), (0xC8A0F0, 0x35D0B0, 0xFFFFFF, Hair.Bun, 0x2E4A9E), (0xFFC86A, 0x7A5BE0, 0x6FF0FF, Hair.Quiff, 0x35D0B0),
    ];

    /// <summary>One list for all: models are kept for each look, and two lists are never the same look.</summary>
    static readonly IReadOnlyList<Wear> Feelers = [Extra.Antennae];

    public static readonly PersonLook Clerk = Of(3) with { Extras = [Extra.Antennae, Extra.Glasses], Outfit = Outfit.Suit, Top = 0x3D5BA8 };

    public static readonly PersonLook Diva = new("Diva")
    {
        Skin = 0xC8A0F0, Head = new(1, .14f), Feminine = true, Hair = Hair.Long, HairColor = 0x2E4A9E, Extras = [Extra.Antennae, Extra.Earrings],
        Outfit = Outfit.Dress, Neckwear = Neckwear.Pearls, Top = 0xE0318E, Accent = 0x46C3E8,
    };

    public static readonly IReadOnlyList<VisitorKind> Visitors = [.. Enumerable.Range(0, Crowd.Length).Select(i => new VisitorKind(Of(i)))];

    /// <summary>The staff, in the colour of their business.</summary>
    public static IReadOnlyList<PersonLook> Workers(Color business) =>
        [.. new[] { 0, 2, 3, 4 }.Select(number => Of(number) with { Name = "worker", Outfit = Outfit.Overalls, Accent = business, Hat = Hat.SunVisor, HatColor = business })];

    public static PersonLook Of(int number)
    {
        var (skin, top, accent, hair, hairColor) = Crowd[number];
        return new("alien")
        {
            Skin = skin, Head = new(1.08f, .15f), Hair = hair, HairColor = hairColor, Extras = Feelers,
            Outfit = number % 2 == 0 ? Outfit.Overalls : Outfit.Tee, Top = top, Accent = accent, Pants = 0x3D4A78,
        };
    }
}
