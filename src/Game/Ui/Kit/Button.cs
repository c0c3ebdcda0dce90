namespace Game;

partial class Kit
{
    /// <summary>The button of all windows. Its letters, corners and lip follow its height.</summary>
    /// <param name="below">More lines on the button, such as a price.</param>
    public KitButton Button(Look look, string text, params ReadOnlySpan<Node> below) =>
        Push(look, text, [Text(text, Letters.Outlined(77)), .. below]);

    /// <summary>A button that shows only a price.</summary>
    public KitButton PriceButton(Look look, Sprite icon, string price) =>
        Push(look, "price", Amount(icon, price, style: Letters.Outlined(51))).Sized(359, 97);

    /// <summary>The one large button of a screen, below an icon.</summary>
    public KitButton MainButton(Sprite icon, string text) =>
        Push(Look.Orange, text, Icon(icon, 110), Text(text, Letters.Outlined(59))).Sized(359, 231);

    /// <summary>A square button with an icon alone.</summary>
    public KitButton IconButton(Look look, Sprite icon, float size = 117) =>
        Push(look, icon.Name, Icon(icon, size * .5f)).Sized(size, size);

    public KitButton CloseButton() => IconButton(Look.Red, Art.Icon.Close);

    /// <summary>An invisible button, which takes the taps on what lies below it.</summary>
    /// <param name="isBackdrop">It lies behind everything, and nobody is called to tap there.</param>
    public Button TapArea(bool isBackdrop = false)
    {
        var tap = Make("tap", new Button { IsBackdrop = isBackdrop });
        tap.Node.Add(new Image { Color = Color.Clear });
        return tap;
    }

    static KitButton Push(Look look, string name, params ReadOnlySpan<Node> lines)
    {
        var button = Make(name, new KitButton { Look = look }, 440, 165);
        button.Node.Add(new Image());
        var face = Make("face", new Image { TakesTaps = false });
        face.Node.Add(new ColumnLayout());
        face.Node.Add(lines);
        button.Node.Add(face);
        return button;
    }
}

public static class ButtonSizes
{
    /// <summary>The size for the one main button of a popup.</summary>
    public static T Large<T>(this T button) where T : IPlaced => button.Sized(700, 190);
}
