namespace Game;

/// <summary>How far something has come.</summary>
public sealed class Bar : Component
{
    /// <summary>Between the edge of the groove and what fills it.</summary>
    float Inset => Math.Min(5.5f, Rect.Height * .14f);

    internal Image Fill { get; init; }
    internal Label Label { get; init; }

    public string Text { get => Label.Text; set => Label.Text = value; }

    /// <summary>The progress from 0 to 1.</summary>
    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            if (IsRunning)
                Show();
        }
    }

    public Tones Tones
    {
        get;
        set
        {
            field = value;
            if (IsRunning)
                Show();
        }
    } = Tones.Sky;

    /// <summary>Shows how many of how many.</summary>
    public void Set(double amount, double of, string separator = "/")
    {
        Value = of > 0 ? (float)(amount / of) : 1;
        Text = $"{amount:N0}{separator}{of:N0}";
    }

    public Tween<float> MoveTo(float value, float duration = .4f) =>
        Tween.To(Transform, () => Value, now => Value = now, value, duration);

    protected override void OnEnable() => Show();
    protected override void OnRectSizeChanged() => Show();

    void Show()
    {
        var (room, height) = (Rect.Width - 2 * Inset, Rect.Height - 2 * Inset);
        Node.Require<Image>().Sprite = Surfaces.BarTrack(Rect.Height);
        Fill.Sprite = Surfaces.BarFill(Tones, height);
        Fill.Alpha = Value > 0 ? 1 : 0;
        (Fill.Rect.AnchoredPosition, Fill.Rect.Size) = (new(Inset, 0), new(Math.Max(height, room * Value), height));
    }
}

partial class Kit
{
    public Bar Bar(Tones tones, float value = 0, string text = "", float width = 600, float height = 62)
    {
        var fill = Make("fill", new Image { TakesTaps = false }).At(Corner.Left);
        var label = Make("text", new Label(text, Letters.Outlined(height * .72f))).Fill(new(height / 2, 0));
        var bar = Make("bar", new Bar { Fill = fill, Label = label, Tones = tones, Value = value }, width, height);
        bar.Node.Add(new Image { TakesTaps = false });
        return bar.With(fill, label);
    }
}
