
namespace Features;

/// <summary>The driver license in the upper half of a wallet: face, name, and what there is to say about a driver.</summary>
sealed class License : Component
{
    /// <summary>The levels from which on one belongs to the next class.</summary>
    static readonly int[] Classes = [1, 3, 6, 9, 12, 18];

    static readonly TextStyle
        Caption = Letters.Caption(36, 0x5A6CA0) with { Align = TextAlign.Left },
        Fact = Letters.Value(46, 0x1B2F78) with { Align = TextAlign.Left };

    readonly Kit _kit = new();
    AvatarView _face;
    Label _state, _name, _route;
    Image _signature, _flag, _seal;
    Node _facts;
    Pill _gift;

    /// <summary>What the player can change has a pencil.</summary>
    public KitButton FaceButton { get; private set; }
    public KitButton NameButton { get; private set; }

    /// <summary>Says what choosing a name is worth, until the player has one.</summary>
    public bool OffersGift
    {
        set
        {
            _gift.Node.ActiveSelf = value;
            _name.Rect.Width = value ? 310 : 510;
        }
    }

    public static License Create(Kit kit)
    {
        var license = new License();
        var card = kit.Surface(LicenseArt.Card).Sized(1180, 780);
        card.Node.Add(license);
        license.Build(kit, card);
        return license;
    }

    public void Show(string name, PublicProfile player, IEnumerable<(string Caption, string Value)> more)
    {
        _state.Text = $"state_{Campaign.State(player._lvl)}".Localized().InCapitals();
        _route.Text = $"{player._lvl + 1}";
        _name.Text = name.Length > 0 ? name : "license_unsigned".Localized();
        _face.Show(player);
        (_signature.Sprite, _signature.Node.ActiveSelf) = (LicenseArt.Signature(name), name.Length > 0);
        (_flag.Sprite, _flag.Node.ActiveSelf) = (Flags.Of(player._ctr), player._ctr.Length > 0);
        _facts.DestroyChildren();
        IEnumerable<(string, string)> facts =
        [
            ("license_class", $"license_class_{Classes.Count(level => level <= player._lvl)}".Localized()),
            ("license_home", Campaign.Level(player._lvl).Id.Localized().FromCapitals()),
            .. more,
        ];
        foreach (var (i, (caption, value)) in facts.Index())
            _facts.Add(
                _kit.Text(caption, Caption).Sized(310, 44).At(Corner.TopLeft, i % 2 * 316, -i / 2 * 116),
                _kit.Value(value, Fact).Sized(304, 60).At(Corner.TopLeft, i % 2 * 316, -i / 2 * 116 - 40));
    }

    void Build(Kit kit, Image card)
    {
        _seal = kit.Surface(LicenseArt.Hologram).Sized(150, 150).At(Corner.BottomRight, Corner.Center, -325, 141);
        card.With(
            _face = kit.Avatar(420, isAlive: true).At(Corner.BottomLeft, 52, 76),
            _state = kit.Value("", Letters.Title(82, 0x1B2F78) with { Align = TextAlign.Left }).Sized(500, 110).At(Corner.TopLeft, 52, -14),
            kit.Text("license_title", Letters.Outlined(42, 0x1B2F78) with { Align = TextAlign.Right }).Sized(420, 60).At(Corner.TopRight, -150, -44),
            Shield(kit).At(Corner.TopRight, -34, -14),
            _name = kit.Value("", Letters.Value(74, 0x1B2F78) with { Align = TextAlign.Left }).Sized(510, 90).At(Corner.TopLeft, 520, -180),
            NameButton = kit.IconButton(Look.Blue, Icon.Pencil, 92).At(Corner.TopRight, -36, -182),
            _gift = kit.Chip(Icon.Gem, $"+{NameGift.Gems}", 44).Sized(170, 72).At(Corner.TopRight, -150, -192),
            _facts = Node.Ui("facts").Sized(640, 240).At(Corner.TopLeft, 520, -296),
            _signature = kit.Surface().Sized(360, 130).At(Corner.TopLeft, 512, -560),
            _flag = kit.Surface().Sized(148, 104).At(Corner.BottomRight, -52, 92),
            _seal, kit.Icon(LicenseArt.SealStar, 100).At(Corner.BottomRight, Corner.Center, -325, 141),
            FaceButton = kit.IconButton(Look.Blue, Icon.Pencil, 104).At(Corner.BottomLeft, Corner.Center, 466, 92));
    }

    /// <summary>A light runs over the seal, as when one tilts the card.</summary>
    protected override void OnEnable() =>
        Tween.Between(0, 360, 24, turn => _seal.Transform.LocalRotation = Rotations.Euler(0, 0, turn), this).Ease(Ease.Linear).Forever().Unscaled();

    protected override void OnDisable() => Runtime.Current.Tweens.Kill(this);

    Image Shield(Kit kit)
    {
        var shield = kit.RouteShield("1", 112);
        _route = shield.Node.All<Label>().Single();
        return shield;
    }
}
