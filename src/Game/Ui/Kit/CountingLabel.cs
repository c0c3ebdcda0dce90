namespace Game;

/// <summary>A number that runs to its new value. A new count takes the place of a running one.</summary>
/// <param name="format">The text, with the number as {0}.</param>
public sealed class CountingLabel(Label label, string format) : Component
{
    double _shown;

    public Label Label => label;

    /// <summary>Shows the number at once.</summary>
    public void SetText(double amount)
    {
        this.KillTweens();
        Show(amount);
    }

    public Tween SetAmount(double amount, float duration = .7f)
    {
        this.KillTweens();
        return Tween.To(this, () => _shown, Show, amount, duration).Ease(Ease.Linear).Unscaled();
    }

    void Show(double amount)
    {
        _shown = amount;
        label.Text = string.Format(format, amount);
    }
}

partial class Kit
{
    /// <param name="format">"x{0:0.0}" shows 2 as x2.0.</param>
    public CountingLabel Counting(string format, TextStyle? style = null)
    {
        var label = Value("", style);
        var counting = new CountingLabel(label, format);
        label.Node.Add(counting);
        return counting;
    }
}
