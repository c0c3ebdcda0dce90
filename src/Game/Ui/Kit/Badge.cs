namespace Game;

/// <summary>A small sign with a number or "!" that calls the player to something new.</summary>
public sealed class Badge : Component
{
    internal Label Label { get; init; }

    /// <summary>An empty text hides the badge.</summary>
    public string Text
    {
        get => Label.Text;
        set
        {
            Label.Text = value;
            // A badge with a single letter is a circle, however narrow the letter is.
            Label.Node.Require<LayoutItem>().Width = value.Length == 1 ? Rect.Height * .4f : null;
            Show();
        }
    }

    /// <summary>Hides the badge without changing its text.</summary>
    public bool IsHushed
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    public int Count { set => Text = value > 0 ? value > 99 ? "99+" : $"{value}" : ""; }

    void Show() => Node.ActiveSelf = Text.Length > 0 && !IsHushed;
}

partial class Kit
{
    /// <summary>Makes a badge for the upper right corner of a button or picture.</summary>
    /// <param name="tones">Red, which is the default, calls the player to a gift. Plain counts have another colour.</param>
    public Badge Badge(string text = "", float size = 51, Tones? tones = null)
    {
        var label = Make("text", new Label("", Letters.Outlined(size * .66f) with { Outline = null }));
        label.Node.Add(new LayoutItem());
        var badge = Make("badge", new Badge { Label = label }, size, size);
        badge.Node.Add(new Image(Surfaces.Badge(tones ?? Tones.Red, size)) { TakesTaps = false });
        badge.Node.Add(new RowLayout { Padding = new(size * .3f, 0) });
        badge.Node.Add(new SizeFitter { Height = false });
        badge.Text = text;
        return badge.With(label).At(Corner.TopRight, Corner.Center, -size * .3f, -size * .3f).Free();
    }

    /// <summary>The green sign of what is done.</summary>
    public Image DoneMark(float size = 75) => Icon(Art.Icon.Done, size).At(Corner.TopRight, Corner.Center, -12, -12).Free();
}
