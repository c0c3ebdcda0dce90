namespace Offers;

partial class BoxOfferWindow
{
    const uint Dark = 0x12303E;

    readonly Kit _kit = new();
    SheriffsCage _cage;
    Node _keys, _open;
    Button _bars;
    Node[] _loot;

    protected override Node Build(Kit kit)
    {
        var (shine, beams) = (Picture(Surfaces.Halo(0xFFD84A), 1300, 900), Picture(Surfaces.Rays(0xFFE9A0, 900, 16), 1700, 1700));
        (shine.Alpha, beams.Alpha) = (.9f, .3f);
        _loot = [.. Offer.InBox.Select(reward => kit.RewardPreview(reward, 192).Node)];
        _cage = new(kit, 1210, 920, [.. Offer.InBox.Where(reward => reward.Type == RewardType.Chest).SelectMany(chest =>
            Enumerable.Repeat(chest.ID == RewardId.ChestLegendary ? ChestModel.Red : ChestModel.Violet, chest.GetIntAmount()))]);
        var inside = kit.Surface(Surfaces.Panel(Tones.Navy, 56)).Sized(1232, 176).At(Corner.Top, 0, -1338).With(
            kit.Text("jailbreak_inside", Letters.Outlined(52) with { Align = TextAlign.Left }).Sized(600, 80).At(Corner.Left, 56, 0),
            kit.Row(18, _loot).Sized(210 * _loot.Length - 18, 192).At(Corner.Right, -22, 0));
        return kit.Poster(new("jailbreak_title", "jailbreak_joke", Dark, Aside: 60) { Style = Letters.Title(130, Dark) }, CellWall.Picture,
            beams.At(Corner.Top, Corner.Center, 0, -860), shine.At(Corner.Top, Corner.Center, 0, -860), kit.Shade(1380, 170).At(Corner.Top, Corner.Center, 0, -1200),
            _cage.View.At(Corner.Top, 0, -352).With(_bars = kit.TapArea().Fill(new(140))),
            kit.Effect(Ambience.Twinkles(new(900, 300))).At(Corner.Top, 0, -860).Free(), inside, _keys = Node.Ui("keys").Fill(),
            _open = Node.Ui("all keys").Fill().With(
                kit.Row(20, [.. KeyLook.All.Values.Select(look => kit.Photo(look.Key, 390).Node)]).Sized(1240, 390).At(Corner.Bottom, 0, 362),
                (OpenCage = kit.Button(Look.Green, "jailbreak_open")).Sized(1160, 270).At(Corner.Bottom, 0, 74)), (Timer = kit.Timer(isOffer: true, size: 44)).At(Corner.TopLeft, 44, -44));
    }

    /// <summary>Whatever cards are left share the room.</summary>
    void Lay(SkeletonKey[] keys)
    {
        const float gap = 22, room = 1232;
        var width = Math.Min((room + gap) / Math.Max(1, keys.Length) - gap, 640);
        var rows = keys.Select(key => Offer.GetGoods(key).Length).DefaultIfEmpty().Max();
        _keys.DestroyChildren();
        for (var i = 0; i < keys.Length; i++)
        {
            var (key, goods) = (keys[i], Offer.GetGoods(keys[i]));
            var isLocked = key != SkeletonKey.Free && !Offer.Has(SkeletonKey.Free);
            _keys.Add(_kit.Key(key, goods, rows, from => Price(key, from), width, isLocked).At(Corner.Bottom, (i - (keys.Length - 1) / 2f) * (width + gap), 50));
        }
        _open.ActiveSelf = keys is [];
    }
}
