namespace Features;

/// <summary>What may be in a car chest, and how likely it is. What can't be in one yet says from which stop on.</summary>
sealed class CarChestChancesPopup : Window
{
    readonly Dictionary<AutoparkCarRarity, Node> _locks = [];
    AutoparkChests _chests;
    AutoparkBalance _balance;
    Label _sure;

    void Construct(AutoparkChests chests, AutoparkBalance balance) => (_chests, _balance) = (chests, balance);

    protected override Node Build(Kit kit) => kit.Popup("autopark_chances", HeaderLook.Gold,
        kit.Row(24, [.. AutoparkCarRarities.All.Reverse().Select(rarity => Chance(kit, rarity))]),
        _sure = kit.Paragraph("", 900)).ClosedByBackdrop();

    protected override void OnOpened()
    {
        base.OnOpened();
        foreach (var (rarity, padlock) in _locks)
            padlock.ActiveSelf = !_chests.IsAvailable(rarity);
        // Until then, nothing is promised.
        _sure.Node.ActiveSelf = _chests.IsAvailable(AutoparkCarRarity.Legendary);
        if (_chests.UntilLegendary is > 1 and var chests)
            _sure.SetText("autopark_chest_sure", chests);
        else
            _sure.SetText("autopark_chest_sure_now");
    }

    Node Chance(Kit kit, AutoparkCarRarity rarity)
    {
        var level = _balance[rarity].UnlockLevel;
        var when = kit.Value("", Letters.Outlined(38, rarity.Look.Dark)).Sized(290, 92).At(Corner.Bottom);
        when.SetText("manager_unlock_level", level % Campaign.LevelsInState + 1, $"state_{Campaign.State(level)}".Localized());
        var padlock = _locks[rarity] = Node.Ui("lock").Sized(290, 210).At(Corner.Center, 0, 4).With(kit.Icon(Icon.Lock, 120).At(Corner.Top), when);
        return kit.Surface(Surfaces.Tile(rarity.Look.Tones, rarity.Look.Dark, 36)).Sized(310, 380).With(
            kit.Text($"autopark_{rarity}".ToLowerInvariant(), Letters.Outlined(44, rarity.Look.Dark)).Sized(300, 56).At(Corner.Top, 0, -18),
            kit.Photo(CarWares.Mystery[rarity], 230).At(Corner.Center, 0, 8), padlock,
            kit.Value($"{_chests.GetBaseChance(rarity) * 100:0}%", Letters.Outlined(62, rarity.Look.Dark)).Sized(300, 76).At(Corner.Bottom, 0, 16));
    }
}
