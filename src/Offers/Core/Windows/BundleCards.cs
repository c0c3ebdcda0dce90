using LiveOps;

namespace Offers;

/// <summary>The bundles of an offer, each with what is in it and its price.</summary>
static class BundleCards
{
    static readonly RarityLook Plain = new(new(0x7F8CF0, 0x4A4AC0), 0x2A2478, 0xC8CCFF);

    /// <summary>A strip across the screen, for an offer that sells one thing.</summary>
    public static Node Counter(this Kit kit, BundleState bundle, Tones tones)
    {
        const float width = 1244, height = 640, card = 268, gap = 34;
        Node[] rewards = [.. kit.RewardPreviews(OffersService.GetRewards(bundle), card, width - 40, gap).Select(reward => reward.Node)];
        return kit.Surface(Surfaces.Block(tones, 56)).Sized(width, height).With(
            kit.Row(gap, rewards).Sized(width - 40, card).At(Corner.Top, 0, -56),
            kit.Price(bundle, rewards).Sized(width - 80, 214).At(Corner.Bottom, 0, 44),
            kit.Seal(bundle, 236).At(Corner.BottomRight, Corner.Center, -96, 250)).Node;
    }

    /// <summary>One of the smaller bundles: a list.</summary>
    public static Node Small(this Kit kit, BundleState bundle, float width, float height) =>
        kit.Small(OffersService.GetRewards(bundle), from => kit.Price(bundle, from).Node, width, height);

    /// <param name="price">Makes the button, given the places from which the goods fly.</param>
    /// <param name="title">What it is called, where it has a name.</param>
    public static Node Small(this Kit kit, IReadOnlyList<Reward> rewards, Func<Node[], Node> price, float width, float height, string title = "")
    {
        const float foot = 122;
        var head = title.Length > 0 ? 84 : 18;
        var list = kit.Surface(Surfaces.Plate(new(0x35319A, 0x2C2884), 30)).Fill(new(18, head, 18, foot + 36));
        var step = (height - head - foot - 36) / rewards.Count;
        var size = Math.Min(Math.Min(step, width * .3f), 150);
        var rows = new Node[rewards.Count];
        for (var i = 0; i < rewards.Count; i++)
        {
            var (reward, look, y) = (rewards[i], RewardLooks.Of(rewards[i]), -(i + .5f) * step);
            rows[i] = kit.Icon(look.Icon, size).At(Corner.TopLeft, new(0, .5f), 14, y).Telling(reward);
            var style = Letters.Outlined(size * .52f, Plain.Dark) with { Align = TextAlign.Left };
            // A currency that stands alone is written out in full, so that it compares with the other bundles.
            var amount = rewards is [{ Type: RewardType.Currency }]
                ? kit.Value("", style).Counting(label => label.Text = $"{reward.GetIntAmount() * look.Worth:N0}") : kit.AmountOf(reward, style);
            list.With(rows[i], amount.Sized(width - size - 70, size * .7f).At(Corner.TopLeft, new(0, .5f), size + 24, y));
        }
        var card = kit.Surface(Surfaces.Block(Plain.Tones, 44)).Sized(width, height).With(list, price(rows).Sized(width - 36, foot).At(Corner.Bottom, 0, 18));
        if (title.Length > 0)
            card.With(kit.Text(title, Letters.Outlined(50, Plain.Dark)).Sized(width - 60, 64).At(Corner.Top, 0, -12));
        return card.Node;
    }

    /// <summary>The bundle that everybody looks at: the only gold, and larger in everything.</summary>
    public static Node Best(this Kit kit, BundleState bundle, float width, float height) =>
        kit.Best(OffersService.GetRewards(bundle), from => kit.Price(bundle, from).Node, width, height, kit.Seal(bundle, 180));

    /// <inheritdoc cref="Small(Kit, IReadOnlyList{Reward}, Func{Node[], Node}, float, float, string)"/>
    /// <param name="seal">Lies on the upper corner, which sticks out above the smaller bundles.</param>
    public static Node Best(this Kit kit, IReadOnlyList<Reward> contents, Func<Node[], Node> price, float width, float height, Node? seal = null)
    {
        const float gap = 14;
        var (look, rows) = (RarityLook.Legendary, (contents.Count + 1) / 2);
        var card = Math.Min(226, (height - 284) / rows - gap);
        Node[] rewards = [.. contents.Select(reward => kit.RewardPreview(reward, card).Node)];
        var goods = Node.Ui("goods").Sized(width, rows * (card + gap));
        for (var i = 0; i < rewards.Length; i++)
        {
            // An odd one stands alone in the middle of its row.
            var aside = i == rewards.Length - 1 && i % 2 == 0 ? 0 : i % 2 - .5f;
            goods.Add(rewards[i].At(Corner.Top, aside * (card + gap), -(i / 2) * (card + gap)));
        }
        var best = kit.Surface(Surfaces.Aura(0xFFC93A, 52)).Sized(width, height).With(
            kit.Surface(Surfaces.Block(look.Tones, 52)).Fill(), kit.Surface(Surfaces.Glow(look, new(width - 32, height - 260), 40)).Fill(new(16, 16, 16, 244)),
            goods.At(Corner.Top, 0, -(height - 244 - rows * (card + gap)) / 2 - 10),
            price(rewards).Sized(width - 40, 196).At(Corner.Bottom, 0, 24));
        return (seal is null ? best : best.With(seal.At(Corner.TopRight, Corner.Center, -46, -12))).Node;
    }

    /// <summary>Says how much more there is in a bundle than in the shop for the same money, as the backend has worked it out.</summary>
    public static Node Seal(this Kit kit, BundleState bundle, float size)
    {
        var seal = kit.Worth($"+{bundle.Bundle.SaleBadge?.Percent}%", "bundle_more", size);
        seal.Node.ActiveSelf = bundle.Bundle.SaleBadge is { Percent: > 0 };
        return seal.Node;
    }

    public static LiveOpsBundleButton Price(this Kit kit, BundleState bundle, params IReadOnlyList<Node> rewards)
    {
        var price = kit.BundleButton(Look.Green);
        price.Bind(bundle, rewards);
        return price;
    }
}
