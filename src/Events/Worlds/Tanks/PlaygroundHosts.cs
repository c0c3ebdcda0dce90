namespace Events;

/// <summary>Those who run the playground.</summary>
static class PlaygroundHosts
{
    /// <summary>Runs the playground. She stops forty tons for five ducks.</summary>
    public static readonly PersonLook Dolly = new("Dolly")
    {
        Skin = SkinTone.Rose, Head = new(1.02f, .12f), Feminine = true, Hair = Hair.Curls, HairColor = 0xF2B83A, Mood = Mood.Happy,
        Outfit = Outfit.Uniform, Top = 0x6E8A3E, Accent = 0xFFC62E, Pants = 0x5A7034,
    };

    /// <summary>Parks tanks for others. Yours is the flat one under the other one.</summary>
    public static readonly PersonLook Romano = new("Romano")
    {
        Skin = SkinTone.Caramel, Hair = Hair.Slick, HairColor = 0x2A1B1C, Extras = [Extra.PencilMoustache], Mood = Mood.Cool,
        Outfit = Outfit.Suit, Neckwear = Neckwear.BowTie, Top = 0xE0343E, Accent = 0xFFFFFF, Pants = 0x2A2F45,
    };

    /// <summary>The staff. They all wear helmets, since one never knows.</summary>
    public static IReadOnlyList<PersonLook> Helpers(Color business) =>
        [.. Crowd.Workers(business).Select(look => look with { Hat = Hat.Helmet, Pants = 0x5A7034 })];
}
