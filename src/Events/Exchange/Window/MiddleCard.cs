namespace Events;

/// <summary>The card that the middle raccoon holds: first a present, then one more for a commercial, then coins for gems.</summary>
sealed class MiddleCard : Component
{
    readonly Image _picture;
    readonly Label _amount;
    readonly KitButton _gems, _free;
    readonly UIRewardedButton _more;
    KitButton? _shown;
    Reward? _reward;

    public MiddleCard(Kit kit)
    {
        _picture = kit.Icon(Icon.Gift, 116).At(Corner.Top, -66, -10).Telling(() => _reward!);
        _amount = kit.Value("", Letters.Value(88)).Sized(160, 110).At(Corner.Top, 70, -14);
        _gems = kit.PriceButton(Look.Blue, Icon.Gem, "").Sized(310, 112).At(Corner.Bottom, 0, 20);
        _free = kit.Button(Look.Green, "free").Sized(310, 112).At(Corner.Bottom, 0, 20).Inviting();
        _more = kit.AdButton();
        _more.Button.Sized(310, 112).At(Corner.Bottom, 0, 20);
    }

    /// <summary>Buys coins for gems.</summary>
    public KitButton Gems => _gems;

    /// <summary>Takes the present.</summary>
    public KitButton Free => _free;

    /// <summary>Gives the present once more.</summary>
    public UIRewardedButton More => _more;

    public Node Picture => _picture.Node;

    public void Show(Exchange exchange)
    {
        var good = exchange.Present ?? exchange.SecondPresent;
        var button = good is null ? _gems : good.State == GoodState.OnSale ? _free : _more.Button;
        foreach (var other in new[] { _gems, _free, _more.Button })
            other.Node.ActiveSelf = other == button;
        _reward = good?.Reward ?? new Reward(exchange.Plan.Coin, RewardType.Currency, exchange.Plan.Handful);
        var look = RewardLooks.Of(_reward);
        (_picture.Sprite, _amount.Text) = (look.Icon, look.GetAmountText(_reward));
        _gems.Node.All<Amount>().Single().Text = $"{exchange.SwapPrice}";
        if (button == _shown)
            return;
        _shown = button;
        if (button == _more.Button)
        {
            _more.Initialize(Exchange.OneMore, "x1");
            _more.PingAdViewInteraction();
        }
        // The button has just appeared under the finger that took what was there before.
        Runtime.Current.Pointers.LetRest();
    }

    protected override void OnCreate() => Node.Add(new Kit().Surface(Surfaces.Card(Tones.Paper, 0xB98A54, 30, true)).Fill(), _picture, _amount, _gems, _free, _more.Button);
}
