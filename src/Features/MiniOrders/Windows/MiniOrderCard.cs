namespace Features;

/// <summary>At the foot of a lane: who wants in, how many and where to, and what he pays.</summary>
sealed class MiniOrderCard : Component
{
    public const float Width = 406;

    static readonly RewardedPlacement
        Vip = new("mini_order", AdViewType.MiniOrderVipAccept, "mini_order_vip"),
        Double = new("mini_order", AdViewType.MiniOrderDoubleReward, "mini_order_claim_x2");

    readonly List<(Reward Pay, Image Sign)> _warnings = [];
    RewardedPlacement _placement;

    /// <summary>Where the pay flies from.</summary>
    public Node Pay { get; private init; }

    /// <summary>None for companies that are only let in for a commercial, and once the order is accepted.</summary>
    public KitButton? OpenButton { get; private init; }
    public UIRewardedButton? AdButton { get; private init; }

    /// <summary>Says what a commercial brings, once the card is on the screen.</summary>
    public void Offer(MiniOrdersBalanceData numbers)
    {
        if (AdButton is null)
            return;
        // A server may pay as much without a commercial as with it.
        AdButton.Button.Node.ActiveSelf = _placement == Vip || numbers.AdRewardMultiplier > 1;
        AdButton.IgnoresFreePlacements = numbers.IgnoreBigBossNoAds;
        AdButton.Initialize(_placement, _placement == Vip ? "mini_orders_open" : $"x{numbers.AdRewardMultiplier:0.##}");
    }

    /// <summary>Lets the buttons pulse, for whoever doesn't know yet what they are for.</summary>
    public void Invite()
    {
        OpenButton?.Inviting();
        AdButton?.Button.Inviting();
    }

    /// <summary>Warns the player when his shelf has no room for all of the pay, or for what a commercial makes of it.</summary>
    public void Warn(OrdersStorage shelf)
    {
        foreach (var (pay, sign) in _warnings)
            sign.Node.ActiveSelf = !shelf.HasRoomFor(pay);
    }

    /// <param name="isOffered">It can still be accepted.</param>
    public static MiniOrderCard Make(Kit kit, MiniOrder order, Portraits portraits, OrdersStorage shelf, MiniOrdersBalanceData numbers, bool isOffered)
    {
        var (company, isSpecial) = (order.GetCompany(), order.Type != MiniOrderType.Standard);
        var (width, height, tones, dark) = isSpecial ? (430f, 780f, Tones.Gold, 0x8A3E04u) : (Width, 720f, company.Tones, company.Dark);
        var reward = order.GetReward();
        var pay = kit.Surface(Surfaces.Plate(Tones.Sand, 30)).Sized(width - 48, 140).At(Corner.Top, 0, -318)
            .With(kit.Icon(RewardLooks.Of(reward).Icon, 116).At(Corner.Left, 14), kit.Value(RewardLooks.Of(reward).GetAmountText(reward), Letters.Value(66)).Fill(new(136, 0, 14, 0)));
        pay.Telling(reward);
        var next = kit.Icon(Icon.Next, 50);
        next.Color = Color.Hex(0xC08A52);
        var open = isOffered && order.Type != MiniOrderType.Vip ? kit.Button(Look.Green, "mini_orders_open") : null;
        var ad = !isOffered || order.Type == MiniOrderType.SpecialDeal ? null : kit.AdButton();

        var card = Kit.Make(company.Key, new MiniOrderCard
        {
            Pay = pay.Node, OpenButton = open, AdButton = ad, _placement = isSpecial ? Vip : Double,
        }, width, isOffered ? height : 480);
        if (isSpecial)
            card.With(kit.Surface(Surfaces.Aura(0xFFE27A, 44)).Fill());
        card.With(kit.Surface(Surfaces.Panel(Tones.Paper, 44)).Fill(),
            kit.Surface(Surfaces.Card(tones, dark, 34)).Sized(width - 24, 190).At(Corner.Top, 0, -12),
            kit.Face(portraits.Of(company.Face), 160).At(Corner.Top, Corner.Center, 0, -6),
            kit.Text($"mini_{company.Key}", Letters.Outlined(50, dark)).Sized(width - 40, 60).At(Corner.Top, 0, -82),
            kit.Text($"mini_{company.Key}_trade", Letters.Outlined(38, dark)).Sized(width - 40, 48).At(Corner.Top, 0, -140),
            kit.Row(6, kit.Icon(Icon.Car, 92), kit.Value($"x{order.CarCount}", Letters.Value(58)).Sized(80, 70), next, kit.Icon(ServiceKind.Of(order.TargetStation).Icon, 96))
                .Sized(width - 40, 96).At(Corner.Top, 0, -212),
            pay);
        if (isSpecial)
            card.With(kit.Tag((order.Type == MiniOrderType.Vip ? "mini_orders_vip" : "mini_orders_special").Localized(), TagLook.Purple, 44, 76).At(Corner.TopRight, Corner.Center, -56, 34));
        if (open is not null)
            card.With(isSpecial ? open.Sized(width - 44, 236).At(Corner.Bottom, 0, 22) : open.Sized(width - 44, 124).At(Corner.Bottom, 0, 122));
        if (ad is not null)
            card.With(ad.Button.Sized(width - 44, isSpecial ? 236 : 92).At(Corner.Bottom, 0, 20));
        if (isOffered)
            pay.With(Warning(reward, 84));
        if (ad is not null && !isSpecial)
            ad.Button.With(Warning(order.GetReward(numbers.AdRewardMultiplier), 72));
        card.Warn(shelf);
        return card;

        Image Warning(Reward pay, float size)
        {
            var sign = kit.Icon(Icon.Caution, size).At(Corner.TopRight, Corner.Center, -20, -14).Explaining(() => "orders_shelf_full".Localized(shelf.GetSurplus(pay)));
            card._warnings.Add((pay, sign));
            return sign;
        }
    }
}
