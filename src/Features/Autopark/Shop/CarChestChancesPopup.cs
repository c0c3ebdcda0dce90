namespace Features;

/// <summary>What may be in a car chest, and how likely it is.</summary>
class CarChestChancesPopup : Window
{
    AutoparkChests _chests;
    readonly Dictionary<AutoparkCarRarity, Node> _locks = [];
    Label _sure;

    public override string WindowType => "AutoparkChestPreviewScreen";

    void Construct(AutoparkChests chests) => _chests = chests;

    protected override Node Build(Kit kit) => Frame(kit);

    protected Popup Frame(Kit kit, params ReadOnlySpan<Node> prices) => kit.Popup("autopark_chances", HeaderLook.Gold,
        [
            kit.Paragraph("autopark_chest_one_car", 900), kit.Row(24, [.. AutoparkCarRarities.All.Reverse().Select(rarity => Chance(kit, rarity))]),
            _sure = kit.Paragraph("", 900), .. prices,
        ]).ClosedByBackdrop();

    protected override void OnOpened()
    {
        base.OnOpened();
        foreach (var (rarity, padlock) in _locks)
            padlock.ActiveSelf = !_chests.IsAvailable(rarity);
        if (!_chests.IsAvailable(AutoparkCarRarity.Legendary))
            _sure.SetText("autopark_chest_later", _chests.GetFirstStop(AutoparkCarRarity.Legendary));
        else if (_chests.UntilLegendary is > 1 and var chests)
            _sure.SetText("autopark_chest_sure", chests);
        else
            _sure.SetText("autopark_chest_sure_now");
    }

    Node Chance(Kit kit, AutoparkCarRarity rarity) => kit.Surface(Surfaces.Tile(rarity.Look.Tones, rarity.Look.Dark, 36)).Sized(310, 380).With(
        kit.Text($"autopark_{rarity}".ToLowerInvariant(), Letters.Outlined(44, rarity.Look.Dark)).Sized(300, 56).At(Corner.Top, 0, -18),
        kit.Photo(CarWares.Mystery[rarity], 230).At(Corner.Center, 0, 8), _locks[rarity] = kit.Icon(Icon.Lock, 120).At(Corner.Center, 0, 8).Node,
        kit.Value(FormattableString.Invariant($"{_chests.GetBaseChance(rarity) * 100:0.#}%"), Letters.Outlined(62, rarity.Look.Dark)).Sized(300, 76).At(Corner.Bottom, 0, 16));
}
