namespace Offers;

partial class ManagerOfferPopup
{
    const uint Navy = 0x0A2460;
    const float BoxTop = 120;

    /// <summary>From the middle of a window that lies to the middle of its right half.</summary>
    const float Page = Poster.Width / 2 + 15;

    Node _beside, _worth;
    Image _box, _foil;
    ModelView _toy;
    Node[] _goods;

    protected override Node Build(Kit kit)
    {
        var pack = Offer.All[0];
        var manager = ManagersConfig.GetCardConfig(pack.Rewards.First(reward => reward.Type == RewardType.Manager))!;
        _toy = ToyBox.Toy(kit, manager, 900, 1200, .9f, 1.6f).At(Corner.TopLeft, -52, -8);
        _toy.TakesTaps = true;
        _toy.Node.Add(new TouchRotator(_toy));
        _box = Picture(ToyBox.Tall.Back, ToyBox.Width, ToyBox.Tall.Height).At(Corner.Top, -16, -BoxTop).With(
            kit.Effect(Ambience.Twinkles(new(700, 800), 0xFFFFFF)).At(Corner.Center, -200, 0).Free(), ToyBox.Tall.Hold(_toy),
            (_foil = Picture(ToyBox.Tall.Front, ToyBox.Width, ToyBox.Tall.Height)).Fill(),
            kit.Value(manager.Name.InCapitals(), Letters.Title(176, Navy)).Sized(1000, 190).At(Corner.Top, 0, -196),
            kit.Text($"{manager.ID}_toy", Letters.Outlined(54, Navy)).Sized(1080, 70).At(Corner.Bottom, 0, 46),
            kit.Worth(_curve.GetManagerProfitMultiplier(0, manager).Times(), manager.UpgradeableAbilityText.InCapitals(), 250).At(Corner.BottomLeft, Corner.Center, 150, 470),
            kit.Ribbon($"{manager.Rarity}".Localized().InCapitals(), new(0xFFD84A, 0xFF9416), 0x8A3E04, 620, 120).At(Corner.Bottom, Corner.Center, 0, 196));
        // In the order of the rewards, for each flies from its own node.
        _goods = [.. pack.Rewards.Select(reward => reward.Type == RewardType.Manager ? _toy.Node : kit.Blister(reward))];
        _beside = Node.Ui("beside").Fill();
        _beside.Add(new LyingScene(() => Node.Ui("shelf").With(ToyStore.Leftovers(kit).At(Corner.Center, Page, 430))));
        var poster = kit.Poster(new("", "", Navy), ToyStore.Wall, _beside, _box,
            (Price = kit.PurchaseButton(Look.Green)).Sized(860, 230).At(Corner.Bottom, 0, 100),
            _worth = kit.Worth(Prices.Times(pack), "offer_value", 240).At(Corner.Bottom, Corner.Center, 470, 250).Node,
            (Timer = kit.Timer(isOffer: true, size: 44)).At(Corner.TopLeft, 36, -44));
        poster.Arrange = Arrange;
        return poster.Node;
    }

    /// <summary>
    /// In a window that lies, the manager has the box to himself, and his accessories hang on the right, below the toys that nobody buys.
    /// </summary>
    void Arrange(PageShape shape)
    {
        var lies = shape.Lies;
        _box.At(Corner.Top, lies ? -Page : -16, lies ? (ToyBox.Tall.Height - shape.Size.Y) / 2 : -BoxTop);
        _box.Sprite = (lies ? ToyBox.Alone : ToyBox.Tall).Back;
        _toy.At(Corner.TopLeft, lies ? 94 : -52, -8);
        foreach (var (place, accessory) in _goods.Where(thing => thing != _toy.Node).Index())
        {
            (lies ? _beside : _box.Node).Add(accessory);
            accessory.Transform.LocalScale = new(lies ? 1.32f : 1);
            if (lies)
                accessory.At(Corner.Center, Page + (place - 1) * 414, -200);
            else
                accessory.At(Corner.TopRight, -72, -450 - 340 * place);
        }
        Price.At(lies ? Corner.Center : Corner.Bottom, lies ? Page : 0, lies ? -590 : 100);
        _worth.At(lies ? Corner.Center : Corner.Bottom, Corner.Center, lies ? Page + 470 : 470, lies ? -555 : 250);
    }

    /// <summary>The box swings on its hook, and after a moment somebody knocks from the inside.</summary>
    void Swing()
    {
        _box.Rect.Pivot = new(.5f, 1);
        var box = _box.Transform;
        new Sequence(box).Unscaled()
            .Append(Tween.Between(0, 1, 1.6f, time => box.LocalRotation = Rotations.Euler(0, 0, MathF.Cos(time * 11) * 4 * (1 - time) * (1 - time))))
            .Interval(.5).Append(_toy.PunchScale(.03f, .5f, 3));
    }

    /// <summary>The foil tears from top to bottom, and he steps out.</summary>
    void Unpack() => new Sequence(_foil).Unscaled().Join(_foil.SlideYTo(-2400, .6f).Ease(Ease.InQuad)).Join(_toy.ScaleTo(1.12f, .5f).Ease(Ease.OutBack));
}
