namespace Features;

partial class AutoparkInventoryScreen
{
    /// <summary>The page is drawn for this height. On a lower one it is smaller as a whole.</summary>
    const float Width = 1320, Height = 2347;

    CarPark _park;
    Pill _count;
    RoundButton _info;
    NeonSign _sign;
    Node _foot, _head;
    AdPlate[] _offers;
    CarViewport? _turntable;
    KitButton _upgrade;
    Node _place;

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        _offers =
        [
            kit.AdPlate(AutoparkAdOffer.Parts, "autopark_parts", kit.Icon(AutoparkIcons.Parts, 180), new(0xFFE9B8, 0xFFC25A), 0x8A3E04),
            kit.AdPlate(AutoparkAdOffer.RareCar, "autopark_rare_car", kit.MysteryCar(216), new(0xD2EEFF, 0x7CC8FF), 0x124A9E),
        ];
        _head = Node.Ui("head").Sized(Width, Height).At(Corner.Top).Lies(head => head.At(Corner.TopRight)).With(
            _sign = kit.NeonSign(860, 132).At(Corner.Top, 0, -118),
            kit.Balance(RewardId.CurrencyAutoparkParts, width: 330, isSold: () => _onboarding.AreOffersOpened).At(Corner.TopLeft, 50, -29),
            _count = kit.Counter(Icon.Car).At(Corner.Top, 0, -33),
            _info = kit.RoundButton(Icon.Info, 104).At(Corner.TopRight, -172, -25), close);
        _foot = Node.Ui("foot").Sized(6000, 290).At(Corner.Bottom).Lies(foot => foot.At(Corner.BottomRight).Sized(Width, 290)).With(
            kit.Surface(Surfaces.Dock()).Fill(), _offers[0].At(Corner.Bottom, -314, 40), _offers[1].At(Corner.Bottom, 314, 40));
        _park = Make("park", new CarPark()).Fill().Lies(park => park.AtRight());
        _upgrade = kit.Button(Look.Green, "upgrade").Sized(560, 200).At(Corner.Bottom, 0, 70);
        _place = Node.Ui("place").Sized(0, 0).Lies(place => place.Fill(new(0, 0, Width, 0)));
        _place.Add(new Mask());
        _sign.Write("autopark_title".Localized(), 0xFF5AB8, 0x4A1670);
        return kit.Room(close).With(kit.Surface(ParkSurfaces.Dusk).Fill(), _park, _foot, _place, _head);
    }

    /// <summary>In a wide window, the car that was tapped last stands on its turntable beside the others.</summary>
    void ShowTurntable(AutoparkCar car)
    {
        if (_turntable is null)
            _place.With(_turntable = new Kit().CarViewport(200).Fill(), _upgrade);
        _turntable.Show(car.Config.Model, car.Rarity.Look, !car.IsUnlocked);
        (_upgrade.Text, _upgrade.Look) = car.IsUnlocked ? ("upgrade", Look.Green) : ("autopark_where", Look.Blue);
    }

    void PlayOpening()
    {
        _park.RideUp();
        // The neon sign flickers before it stays on.
        var light = _sign.Node.GetOrAdd<Group>();
        new Sequence(light).Unscaled().Link(Node)
            .Append(light.FadeTo(1, .06f).FromAtStart(.25f).Delay(.45)).Append(light.FadeTo(.3f, .05f)).Append(light.FadeTo(1, .05f).Delay(.12))
            .Append(light.FadeTo(.4f, .04f).Delay(.08)).Append(light.FadeTo(1, .12f).Delay(.06));
    }
}

static partial class ParkParts
{
    /// <summary>Some car, under a sheet of blue paint.</summary>
    public static Node MysteryCar(this Kit kit, float size) => Node.Ui("mystery car").Sized(size, size * .87f).With(
        kit.Photo(CarWares.Mystery[AutoparkCarRarity.Rare], size * 1.05f).At(Corner.Center), kit.Value("?", Letters.Outlined(size * .46f, 0x123C8A)).Sized(size, size * .6f).At(Corner.Center, 0, 4));
}
