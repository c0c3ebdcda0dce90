using R3;

namespace Offers;

/// <summary>Gems: first those that cost nothing, then the packs.</summary>
sealed class GemsSection(FreeGems free, MIAPManager store, MAudio audio, ClocksService clocks) : IShopSection
{
    const float NicheStep = ShopParts.NicheHeight + 34;

    Image _glow, _card;
    KitButton _take;
    Node _machine;

    public ShopPlace Place => ShopPlace.Gems;
    public bool IsAvailable => true;

    /// <summary>For the lesson, which points at this button.</summary>
    public KitButton TakeButton => _take;

    public Node Build(Kit kit)
    {
        var section = Node.Ui("gems").Sized(IShopSection.Width, 312 + 2 * NicheStep - 34).With(
            kit.EnamelSign("shop_gems").At(Corner.Top), Gifts(kit).At(Corner.Top, 0, -92));
        for (var row = 0; row < 2; row++)
            section.Add(kit.ShelfOf(ShopParts.NicheHeight, [.. GemPack.All.Skip(row * 3).Take(3).Select(pack => Niche(kit, pack))]).At(Corner.Top, 0, -312 - row * NicheStep));
        _take.Own(clocks.Seconds.Subscribe(_ =>
        {
            if (section.IsActive)
                Refresh();
        }));
        return section;
    }

    public void Refresh()
    {
        var wait = free.UntilNext;
        var isFree = wait == TimeSpan.Zero;
        _take.Interactable = isFree;
        _take.Text = isFree ? "free" : wait.FormatTimeEV4Max2();
        _take.Node.All<Amount>().Single().Text = $"{free.Reward.GetIntAmount()}";
        _glow.Node.ActiveSelf = isFree;
        _card.Sprite = Surfaces.Card(Tones.Paper, isFree ? Surfaces.LitCardLine : Surfaces.CardLine, 40);
        _machine.Require<UIObjectAnimator>().Enabled = isFree;
    }

    Node Gifts(Kit kit)
    {
        _glow = kit.Surface(Surfaces.Aura(0x7CF05A, 40)).Fill();
        _card = kit.Surface().Fill();
        _machine = kit.Ware(GemWares.Gumball, 290).Stirring(new Wobble(.03f, 4, 1.6f, .5f, 2));
        _take = kit.Button(Look.Green, "free", kit.Amount(Icon.Gem)).Sized(250, 150);
        _take.Clicked += () =>
        {
            audio.PlaySound(AudioEvent.GetGem);
            free.Take(_take);
            Refresh();
        };
        return Node.Ui("gifts").Sized(IShopSection.Width, 192).With(_glow, _card, _machine.At(Corner.BottomLeft, Corner.Bottom, 150, 8),
            kit.Text("shop_free_gems", Letters.Value(62) with { Align = TextAlign.Left }).Sized(400, 80).At(Corner.TopLeft, 284, -34),
            kit.Text("shop_free_gems_when", Letters.Caption(38) with { Align = TextAlign.Left }, Game.Gifts.FreeGemsTime.TotalHours)
                .Sized(400, 50).At(Corner.TopLeft, 284, -116),
            _take.At(Corner.Right, -272), kit.ScaleRewardButton(ScaleRewardsConfig.Gems, 216, 150).Node.At(Corner.Right, -30));
    }

    Node Niche(Kit kit, GemPack pack)
    {
        var button = kit.PurchaseButton(Look.Green);
        button.Offer(new(pack.ProductId, "shop") { Offer = "gem_pack", Reported = $"gem_pack_#{GemPack.All.ToList().IndexOf(pack)}" }, button);
        var isLargest = pack == GemPack.All[^1];
        var (product, seal) = (store.Find(pack.ProductId), "");
        if (product is not null && store.Find(GemPack.All[0].ProductId) is { } smallest && GemPack.GetBonus(product, smallest) is >= 10 and var bonus)
            seal = $"+{bonus}%";
        var niche = kit.Niche(pack.Vessel, pack.Size, isLargest ? RarityLook.Legendary : RarityLook.Epic, "", button.Button, seal);
        niche.All<Label>().First().Counting(label => label.Text = $"{product?.Rewards[0].ToReward().GetIntAmount():N0}");
        return niche;
    }
}
