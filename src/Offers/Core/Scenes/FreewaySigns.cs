namespace Offers;

/// <summary>The signs beside the highway, one for each step of the chain: green is free, violet is toll.</summary>
static class FreewaySigns
{
    /// <summary>The name of an outline around the next step's sign, the plate above it and the button below.</summary>
    public const string Whole = "whole";

    static readonly (Tones Face, uint Line, uint Dark) Free = (new(0x36B66A, 0x15804A), 0xFFFFFF, 0x0C4A2A), Toll = (new(0xA266F0, 0x5E2CB4), 0xFFE9A8, 0x34187A);

    /// <summary>A sign of a later step. It shows what there is to look forward to, and has no button.</summary>
    /// <param name="toll">The price. None: the step is free.</param>
    public static Node Distant(Kit kit, IReadOnlyList<Reward> goods, string? toll, int number, float width)
    {
        var (isToll, height) = (toll is not null, width * .62f);
        var (face, line, dark) = isToll ? Toll : Free;
        var sign = Node.Ui($"exit {number}").Sized(width, height);
        foreach (var side in new[] { -1, 1 })
            sign.Add(kit.Surface(Surfaces.Panel(new(0xC8CEDC, 0x8A93A8), 4, width: 5, shadow: false)).Sized(width * .055f, height * .5f).At(Corner.Bottom, Corner.Top, side * width * .3f, 8));
        sign.Add(
            kit.Surface(Surfaces.Panel(face, width * .045f)).Sized(width * .46f, width * .17f).At(Corner.TopRight, Corner.BottomRight, -width * .07f, -width * .035f)
                .With(kit.Value(NameOf(isToll, number), Letters.Outlined(width * .1f, dark)).Fill(new(8, 0, 8, width * .034f))),
            kit.Surface(Surfaces.Panel(face, width * .075f)).Fill(), kit.Surface(Surfaces.Card(face, line, width * .05f)).Fill(new(width * .03f)));
        var rewards = goods.Take(2).ToArray();
        foreach (var (i, reward) in rewards.Index())
        {
            var (x, look) = ((i - (rewards.Length - 1) / 2f) * width * .42f, RewardLooks.Of(reward));
            sign.Add(kit.Icon(look.Icon, width * .31f).At(Corner.Top, x, -width * .055f).Telling(reward),
                kit.AmountOf(reward, Letters.Outlined(width * .125f, dark)).Sized(width * .42f, width * .15f).At(Corner.Top, x, -width * .355f));
        }
        sign.Add(kit.Surface(Surfaces.Panel(Tones.Navy, width * .075f)).Sized(width * .56f, width * .16f).At(Corner.Bottom, Corner.Center, 0, width * .015f).Explaining("freeway_locked").With(
            kit.Value(toll ?? "free".Localized(), Letters.Outlined(width * .115f) with { Color = Color.Hex(isToll ? 0xFFE9A0u : 0xB8F59Au) }).Fill(new(width * .1f, 0, 12, 0)),
            kit.Icon(Icon.Lock, width * .2f).At(Corner.Left, Corner.Center, width * .02f, 4)));
        return sign;
    }

    /// <summary>The step that can be taken now, right above the road.</summary>
    /// <param name="price">Makes the button, given the places from which the goods fly.</param>
    public static Node Next(Kit kit, IReadOnlyList<Reward> goods, bool isToll, int number, Func<Node[], Node> price)
    {
        const float card = 226, gap = 26, height = 430, most = 4 * (card + gap);
        var (face, line, dark) = isToll ? Toll : Free;
        Node[] rewards = [.. kit.RewardPreviews(goods, card, most, gap).Select(reward => reward.Node)];
        var width = Math.Clamp(rewards.Length * (card + gap), 656, most) + 80;
        var sign = Node.Ui("next").Sized(width, height);
        foreach (var side in new[] { -1, 1 })
            sign.Add(kit.Surface(Surfaces.Panel(new(0xD8DEEA, 0x8A93A8), 6, width: 6, shadow: false)).Sized(38, 360).At(Corner.Bottom, Corner.Top, side * 338, 120));
        sign.Add(
            kit.Surface(Surfaces.Aura(0xFFF3A0, 50)).Fill(),
            kit.Surface(Surfaces.Panel(face, 28)).Sized(310, 104).At(Corner.Top, Corner.Bottom, 0, -26).With(kit.Value(NameOf(isToll, number), Letters.Outlined(60, dark)).Fill(new(10, 4, 10, 14))),
            kit.Surface(Surfaces.Panel(face, 50)).Fill(), kit.Surface(Surfaces.Card(face, line, 36)).Fill(new(20)),
            kit.Row(gap, rewards).Sized(width - 36, card).At(Corner.Top, 0, -48),
            price(rewards).Sized(560, 176).At(Corner.Bottom, Corner.Center, 0, 36),
            Node.Ui(Whole).Fill(new(0, -78, 0, -52)));
        return sign;
    }

    static string NameOf(bool isToll, int number) => isToll ? "freeway_toll".Localized() : "freeway_exit".Localized(number);
}
