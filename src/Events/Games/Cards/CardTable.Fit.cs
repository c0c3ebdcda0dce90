namespace Events;

// In a window of any shape.
partial class CardTable
{
    /// <summary>A window that is at least so much wider than high lies; then it counts as that high.</summary>
    const float Lying = 1.2f, LyingHeight = 1650;

    /// <summary>How large Scarlett is in a window that lies, and how high the table stands there.</summary>
    const float LyingRoom = .82f, LyingTable = 760;

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var lies = Lies;
        var scale = lies ? Rect.Height / LyingHeight : 1;
        var size = Rect.Size / scale;
        _whole.Rect.Size = size;
        _whole.Rect.LocalScale = new(scale, scale, 1);
        _stage.Fit(lies ? scale * LyingRoom : 1, lies ? LyingTable * scale : 1188);
        _felt.At(Corner.Bottom, Corner.Center, 0, lies ? 570 : 937);
        _rule.Node.ActiveSelf = !lies;
        _rail.Sized(Math.Max(1320, size.X), 330).At(Corner.Bottom, 0, lies ? -50 : 0);
        _hint.At(Corner.Bottom, Corner.Center, 0, lies ? 268 : 118);
        Rounds.At(Corner.Top, Corner.Center, size.X < 1500 ? 76 : 0, -84);
        _bubble.At(Corner.Bottom, Corner.Center, lies ? 570 : 434, lies ? 1302 : 2011);
        PlaceButtons();
    }

    bool Lies => Rect.Width >= Lying * Rect.Height;

    /// <summary>Below the bank, or at both sides of it in a window that lies. What stands alone stands in the middle.</summary>
    void PlaceButtons()
    {
        const float leave = 430, gap = 40;
        var (go, height, foot) = Lies ? (560, 176, 22) : (730, 200, 40);
        var share = Lies ? Math.Min(1, (_whole.Rect.Width - leave - go - 2 * gap - 60) / Bank.Width) : 1;
        var (bank, aside) = Lies ? (Bank.Width * share, (leave - go) / 2f) : (0, 0);
        _bank.Transform.LocalScale = new(share);
        _bank.At(Corner.Bottom, aside, Lies ? 26 : 318);
        Start.Sized(go, height).At(Corner.Bottom, 0, foot);
        // Nobody has anything in it between two decks.
        _bank.Node.ActiveSelf = !Start.Node.ActiveSelf;
        Leave.Sized(leave, height - 10).At(Corner.Bottom, Lies ? aside - bank / 2 - gap - leave / 2 : -385, foot + 4);
        Go.Sized(go, height).At(Corner.Bottom, Lies ? aside + bank / 2 + gap + go / 2f : Leave.Node.ActiveSelf ? 235 : 0, foot);
    }
}
