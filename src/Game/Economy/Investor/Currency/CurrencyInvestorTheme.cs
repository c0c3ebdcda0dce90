using static Game.RewardId;

namespace Game;

/// <summary>Who brings an event's currency.</summary>
/// <param name="Name">The key of what he is called. With "_text" behind it, that of what he says.</param>
/// <param name="AdsLeftText">The key of his promise, which takes the number of ads until he keeps it.</param>
public sealed record CurrencyInvestorTheme(RewardId Currency, string Name, string AdsLeftText, HeaderLook Header, PersonLook Look)
{
    public static readonly IReadOnlyList<CurrencyInvestorTheme> All =
    [
        new(CurrencyManagerCurrencyTanks, "tanks_investor", "tanks_investor_desc", HeaderLook.Green, new("Sergeant Pantry")
        {
            Skin = SkinTone.Chestnut, Head = new(1.08f, .04f), Mood = Mood.Grin, Marks = FaceMarks.BushyBrows,
            Hair = Hair.Short, HairColor = 0x241618, Hat = Hat.PeakedCap, HatColor = 0xB89A5A, Extras = [Extra.Moustache],
            Outfit = Outfit.Uniform, Top = 0xC8AA66, Accent = 0xE8392F, Pants = 0x8A7444,
        }),
        new(CurrencyManagerCurrencyStarCity, "starcity_investor", "starcity_investor_desc", HeaderLook.Purple, new("Doctor Nova")
        {
            Skin = SkinTone.Honey, Head = new(1, .13f), Feminine = true, Mood = Mood.Happy,
            Hair = Hair.Bob, HairColor = 0x46D8E8, Extras = [Extra.Antennae, Extra.RoundGlasses],
            Outfit = Outfit.Uniform, Top = 0xF4F6FF, Accent = 0xFF7A2E, Pants = 0xC3CAD8,
        }),
        new(CurrencyManagerCurrencySwamp, "swamp_investor", "swamp_investor_desc", HeaderLook.Teal, new("Mama Roux")
        {
            Skin = SkinTone.Cocoa, Head = new(1.05f, .09f), Feminine = true, Mood = Mood.Grin,
            Hair = Hair.Curls, HairColor = 0x241618, Hat = Hat.Headwrap, HatColor = 0xFFB02E, Extras = [Extra.Earrings],
            Outfit = Outfit.Apron, Top = 0x8A4AD8, Accent = 0xFFF0D8,
        }) { Scenery = kit => kit.Bayou() },
        new(CurrencyManagerCurrencyMafia, "crime_investor", "Crime_Investor_Desc", HeaderLook.Red, new("Cousin Sal")
        {
            Skin = SkinTone.Peach, Head = new(1.06f, .05f), Mood = Mood.Smirk, Marks = FaceMarks.Stubble,
            Hair = Hair.Slick, HairColor = 0x2A1B1C, Hat = Hat.Fedora, HatColor = 0xF4F1EA, HatBand = 0x2A2F45, Extras = [Extra.PencilMoustache],
            Outfit = Outfit.Suit, Top = 0xF4F1EA, Accent = 0x2A2F45, Pants = 0xF4F1EA, Shoes = 0x2A2F45,
        }),
        new(CurrencyManagerCurrencyGemExtraction, "gem_investor", "Gem_Investor_Desc", HeaderLook.Blue, new("Old Wick")
        {
            Skin = SkinTone.Rose, Head = new(1.03f, .06f), Marks = FaceMarks.Wrinkles | FaceMarks.BushyBrows,
            Hair = Hair.Rim, HairColor = 0xEDE8E2, Hat = Hat.HardHat, HatColor = 0xFFC62E, Extras = [Extra.Beard],
            Outfit = Outfit.Overalls, Top = 0xE8592F, Accent = 0x6A4226,
        }),
    ];

    /// <summary>A picture of where he comes from.</summary>
    public Func<Kit, Engine.Node>? Scenery { get; init; }

    public Engine.Sprite Token => RewardLooks.Of(Currency).Icon;

    public static CurrencyInvestorTheme Of(RewardId currency) => All.Single(theme => theme.Currency == currency);
}
