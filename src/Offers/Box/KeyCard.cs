namespace Offers;

static class KeyCard
{
    /// <summary>One of the keys, with what comes with it.</summary>
    /// <param name="rows">For how many goods there is room, so that all cards are alike.</param>
    /// <param name="price">Makes the button, given the places from which the goods fly.</param>
    /// <param name="isLocked">It can't be had yet.</param>
    public static Node Key(this Kit kit, SkeletonKey key, IReadOnlyList<Reward> goods, int rows, Func<Node[], Node> price, float width, bool isLocked)
    {
        const float height = 726, foot = 176, row = 82;
        var look = KeyLook.All[key];
        var list = rows * row + 24;
        var (window, from) = (height - foot - list - 28, new Node[goods.Count]);
        var card = Node.Ui($"{look.Name} key").Sized(width, height);
        if (key == SkeletonKey.Free)
            card.Add(kit.Surface(Surfaces.Aura(0xC8FF8A, 46)).Fill());
        card.With(
            kit.Surface(Surfaces.Block(look.Tones, 46)).Fill(),
            kit.Surface(Surfaces.Window(new(look.Tones, look.Letters, 0xFFFFFF), new(width - 28, window), 34)).Sized(width - 28, window).At(Corner.Top, 0, -14),
            kit.Photo(look.Key, Math.Min(window + 10, width)).At(Corner.Top, Corner.Center, 0, -14 - window / 2));
        var plate = kit.Surface(Surfaces.Plate(new(look.Letters, look.Letters), 28)).Sized(width - 36, list).At(Corner.Bottom, 0, foot - 8);
        plate.Alpha = .55f;
        card.Add(plate);
        for (var i = 0; i < goods.Count; i++)
        {
            var (shown, y) = (RewardLooks.Of(goods[i]), foot - 8 + list / 2 - (i - (goods.Count - 1) / 2f) * row);
            from[i] = kit.Icon(shown.Icon, 78).At(Corner.Bottom, Corner.Center, -84, y).Telling(goods[i]);
            card.Add(from[i], kit.AmountOf(goods[i], Letters.Outlined(52, look.Letters) with { Align = TextAlign.Left }).Sized(200, 70).At(Corner.Bottom, new(0, .5f), -26, y));
        }
        card.Add(price(from).Sized(width - 40, 130).At(Corner.Bottom, 0, 18));
        if (isLocked)
            card.Add(kit.Icon(Icon.Lock, 104).At(Corner.TopRight, Corner.Center, -34, -30));
        return card;
    }
}
