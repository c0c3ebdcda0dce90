namespace Game;

partial class Kit
{
    /// <summary>The text of a key, in the player's language.</summary>
    /// <param name="values">What takes the places {0}, {1}... in the text.</param>
    public Label Text(string key, TextStyle style, params object[] values)
    {
        var label = Make(key, new Label("", style), 100, style.Size * 1.3f);
        label.SetText(key, values);
        return label;
    }

    /// <summary>A number or a name, which no language changes.</summary>
    public Label Value(string text, TextStyle? style = null)
    {
        style ??= Letters.Value(51);
        return Make("value", new Label(text, style), 100, style.Size * 1.3f);
    }

    /// <summary>A line that explains what is above it.</summary>
    public Label Hint(string key) => Text(key, Letters.Caption());

    public Label Paragraph(string key, float width = 980)
    {
        var label = Text(key, Letters.Paragraph());
        label.Rect.Width = width;
        label.Node.Add(new LayoutItem { Width = width });
        return label;
    }
}
