namespace Events;

/// <summary>The card that the middle raccoon holds: first a present, then coins for gems.</summary>
sealed class MiddleCard : Component
{
    readonly Image _picture;
    readonly Label _amount;
    readonly KitButton _gems, _free;
    Reward? _reward;

    public MiddleCard(Kit kit)
    {
        _picture = kit.Icon(Icon.Gift, 116).At(Corner.Top, -66, -10).Telling(() => _reward!);
        _amount = kit.Value("", Letters.Value(88)).Sized(160, 110).At(Corner.Top, 70, -14);
        _gems = kit.PriceButton(Look.Blue, Icon.Gem, "").Sized(310, 112).At(Corner.Bottom, 0, 20);
        _free = kit.Button(Look.Green, "free").Sized(310, 112).At(Corner.Bottom, 0, 20).Inviting();
    }

    /// <summary>Buys coins for gems.</summary>
    public KitButton Gems => _gems;

    /// <summary>Takes the present.</summary>
    public KitButton Free => _free;

    public Node Picture => _picture.Node;

    public void Show(Exchange exchange, ExchangeGood? present)
    {
        (_gems.Node.ActiveSelf, _free.Node.ActiveSelf) = (present is null, present is not null);
        _reward = present?.Reward ?? new Reward(exchange.Plan.Coin, RewardType.Currency, exchange.Plan.Handful);
        var look = RewardLooks.Of(_reward);
        (_picture.Sprite, _amount.Text) = (look.Icon, look.GetAmountText(_reward));
        _gems.Node.All<Amount>().Single().Text = $"{exchange.SwapPrice}";
    }

    protected override void OnCreate() => Node.Add(new Kit().Surface(Surfaces.Card(Tones.Paper, 0xB98A54, 30, true)).Fill(), _picture, _amount, _gems, _free);
}
