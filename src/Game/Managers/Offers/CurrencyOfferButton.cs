namespace Game;

/// <summary>Which of the offers that stand side by side.</summary>
public enum CurrencyOfferAmountType { Min, Mid, Max }

/// <summary>So much of what managers are levelled with, for so many gems.</summary>
public sealed record CurrencyOffer(CurrencyOfferAmountType Type, RewardId Currency, int Amount, int Price, Purpose Purpose)
{
    public Reward Reward => new(Currency, RewardType.Currency, Amount, RewardSource.HardCurrency);

    public static CurrencyOffer Bourbon(CurrencyOfferAmountType type, int amount, int price) =>
        new(type, RewardId.CurrencyBourbon, amount, price, new("bourbon_shop", "bourbon"));

    public static CurrencyOffer Hammers(CurrencyOfferAmountType type)
    {
        var ware = CurrencyOfferConfigs.Packaged.GetHammers(type);
        return new(type, RewardId.CurrencyHammer, ware.Reward, ware.Price, new("hammers_shop", "hammers", $"Hammers_Shop_{(int)type + 1}"));
    }
}

/// <summary>Sells an offer. Where the player's progress makes it larger, it says by how much.</summary>
public sealed class CurrencyOfferButton(CurrencyOffer offer, Image icon, Label amount, KitButton buy) : Component
{
    BalanceProvider _gems;
    RewardService _rewards;
    TipController _tips;
    MAudio _audio;

    public event Action<CurrencyOfferAmountType>? Bought;

    public KitButton Button => buy;

    /// <summary>Shows the offer anew, with its present price and amount.</summary>
    public CurrencyOffer Offer
    {
        set
        {
            (offer, buy.Text) = (value, $"{value.Price:N0}");
            ShowAmount();
        }
    }

    void Construct(GameStats stats, RewardService rewards, TipController tips, MAudio audio) =>
        (_gems, _rewards, _tips, _audio) = (stats.Get(RewardId.CurrencyGem), rewards, tips, audio);

    protected override void OnCreate() => buy.Clicked += Buy;

    protected override void OnEnable() => ShowAmount();

    void ShowAmount()
    {
        var given = offer.Reward.GetIntAmount();
        amount.Text = given == offer.Amount ? $"{given:N0}" : $"<size=60%>{offer.Amount:N0} +{given - offer.Amount:N0}</size>\n{given:N0}";
    }

    void Buy()
    {
        if (!_gems.TryPay(offer.Price, offer.Purpose, () => _rewards.ApplyReward(offer.Reward, icon).Detach()))
        {
            _tips.ShowMissingGems(buy.Rect);
            return;
        }
        _audio.Play(Effects.Purchase);
        Bought?.Invoke(offer.Type);
    }
}

partial class Kit
{
    public CurrencyOfferButton CurrencyOfferButton(CurrencyOffer offer)
    {
        var (icon, amount) = (Icon(RewardLooks.Of(offer.Currency).Icon, 84 + 14 * (int)offer.Type), Value("", Letters.Outlined(55, 0x8A3E04)));
        var buy = PriceButton(Look.Blue, Art.Icon.Gem, $"{offer.Price}");
        var button = new CurrencyOfferButton(offer, icon, amount, buy);
        Tile(new(0xFFD98A, 0xFFA43C), 0xC25A08, buy, icon, amount).Node.Add(button);
        return button;
    }
}
