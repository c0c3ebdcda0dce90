namespace Art;

/// <summary>The people without names: who drives by, and who works beside the road.</summary>
public static class Crowd
{
    const int Black = 0x241618, Brown = 0x4A2E22, Chestnut = 0x6E4632, Red = 0xC2562A, Blond = 0xF0B848, Grey = 0xC9C4CC;
    const int Jeans = 0x34508C, Dark = 0x39404F, Sand = 0xC8A070, White = 0xF4F1EA;

    /// <summary>Everybody who steps out of a car.</summary>
    public static readonly IReadOnlyList<PersonLook> Drivers =
    [
        Man(SkinTone.Peach, Hair.Short, Brown, Outfit.Tee, 0x2E8BFF, White, Jeans),
        Woman(SkinTone.Honey, Hair.Long, Chestnut, Outfit.Dress, 0xF26D9B, White, Jeans),
        Man(SkinTone.Chestnut, Hair.Short, Black, Outfit.Jacket, 0xFFC62E, White, Dark),
        Woman(SkinTone.Rose, Hair.HighTail, Blond, Outfit.Tee, 0x21B08A, White, Jeans),
        Man(SkinTone.Caramel, Hair.SideParting, Black, Outfit.Suit, 0x4A5878, 0xE8392F, Dark),
        Woman(SkinTone.Cocoa, Hair.Bob, Black, Outfit.Jacket, 0xFF7A2E, White, Jeans),
        Man(SkinTone.Rose, Hair.Quiff, Red, Outfit.Jacket, 0x39404F, White, Jeans),
        Woman(SkinTone.Peach, Hair.Bob, Red, Outfit.Dress, 0x7A5BE0, White, Jeans),
        Man(SkinTone.Honey, Hair.Short, Grey, Outfit.Cardigan, 0x9A6B4A, White, Sand),
        Woman(SkinTone.Caramel, Hair.Long, Black, Outfit.Tee, 0xFFFFFF, 0x2E8BFF, 0xE8392F),
        Man(SkinTone.Cocoa, Hair.SideParting, Black, Outfit.Tee, 0xE8392F, White, Sand),
        Woman(SkinTone.Rose, Hair.Long, Blond, Outfit.Jacket, 0x46C3E8, White, White),
        Man(SkinTone.Peach, Hair.Short, Blond, Outfit.Overalls, 0xFFF0D8, 0x3A62A8, Jeans),
        Woman(SkinTone.Chestnut, Hair.HighTail, Black, Outfit.Dress, 0xFFC62E, White, Jeans),
        Man(SkinTone.Caramel, Hair.Short, Black, Outfit.Tee, 0x21B08A, 0xFFC62E, Dark) with { Hat = Hat.Cap, HatColor = 0x39404F },
        Man(SkinTone.Rose, Hair.Short, Chestnut, Outfit.Jacket, 0x8A5A3A, White, Jeans) with { Hat = Hat.Cowboy, HatColor = 0xB98A5A, HatBand = 0x5A3A28 },
        Woman(SkinTone.Peach, Hair.Bob, Brown, Outfit.Cardigan, 0xF26D9B, White, White) with { Hat = Hat.Beanie, HatColor = 0xFFFFFF },
        Woman(SkinTone.Honey, Hair.Curls, Grey, Outfit.Cardigan, 0x7A5BE0, White, Sand),
    ];

    /// <summary>The staff of a business, in its colour from cap to shirt.</summary>
    public static IReadOnlyList<PersonLook> Workers(Color station) =>
    [
        Uniformed(Man(SkinTone.Peach, Hair.Short, Brown, Outfit.Uniform, 0, White, Dark), station),
        Uniformed(Woman(SkinTone.Caramel, Hair.Bob, Black, Outfit.Uniform, 0, White, Dark), station),
        Uniformed(Man(SkinTone.Cocoa, Hair.Short, Black, Outfit.Uniform, 0, White, Dark), station),
        Uniformed(Woman(SkinTone.Rose, Hair.Bob, Red, Outfit.Uniform, 0, White, Dark), station),
    ];

    static PersonLook Uniformed(PersonLook look, Color station) =>
        look with { Name = "worker", Top = station, Hat = Hat.SunVisor, HatColor = station };

    static PersonLook Man(Finish skin, Wear hair, int hairColor, Outfit outfit, int top, int accent, int pants) =>
        new("driver") { Skin = skin, Hair = hair, HairColor = hairColor, Outfit = outfit, Top = top, Accent = accent, Pants = pants };

    static PersonLook Woman(Finish skin, Wear hair, int hairColor, Outfit outfit, int top, int accent, int pants) =>
        Man(skin, hair, hairColor, outfit, top, accent, pants) with { Head = new(1, .12f), Feminine = true };
}
