namespace Art;

/// <summary>The people with names.</summary>
public static class Cast
{
    public static readonly PersonLook June = new("June")
    {
        Skin = SkinTone.Peach, Head = new(1, .11f), Feminine = true, Eyes = Color.Hex(0x4A9A6A), Mood = Mood.Happy,
        Hair = Hair.SideTail, HairColor = 0x6E4632, Hat = Hat.Cowboy, HatColor = 0xEBD9B4, HatBand = 0x1E7F8C,
        Outfit = Outfit.Jacket, Neckwear = Neckwear.Bandana, Top = 0x1FA098, Accent = 0xFFF4E0,
    };

    public static readonly PersonLook Dottie = new("Dottie")
    {
        Skin = SkinTone.Rose, Head = new(1, .12f), Feminine = true, Eyes = Color.Hex(0x3FA06A), Mood = Mood.Happy, Marks = FaceMarks.Freckles,
        Hair = Hair.Bun, HairColor = 0xE0642A, Hat = Hat.PaperHat, HatColor = 0xFFFFFF, Extras = [Extra.Earrings],
        Outfit = Outfit.Apron, Top = 0xFF5E6E, Accent = 0xFFFFFF,
    };

    public static readonly PersonLook Marlo = new("Marlo")
    {
        Skin = SkinTone.Chestnut, Eyes = Color.Hex(0x8A5A30), Mood = Mood.Grin,
        Hair = Hair.Short, HairColor = 0x2A1B1C, Hat = Hat.Beanie, HatColor = 0x2E8BFF,
        Outfit = Outfit.Tee, Top = 0xFFFFFF, Accent = 0x2E8BFF,
    };

    public static readonly PersonLook Ziggy = new("Ziggy")
    {
        Skin = SkinTone.Rose, Head = new(.98f, .14f), Eyes = Color.Hex(0x2FA0B0), Mood = Mood.Grin,
        Hair = Hair.Spikes, HairColor = 0x1FBF8F, HatColor = 0x39404F, Extras = [Extra.Headphones, Extra.Glasses],
        Outfit = Outfit.Jacket, Top = 0x39404F, Accent = 0x9CF05C,
    };

    public static readonly PersonLook Mabel = new("Mabel")
    {
        Skin = SkinTone.Rose, Head = new(1.02f), Feminine = true, Eyes = Color.Hex(0x4A80C8), Marks = FaceMarks.Wrinkles,
        Hair = Hair.Curls, HairColor = 0xF4F1F6, Extras = [Extra.RoundGlasses],
        Outfit = Outfit.Cardigan, Neckwear = Neckwear.Pearls, Top = 0x18A79D, Accent = 0xFFF0D8,
    };

    public static readonly PersonLook Boone = new("Boone")
    {
        Skin = SkinTone.Peach, Head = new(1.08f, .04f), Eyes = Color.Hex(0x5A8A4A), Marks = FaceMarks.BushyBrows,
        HairColor = 0x8A3E1E, Extras = [Extra.Beard],
        Outfit = Outfit.Overalls, Top = 0x2F9A5A, Accent = 0x3A4A66,
    };

    public static readonly PersonLook Gus = new("Gus")
    {
        Skin = SkinTone.Peach, Head = new(1.06f, .04f), Eyes = Color.Hex(0x6A5A40), Mood = Mood.Grin, Marks = FaceMarks.Stubble,
        Hair = Hair.Short, HairColor = 0x5A3A28, Hat = Hat.Cap, HatColor = 0x7A5BE0,
        Outfit = Outfit.Jacket, Top = 0x7A5BE0, Accent = 0xFFFFFF,
    };

    public static readonly PersonLook Wren = new("Wren")
    {
        Skin = SkinTone.Cocoa, Head = new(1, .13f), Feminine = true, Mood = Mood.Cool,
        Hair = Hair.Short, HairColor = 0x241618, Hat = Hat.Headwrap, HatColor = 0xFFB629, Extras = [Extra.Earrings],
        Outfit = Outfit.Overalls, Top = 0xF4F1EA, Accent = 0xFF7A2E,
    };

    public static readonly PersonLook Lena = new("Lena")
    {
        Skin = SkinTone.Caramel, Head = new(1, .13f), Feminine = true, Mood = Mood.Happy,
        Hair = Hair.Afro, HairColor = 0x2E1C22, Extras = [Extra.Earrings],
        Outfit = Outfit.Tee, Top = 0xFF7A59, Accent = 0xFFF0D8,
    };

