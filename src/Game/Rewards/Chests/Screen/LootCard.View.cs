using System.Numerics;

namespace Game;

partial class LootCard
{
    internal const float Width = 650, Height = 850;

    const float Rim = 13, Inset = 38, Foot = 235;

    void Build(Kit kit, Portraits portraits)
    {
        var look = RewardLooks.Of(loot.Reward);
        var windowSize = new Vector2(Width - 2 * Inset, Height - Inset - Foot);
        var window = kit.Surface(Surfaces.Window(Rarity, windowSize, 40)).Fill(new(Inset, Inset, Inset, Foot));
        _face = Sheet(kit, Rarity.Tones).With(window);
        if (loot.Manager is { } manager)
            ShowManager(kit, manager, window.With(kit.Icon(portraits.Of(manager), windowSize.X).At(Corner.Bottom)));
        else
        {
            window.With(kit.Icon(look.Icon, 400).At(Corner.Center, 0, 20).Stirring(new Drift()));
            _face.With(
                _amount = kit.Ribbon(look.GetAmountText(loot.Reward), Tones.Gold, Letters.Bronze, 500, 140).At(Corner.Bottom, Corner.Center, 0, Foot),
                Name(kit, loot.Reward.GetLootName(), 100));
        }
        _back = Sheet(kit, new(0x6A54E0, 0x34209A)).With(
            kit.Surface(Surfaces.Window(new(new(0x4A32C0, 0x34209A), 0, 0x8470F4), new(Width - 2 * Inset, Height - 2 * Inset), 40)).Fill(new(Inset)),
            kit.Icon(Icon.Star, 330));
        Node.Add(_back, _face);
    }

    void ShowManager(Kit kit, ManagerCardConfig manager, Image window)
    {
        window.With(kit.Medallion(Tones.White, 120, kit.Icon(ManagersVisualConfig.GetStationTypeSprite(manager.FirstStationType), 84))
            .At(Corner.TopLeft, 8, -8));
        _face.With(
            kit.RarityRibbon(manager.Rarity, 520).At(Corner.Bottom, Corner.Center, 0, Foot),
            Name(kit, manager.ID, 118),
            _amount = kit.Seal($"<size=81%>x</size>{loot.Reward.GetIntAmount()}", 200).At(Corner.BottomRight, Corner.Center, -20, Foot + 150));
        if (IsNew)
            _face.With(_newMark = kit.NewMark());
        if (_has == 0)
            return;
        _duplicates = kit.Bar(Tones.Sky, width: 440, height: 74).At(Corner.Bottom, Corner.Center, 14, 12);
        _face.With(_duplicates.With(kit.Icon(Icon.Cards, 104).At(Corner.Left, Corner.Center)));
        ShowDuplicates(_had);
    }

    Label Name(Kit kit, string key, float height) =>
        kit.Value(key.LocalizedOrTerm().InCapitals(), Letters.Title(88, Rarity.Dark)).Sized(Width - 90, 110).At(Corner.Bottom, Corner.Center, 0, height);

    static Node Sheet(Kit kit, Tones tones) =>
        kit.Surface(Surfaces.Panel(Tones.White, 72)).Fill().With(kit.Surface(Surfaces.Plate(tones, 72 - Rim)).Fill(new(Rim)).Gleaming());
}

partial class Kit
{
    public LootCard LootCard(Loot loot) => Make("loot", new LootCard(loot), Game.LootCard.Width, Game.LootCard.Height);
}
