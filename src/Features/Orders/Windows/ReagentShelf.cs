namespace Features;

/// <summary>What there is of each reagent, with what an order takes of it.</summary>
sealed class ReagentShelf(Kit kit, OrdersStorage storage, Portraits portraits, TipController tips, MUI ui)
{
    const float Width = 1276, Jar = 194, Step = 235;

    readonly List<(OrderItemType Item, Image Picture, Image Plate, Label Amount, Pill Need, Image Glow, BalanceTarget Landing)> _jars = [];
    KitButton _upgrade;

    public KitButton UpgradeButton => _upgrade;

    public Node Build()
    {
        var shelf = Node.Ui("shelf").Sized(Width, 290).With(kit.Surface(Surfaces.Block(new(0xC98A52, 0x8E5830), 11)).Sized(Width, 44).At(Corner.Bottom, 0, 40));
        foreach (var (place, item) in Reagents.All.Index())
        {
            var picture = kit.Icon(portraits.Of(item.GetModel()), Jar).At(Corner.Top);
            var tap = kit.TapArea().Sized(Jar, Jar).At(Corner.Top);
            tap.Clicked += () => Tell(item, picture);
            var amount = kit.Value("", Letters.Outlined(40)).Fill(new(8, 0));
            var need = kit.Tag("", TagLook.Green, 42, 62).At(Corner.TopRight, Corner.Center, -38, -22);
            var glow = kit.Surface(Surfaces.Halo(0xFFE0A0)).Sized(270, 250).At(Corner.Top, 0, 20);
            var plate = kit.Surface().Sized(198, 56).At(Corner.Bottom, 0, 4).With(amount);
            var jar = Node.Ui($"{item}").Sized(230, 290).With(glow, picture, plate, need, tap);
            var landing = new BalanceTarget(Reagents.Rewards[item], picture.Rect);
            jar.Add(landing);
            shelf.With(jar.At(Corner.Left, place * Step - 14));
            _jars.Add((item, picture, plate, amount, need, glow, landing));
        }
        _upgrade = kit.IconButton(Look.Green, Icon.Up, 94).At(Corner.BottomRight, 4, 76);
        _upgrade.Clicked += () => ui.ShowWindowByFade<ShelfUpgradePopup>();
        return shelf.With(_upgrade);
    }

    /// <summary>Describes the reagent. If it has no more room, leads to the larger shelf.</summary>
    void Tell(OrderItemType item, Image picture)
    {
        if (storage.IsFullOf(item) && storage.UpgradePrice is not null)
            _upgrade.Click();
        else
            tips.ShowTip($"{item}_line", picture.Rect);
    }

    /// <summary>How much fits.</summary>
    public static string Describe(int capacity) => capacity < int.MaxValue ? $"{capacity:N0}" : "∞";

    /// <param name="other">Where reagents land while there is no room for the shelf.</param>
    public void LandOn(Rect? other)
    {
        foreach (var jar in _jars)
            jar.Landing.Target = other ?? jar.Picture.Rect;
    }

    /// <param name="recipe">What is about to be brewed.</param>
    public void Show(OrderRecipe? recipe)
    {
        foreach (var (item, picture, plate, amount, need, glow, _) in _jars)
        {
            var (stock, needed) = (storage.GetAmount(item), recipe?.AllReagents.FirstOrDefault(need => need.Item == item)?.Amount ?? 0);
            var isKnown = storage.IsRevealed(item);
            // Any more of this reagent would be lost.
            var isFull = storage.IsFullOf(item);
            plate.Sprite = Surfaces.Panel(isFull ? Tones.Red : Tones.Navy, 28, shadow: false);
            amount.Text = isKnown ? $"{stock:N0}<color=#{(isFull ? "FFD8C8" : "A8B4DC")}>/{Describe(storage.GetCapacity(item))}</color>" : "?";
            picture.Color = !isKnown ? Color.Hex(0x1B2040, .8f) : needed > 0 || recipe is null ? Color.White : Color.Hex(0xFFFFFF, .6f);
            need.Text = $"-{needed}";
            need.Node.ActiveSelf = glow.Node.ActiveSelf = needed > 0;
            need.Node.Require<Image>().Sprite = Surfaces.Panel(stock < needed ? Tones.Red : TagLook.Green.Tones, 31, stock < needed ? 0x7A1218 : TagLook.Green.Line, 5.5f, shadow: false);
            glow.Alpha = .45f;
        }
        _upgrade.Node.ActiveSelf = storage.UpgradePrice is not null;
    }
}