    public static readonly PersonLook Pilar = new("Pilar")
    {
        Skin = SkinTone.Honey, Head = new(1, .12f), Feminine = true,
        Hair = Hair.Braids, HairColor = 0x3A2024, Extras = [Extra.Flower, Extra.Earrings],
        Outfit = Outfit.Dress, Top = 0xFFC62E, Accent = 0xF2456E,
    };

    public static readonly PersonLook Rusty = new("Rusty")
    {
        Skin = SkinTone.Peach, Head = new(1.04f, .06f), Eyes = Color.Hex(0x4A90D8), Mood = Mood.Happy, Marks = FaceMarks.Wrinkles | FaceMarks.BushyBrows,
        Hair = Hair.Rim, HairColor = 0xEDE8E2, Extras = [Extra.WalrusMoustache],
        Outfit = Outfit.Jacket, Top = 0xE8392F, Accent = 0xFFF0D8,
    };

    public static readonly PersonLook Crane = new("Crane")
    {
        Skin = SkinTone.Rose, Head = new(.94f, .16f), Eyes = Color.Hex(0x7A5AA8), Mood = Mood.Smirk,
        Hair = Hair.Slick, HairColor = 0x2A2230, Extras = [Extra.PencilMoustache],
        Outfit = Outfit.Suit, Top = 0x5B3C98, Accent = 0xE8392F, Pants = 0x4C3284, Shoes = 0x2A2230,
    };

    public static readonly PersonLook Lily = new("Lily")
    {
        Skin = SkinTone.Rose, Head = new(.99f, .13f), Feminine = true, Eyes = Color.Hex(0x3F86D8), Marks = FaceMarks.Freckles,
        Hair = Hair.HighTail, HairColor = 0xD8944E, Extras = [Extra.RoundGlasses, Extra.Earrings],
        Outfit = Outfit.Cardigan, Top = 0xF2558C, Accent = 0xFFF4E0, Pants = 0x39404F,
    };

    public static readonly PersonLook Vivian = new("Vivian")
    {
        Skin = SkinTone.Peach, Head = new(.96f, .15f), Feminine = true, Eyes = Color.Hex(0x3FA06A), Mood = Mood.Cool,
        Hair = Hair.Bob, HairColor = 0xF2D98A, Hat = Hat.Pillbox, HatColor = 0xB0213F, Extras = [Extra.Earrings],
        Outfit = Outfit.Dress, Neckwear = Neckwear.Pearls, Top = 0xB0213F, Accent = 0x2A2230, Shoes = 0x2A2230,
    };

    /// <summary>The police. He has come for the roundabouts.</summary>
    public static readonly PersonLook Turner = new("Turner")
    {
        Skin = SkinTone.Honey, Head = new(1.04f, .05f), Mood = Mood.Grumpy, Marks = FaceMarks.BushyBrows,
        Hair = Hair.Short, HairColor = 0x4A2E22, Hat = Hat.PoliceCap, HatColor = 0x3A56A8, HatBand = 0x1B2545, Extras = [Extra.MirrorGlasses, Extra.Moustache],
        Outfit = Outfit.PoliceShirt, Top = 0x5C86DC, Accent = 0xFFD24A, Pants = 0x2B3F7C, Shoes = 0x2A2230,
    };

    /// <summary>She sells Oregon.</summary>
    public static readonly PersonLook Sabrina = new("Sabrina")
    {
        Skin = SkinTone.Honey, Head = new(.97f, .15f), Feminine = true, Eyes = Color.Hex(0x2FA86A), EyeShadow = Color.Hex(0x2FB47C), Mood = Mood.Smirk,
        Hair = Hair.Beehive, HairColor = 0x9A3020, HatBand = 0x17C47E, Extras = [Extra.PricedPearls],
        Outfit = Outfit.Blazer, Neckwear = Neckwear.Pearls, Top = 0x12A06A, Accent = 0xFFF2DC, Pants = 0x0E7C52, Shoes = 0x0E5C3E,
    };

    /// <summary>June in the head of a Friend of the Road. It is enough: nobody looks below it.</summary>
    public static readonly PersonLook JuneInDisguise = June with
    {
        Name = "June-in-disguise", Hair = Hair.LooseTail, Hat = Hat.FoamHead, HatColor = Foam.Yellow, Extras = [Extra.SizeTag],
    };

    /// <summary>June, a moment after that head came off.</summary>
    public static readonly PersonLook JuneUnmasked = June with { Name = "June-unmasked", Hair = Hair.Ruffled, Hat = null };

