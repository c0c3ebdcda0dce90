namespace Game;

/// <summary>Hangs on a shut window and says why it is shut. Over a window with a manager it can't be seen, and only takes the taps.</summary>
public sealed class StaffNotice : Button
{
    internal Node Plate { get; init; }
    internal Image Mark { get; init; }
    internal Label Text { get; init; }
    internal Image CanImprove { get; init; }

    public void Clear() => (Plate.ActiveSelf, CanImprove.Node.ActiveSelf) = (false, false);

    /// <summary>Says that a manager is wanted here.</summary>
    /// <param name="canImprove">The player has a manager who is free; an arrow says so.</param>
    public void Invite(bool canImprove)
    {
        Write(Icon.Plus, "manager_wanted".Localized());
        CanImprove.Node.ActiveSelf = canImprove;
    }

    public void Lock(string text) => Write(Icon.Lock, text);

    void Write(Sprite mark, string text) => (Plate.ActiveSelf, CanImprove.Node.ActiveSelf, Mark.Sprite, Text.Text) = (true, false, mark, text);
}

partial class Kit
{
    internal StaffNotice StaffNotice()
    {
        var (mark, text) = (Icon(Art.Icon.Lock, 80).At(Corner.Top, 0, 36), Text("", Letters.Outlined(42) with { Wrap = true }).Fill(new(14, 48, 14, 14)));
        var plate = Surface(Surfaces.Plate(new(0x2E2A4E, 0x2E2A4E), 20)).Sized(330, 200).At(Corner.Center);
        var canImprove = UpgradeBadge(74).At(Corner.Center, 165, 100).Stirring(new Bounce(.1f));
        var notice = Make("window", new StaffNotice { Plate = plate.With(mark, text).Node, Mark = mark, Text = text, CanImprove = canImprove }, 390, 440);
        notice.Node.Add(new Image { Color = Color.Clear });
        return notice.With(plate, canImprove);
    }
}
