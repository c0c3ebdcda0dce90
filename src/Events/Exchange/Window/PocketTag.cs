namespace Events;

/// <summary>The controls of a pocket: its price, a commercial for one more, or the level at which it opens.</summary>
sealed class PocketTag : Component
{
    readonly Label _amount, _level;
    readonly KitButton _price;
    readonly UIRewardedButton _more;
    readonly Node _locked, _icon, _thing;

    /// <param name="explain">Says what the player has to reach before a good is sold.</param>
    public PocketTag(Kit kit, Func<ExchangeGood, string> explain)
    {
        _amount = kit.Value("", Letters.Outlined(76)).Sized(150, 94).At(Corner.Center, 118, 84);
        _price = kit.PriceButton(Look.Green, Icon.Gem, "").Sized(300, 112).At(Corner.Center, 0, -125);
        _more = kit.AdButton();
        _more.Button.Sized(300, 132).At(Corner.Center, 0, -125);
        _level = kit.Value("", Letters.OnGold(54)).Sized(90, 70).At(Corner.Center, 0, -6);
        _locked = kit.Row(4, kit.Icon(Icon.Lock, 92), kit.Icon(Icon.Star, 128).With(_level)).Sized(240, 130).At(Corner.Center, 0, -130).Node;
        var ground = new Image { Color = Color.Clear };
        _locked.Add(ground);
        ground.Explaining(() => explain(Good!));
        _icon = kit.Icon(Icon.Gift, 150).At(Corner.Center, -52, 70).Node;
        // Where the goods themselves are tapped. Their model belongs to the coat, and is larger than the pocket.
        _thing = Node.Ui("thing").Sized(350, 210).At(Corner.Center, 0, 70).Telling(() => Good!.Reward);
        _price.Clicked += () => Bought?.Invoke(Good!);
        _more.Earned += () => Watched?.Invoke(Good!);
    }

    public event Action<ExchangeGood>? Bought, Watched;

    public ExchangeGood? Good { get; private set; }

    /// <summary>For lessons, and for the tip that says why the player can't buy it.</summary>
    public KitButton Price => _price;

    public void Show(ExchangeGood good, Sprite coin, bool canBuy)
    {
        var isNew = Good?.State != good.State || Good.Id != good.Id;
        Good = good;
        var look = RewardLooks.Of(good.Reward);
        _amount.Text = good.State == GoodState.Gone || good.Reward.Amount == "1" ? "" : look.GetAmountText(good.Reward);
        (_price.Node.ActiveSelf, _more.Button.Node.ActiveSelf, _locked.ActiveSelf) = (good.State == GoodState.OnSale, good.State == GoodState.OneMore, good.State == GoodState.Locked);
        _thing.ActiveSelf = good.State != GoodState.Gone;
        _icon.ActiveSelf = good.State != GoodState.Gone && PocketGoods.Of(good.Reward) is null;
        _icon.Require<Image>().Sprite = look.Icon;
        _level.Text = $"{good.Level}";
        var price = _price.Node.All<Amount>().Single();
        (price.Icon, price.Text) = (coin, $"{good.Price}");
        _price.Look = canBuy ? Look.Green : Look.Disabled;
        if (!isNew || good.State != GoodState.OneMore)
            return;
        _more.Initialize(Exchange.OneMore, "x1");
        _more.PingAdViewInteraction();
        // The commercial's button has just appeared under the finger that bought the last one.
        Runtime.Current.Pointers.LetRest();
    }

    protected override void OnCreate() => Node.Add(_amount, _price, _more.Button, _locked, _icon, _thing);
}