    /// <summary>Everybody's grandfather. He built this road, and his scarf is yellow.</summary>
    public static readonly PersonLook Conrad = new("Conrad")
    {
        Skin = SkinTone.Rose, Head = new(.98f, .12f), Eyes = Color.Hex(0x3068F0), Mood = Mood.Happy, Marks = FaceMarks.Wrinkles | FaceMarks.BushyBrows,
        Hair = Hair.Rim, HairColor = 0xFBF7F0, Hat = Hat.Straw, HatColor = 0xE8B474, HatBand = 0x3C62B0, Extras = [Extra.Goatee],
        Outfit = Outfit.Overalls, Neckwear = Neckwear.Scarf, Top = 0xFFF3DC, Accent = 0x3F78C4, Shoes = 0x8A5A3C,
    };

    /// <summary>Dusty as he is on Thursdays: freshly washed.</summary>
    public static readonly PersonLook Dusty = new("Dusty")
    {
        Skin = Color.Hex(0xFFA890), Head = new(1.1f, .03f), Eyes = Color.Hex(0x5A9A5A), Mood = Mood.Smile, Marks = FaceMarks.BushyBrows,
        Hair = Hair.SideParting, HairColor = 0x7A4E34, Extras = [Extra.MuttonChops, Extra.SoapBubbles],
        Outfit = Outfit.Suspenders, Neckwear = Neckwear.Towel, Top = 0x58B4F0, Accent = 0xFFFFFF, Pants = 0x3A5488, Shoes = 0x8A5A3C,
    };

    /// <summary>The same man on a Monday: covered in oil.</summary>
    public static readonly PersonLook DustyOnMonday = Dusty with
    {
        Name = "Dusty-on-Monday", Mood = Mood.Worried, Hair = null, Extras = [Extra.MuttonChops, Oil.OnHead],
        Outfit = Outfit.OiledSuspenders, Neckwear = null, Pants = 0x2E3248, Shoes = 0x2A2036,
    };

    /// <summary>Traffic news, from a balloon. He would like to come down.</summary>
    public static readonly PersonLook Larry = new("Larry")
    {
        Skin = SkinTone.Rose, Head = new(1.02f, .08f), Eyes = Color.Hex(0x3FA0C8), Mood = Mood.Happy, Marks = FaceMarks.Freckles,
        HairColor = 0xD8702A, Hat = Hat.FlyingHelmet, HatColor = 0x9A5A32, Extras = [Extra.Headset],
        Outfit = Outfit.FlyingJacket, Neckwear = Neckwear.FlyingScarf, Top = 0x8A4E2C, Accent = 0xFFF0D8, Pants = 0x5A6A4A, Shoes = 0x5A3426,
    };

    static readonly (int Shirt, int Beard, int Beanie)[] Jacks =
    [
        (0xE23A2E, 0xB4541E, 0x2C7A58), (0x2E7BE0, 0x4A2A1C, 0xF0A02E), (0xF0A024, 0x6E3A1E, 0x2A4FA0),
        (0x28A868, 0xE0A850, 0xD8382C), (0x8A52D0, 0x2A1C1E, 0xF4E8D0), (0x18A4B4, 0xA8A4AC, 0x7A3A2A),
    ];

    /// <summary>Sabrina's lumberjacks. There are six, and each is called Jack.</summary>
    public static PersonLook Jack(int number = 0)
    {
        var (shirt, beard, beanie) = Jacks[number % Jacks.Length];
        return new("Jack")
        {
            Skin = SkinTone.All[new[] { 1, 0, 4, 0, 3, 1 }[number % Jacks.Length]], Head = new(1.06f, .04f), Shoulders = 1.32f,
            Marks = FaceMarks.BushyBrows, Eyes = Color.Hex(0x6A4A2A), Mood = Mood.Smile,
            HairColor = beard, Hair = Hair.Short, Hat = Hat.Beanie, HatColor = beanie, HatBand = new Finish(Color.Hex((uint)beanie)).Shade(1.3f), Extras = [Extra.GreatBeard],
            Outfit = Outfit.Flannel, Top = shirt, Accent = 0x7A3A22, Pants = 0x34508C, Shoes = 0x8A5A32,
        };
    }

    public static readonly PersonLook LilyAtTheBeach = Lily with
    {
        Name = "Lily-at-the-beach", Outfit = Outfit.Swimsuit, Extras = [Extra.RoundGlasses, Extra.Flower], Shoes = Lily.Skin,
    };

    public static readonly IReadOnlyList<PersonLook> All =
        [June, Dottie, Marlo, Ziggy, Mabel, Boone, Gus, Wren, Lena, Pilar, Rusty, Crane, Lily, Vivian, JuneInDisguise, LilyAtTheBeach, JuneUnmasked, Conrad, Dusty, DustyOnMonday];
}
