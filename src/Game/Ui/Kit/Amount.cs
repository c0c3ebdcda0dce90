using System.Globalization;

namespace Game;

/// <summary>An icon and a number beside it.</summary>
public sealed class Amount : Component
{
    int _number;

    public Sprite Icon { get => Picture.Sprite!; set => Picture.Sprite = value; }
    public string Text { get => Label.Text; set => Label.Text = value; }

    /// <summary>The size of the letters. The icon adapts to it.</summary>
    public float Size
    {
        get => Label.Style.Size;
        set
        {
            Label.Style = Label.Style with { Size = value, SmallestSize = value * Letters.SmallestShare };
            Picture.Rect.Size = new(value * 1.3f);
            Node.Require<RowLayout>().Gap = value * .26f;
        }
    }

    /// <summary>The unscaled time since which the amount is seen. A growing number counts as a new amount, a shrinking one, such as a price that falls with time, doesn't.</summary>
    public double ShownAt { get; private set; }

    /// <summary>Shows a price. Null means that something is free, which needs no currency.</summary>
    public void ShowPrice(string? price)
    {
        Picture.Node.ActiveSelf = price is not null;
        Text = price ?? "free".Localized();
    }

    public Image Picture => Node.Children[0].Require<Image>();
    public Label Label => Node.Children[1].Require<Label>();

    protected override void OnCreate()
    {
        Label.TextChanged += _ => Read();
        Read();
    }

    protected override void OnEnable() => ShownAt = Clock.UnscaledTime;

    void Read()
    {
        var before = _number;
        if (!int.TryParse(Text, NumberStyles.AllowThousands, CultureInfo.CurrentCulture, out _number) || _number > before)
            ShownAt = Clock.UnscaledTime;
    }
}
