using System.Text.Json;
using System.Text.Json.Serialization;

namespace Offers;

/// <summary>Three sizes of bourbon, and what they cost in gems. A server may change that with "bourbon_shop_config".</summary>
sealed record BourbonShopConfig(BourbonShopItem Min, BourbonShopItem Mid, BourbonShopItem Max)
{
    const int MostGems = 1 << 24;

    static readonly JsonSerializerOptions Strict = new() { AllowDuplicateProperties = false, RespectRequiredConstructorParameters = true };

    static BourbonShopConfig Packaged => new(Of(CurrencyOfferAmountType.Min), Of(CurrencyOfferAmountType.Mid), Of(CurrencyOfferAmountType.Max));

    public BourbonShopItem this[CurrencyOfferAmountType size] => size switch
    {
        CurrencyOfferAmountType.Min => Min,
        CurrencyOfferAmountType.Mid => Mid,
        _ => Max,
    };

    /// <summary>Reads what a server has sent. If anything in it is wrong, the packaged prices hold: no player shall pay a price by mistake.</summary>
    public static BourbonShopConfig Read(string remote)
    {
        try
        {
            return JsonSerializer.Deserialize<BourbonShopConfig>(remote, Strict) is { Min: not null, Mid: not null, Max: not null } config
                && Enum.GetValues<CurrencyOfferAmountType>().All(size => config[size] is { Amount: > 0, GemPrice: > 0 and <= MostGems }) ? config : Packaged;
        }
        catch (JsonException)
        {
            return Packaged;
        }
    }

    static BourbonShopItem Of(CurrencyOfferAmountType size)
    {
        var offer = CurrencyOfferConfigs.Packaged.GetBourbon(size);
        return new(offer.Reward, offer.Price);
    }
}

sealed record BourbonShopItem([property: JsonPropertyName("amount")] int Amount, [property: JsonPropertyName("gemPrice")] int GemPrice);
