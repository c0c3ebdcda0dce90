namespace Events;

/// <summary>The speech bubble over somebody in the garden.</summary>
sealed class Remark : Component
{
    const float Width = 570, Height = 170, Tip = 42;

    readonly Label _text = new Kit().Text("", Letters.Paragraph(50) with { SmallestSize = 30 });
    Image _bubble, _tip;
    string? _said;

    protected override void OnCreate()
    {
        var kit = new Kit();
        _tip = kit.Surface(Surfaces.BubbleTip()).Sized(64, Tip).At(Corner.BottomLeft, Corner.Top, 0, 1);
        Node.Add(_bubble = kit.Surface(Surfaces.Bubble(40)).Sized(Width, Height).At(Corner.Center, Corner.Bottom).With(_text.Fill(new(28, 16, 28, 14)), _tip));
        _bubble.Node.ActiveSelf = false;
    }

    /// <summary>Says something, in place of what was said before.</summary>
    /// <param name="text">A text key, or the words themselves.</param>
    /// <param name="room">How far the bubble may reach to the left and to the right of the head.</param>
    public async Task Say(string text, (float Left, float Right) room, float seconds, CancellationToken token)
    {
        _text.SetText(_said = text);
        var left = Math.Clamp(-200, -room.Left, room.Right - Width);
        _bubble.At(Corner.Center, Corner.BottomLeft, left, Tip);
        _tip.At(Corner.BottomLeft, Corner.Top, Math.Clamp(-left, 70, Width - 70), 1);
        _bubble.Node.ActiveSelf = true;
        await _bubble.ScaleTo(1, .25f).From(new(.3f)).Ease(Ease.OutBack).Unscaled().Link(Node).Wait(token);
        await Wait.UnscaledSeconds(seconds, token);
        if (_said == text)
            await _bubble.ScaleTo(0, .16f).Ease(Ease.InBack).Unscaled().Link(Node).Wait(token);
    }

    /// <summary>Ends a remark, unless another one has taken its place.</summary>
    public void Hush(string text)
    {
        if (_said != text || !_bubble.Exists())
            return;
        _bubble.Transform.KillTweens();
        _bubble.Node.ActiveSelf = false;
    }
}
