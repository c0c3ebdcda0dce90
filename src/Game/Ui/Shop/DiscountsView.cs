namespace Game;

/// <summary>The full price, crossed out. It is hidden while there is no discount.</summary>
public sealed class DiscountsView : Component
{
    internal Label Label { get; init; }

    public void Show(int price, int discounted)
    {
        Label.Text = $"{price:N0}";
        Node.ActiveSelf = price != discounted;
    }
}

partial class Kit
{
    /// <summary>Belongs on the upper edge of the button that names the lower price.</summary>
    public DiscountsView OldPrice(float size = 44)
    {
        var label = Value("", Letters.Outlined(size, 0x8A1018));
        var tag = Make("old price", new DiscountsView { Label = label }, size * 2.4f, size * 1.5f);
        tag.Node.Add(new Image(Surfaces.Panel(Tones.Red, size * .75f, shadow: false)) { TakesTaps = false });
        var stroke = Picture(Surfaces.Panel(Tones.Gold, size * .07f, width: 0, shadow: false), size * 1.9f, size * .14f).At(Corner.Center);
        stroke.Transform.LocalRotation = Rotations.Euler(0, 0, 9);
        return tag.With(label.Fill(new(size * .3f, 0)), stroke);
    }
}
