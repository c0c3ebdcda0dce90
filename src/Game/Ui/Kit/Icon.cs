using Engine;

namespace Game;

partial class Kit
{
    public Image Icon(Sprite icon, float size = 88) => Picture(icon, size, size);

    /// <summary>A plate, glow or shade that lets taps through. It can get its look later.</summary>
    public Image Surface(Sprite? sprite = null) => Make("surface", new Image(sprite) { TakesTaps = false });

    /// <summary>Something the player has, gets or pays: its icon and how much of it.</summary>
    public Amount Amount(Sprite icon, string text = "", float size = 51, TextStyle? style = null)
    {
        var amount = Make("amount", new Amount());
        amount.Node.Add(new RowLayout());
        amount.Node.Add(Icon(icon), Value(text, style ?? Letters.Value(size)));
        amount.Size = size;
        return amount;
    }
}

/// <summary>An icon and a number beside it.</summary>
public sealed class Amount : Component
{
    int _number;

    public Sprite Icon { get => Picture.Sprite!; set => Picture.Sprite = value; }
    public string Text { get => Label.Text; set => Label.Text = value; }

    /// <summary>Of the letters; the icon keeps to it.</summary>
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

    /// <summary>Since when it is seen as it is, in unscaled time. One that shrinks, as a price does while the player waits, is still the same.</summary>
    public double ShownAt { get; private set; }

    /// <summary>What it costs. What costs nothing is free in any currency, and shows none.</summary>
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
        if (!int.TryParse(Text, out _number) || _number > before)
            ShownAt = Clock.UnscaledTime;
    }
}
