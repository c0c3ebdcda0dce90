namespace Game;

/// <summary>Shows for a moment what a change of managers has done to the income of a service.</summary>
public sealed class ManagerAssignFeedbackTooltip(Label before, Label after) : Component
{
    const float ShowDuration = .2f, DisplayDuration = 3, HideDuration = .3f;

    public void Show(SafeDouble was, SafeDouble now)
    {
        (before.Text, after.Text) = (was.InDollars(), now.InDollars());
        after.Color = Color.Hex(now > was ? 0x9CF05Cu : now < was ? 0xFF7A6Au : 0xC3CAD8);
        Node.ActiveSelf = true;
        this.KillTweens();
        new Sequence(this).Unscaled().Link(Node)
            .Append(this.ScaleTo(1, ShowDuration).From(default).Ease(Ease.OutBack))
            .Interval(DisplayDuration)
            .Append(this.ScaleTo(0, HideDuration))
            .OnComplete(() => Node.ActiveSelf = false);
    }
}

partial class Kit
{
    /// <summary>Leans on the upper edge of what it is added to.</summary>
    public ManagerAssignFeedbackTooltip ManagerAssignFeedbackTooltip()
    {
        var (before, after) = (Value("", Letters.Outlined(51)), Value("", Letters.Outlined(59)));
        var tip = Make("income", new ManagerAssignFeedbackTooltip(before, after), 400, 101).At(Corner.Top, Corner.Bottom, 0, -24).Free();
        tip.Node.Add(new Image(Surfaces.Panel(Tones.Navy, 50)) { TakesTaps = false });
        tip.Node.Add(new RowLayout { Gap = 14, Padding = new(30, 0) });
        tip.Node.Add(new SizeFitter { Height = false });
        tip.Node.ActiveSelf = false;
        return tip.With(Icon(Art.Icon.Money, 76), before, Icon(Art.Icon.Better, 51), after);
    }
}
