namespace Game;

/// <summary>Something the player gets.</summary>
public sealed class RewardCard : Component
{
    internal Label Label { get; init; }

    public string Text { get => Label.Text; set => Label.Text = value; }
}

partial class Kit
{
    /// <summary>A reward before its rays, in the colours of its rarity.</summary>
    public RewardCard RewardCard(Sprite icon, string text, RarityLook? rarity = null, float size = 235)
    {
        rarity ??= RarityLook.Rare;
        var (inset, foot) = (size * .06f, size * .27f);
        var window = Make("window", new Image(Surfaces.Window(rarity, new(size - 2 * inset, size - inset - foot), size * .1f)) { TakesTaps = false })
            .Fill(new(inset, inset, inset, foot));
        var picture = Icon(icon, size * .62f);
        var label = Value(text, Letters.Outlined(size * .21f, rarity.Dark)).Sized(size - 2 * inset, foot).At(Corner.Bottom, 0, size * .02f);
        var card = Make("reward", new RewardCard { Label = label }, size, size);
        card.Node.Add(new Image(Surfaces.Block(rarity.Tones, size * .15f)) { TakesTaps = false });
        return card.With(window.With(picture), label);
    }

    /// <summary>Something for sale on a coloured tile, with the button that buys it.</summary>
    public Image Tile(Tones tones, uint line, KitButton button, params ReadOnlySpan<Node> parts)
    {
        var tile = Make("tile", new Image(Surfaces.Tile(tones, line, 40)), 396, 257);
        tile.Node.Add(new LayoutItem { Height = 257, Grow = 1 });
        var content = Row(9, parts).Fill(new(18, 18, 18, 120));
        return tile.With(content, button.Sized(359, 97).At(Corner.Bottom, 0, 18));
    }
}
