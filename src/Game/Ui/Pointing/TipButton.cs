namespace Game;

/// <summary>Shows a tip when it is tapped, for example what a currency is good for.</summary>
public sealed class TipButton(Func<string> text, TipDirection direction = TipDirection.Up) : Button
{
    void Construct(TipController tips) => Clicked += () => tips.ShowTip(text(), Rect, direction);
}

public static class Explained
{
    /// <param name="text">A key, or the text itself.</param>
    public static T Explaining<T>(this T picture, string text, TipDirection direction = TipDirection.Up) where T : Graphic =>
        picture.Explaining(() => text, direction);

    /// <param name="text">Asked at each tap.</param>
    public static T Explaining<T>(this T picture, Func<string> text, TipDirection direction = TipDirection.Up) where T : Graphic
    {
        picture.TakesTaps = true;
        picture.Node.Add(new TipButton(text, direction));
        return picture;
    }
}
