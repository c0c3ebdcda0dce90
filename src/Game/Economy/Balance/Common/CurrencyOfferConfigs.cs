namespace Game;

/// <summary>The document of what the shop always has: hammers and bourbon for gems, tickets for money, gems for commercials.</summary>
public sealed class CurrencyOfferConfigs
{
    readonly List<Pair<CurrencyOfferAmountType, CurrencyOfferItem>> _hammersCurrencyOfferConfig = [], _bourbonCurrencyOfferConfig = [];
    readonly List<Pair<CurrencyOfferAmountType, string>> _adTicketsOfferConfig = [];
    readonly List<GemForAdJson> _shopGemsForAd = [];

    /// <summary>The document that came with the game.</summary>
    public static CurrencyOfferConfigs Packaged => field ??= Read(BalanceDocument.Packaged("currency_offers"));

    /// <exception cref="InvalidDataException">An offer lacks a size, or a size its numbers.</exception>
    public static CurrencyOfferConfigs Read(string text) => BalanceDocument.Read<CurrencyOfferConfigs>(text, (config, report) =>
    {
        report.Require(HasEachSize(config._hammersCurrencyOfferConfig, offer => offer is { Price: > 0, Reward: > 0 }), "a size of hammers is missing");
        report.Require(HasEachSize(config._bourbonCurrencyOfferConfig, offer => offer is { Price: > 0, Reward: > 0 }), "a size of bourbon is missing");
        report.Require(HasEachSize(config._adTicketsOfferConfig, product => product.Length > 0), "a size of tickets is missing");
        report.Require(config._shopGemsForAd is [_, ..] && config._shopGemsForAd.TrueForAll(step => step is { Gems: > 0, Attempts: > 0, Cooldown: > 0 }), "a commercial pays no gems");
    });

    /// <summary>What commercials for gems pay, step by step. The attempts and the cooldown of the first step hold for all.</summary>
    public IReadOnlyList<GemForAdJson> ShopGemsForAd => _shopGemsForAd;

    public CurrencyOfferItem GetHammers(CurrencyOfferAmountType size) => _hammersCurrencyOfferConfig.ToMap()[size];
    public CurrencyOfferItem GetBourbon(CurrencyOfferAmountType size) => _bourbonCurrencyOfferConfig.ToMap()[size];
    public string GetAdTicketsProductID(CurrencyOfferAmountType size) => _adTicketsOfferConfig.ToMap()[size];

    static bool HasEachSize<T>(List<Pair<CurrencyOfferAmountType, T>> offers, Predicate<T> isSound) =>
        Enum.GetValues<CurrencyOfferAmountType>().All(size => offers.FindAll(offer => offer.Key == size) is [var only] && isSound(only.Value));
}

/// <summary>An amount of a currency, and its price in gems.</summary>
public sealed class CurrencyOfferItem
{
    public int Price { get; init; }
    public int Reward { get; init; }
}

/// <summary>Gems that one commercial pays, how many can be watched, and the seconds of the pause after them.</summary>
public sealed class GemForAdJson
{
    public int Gems { get; init; }
    public int Attempts { get; init; }
    public float Cooldown { get; init; }
}
