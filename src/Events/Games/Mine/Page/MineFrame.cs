namespace Events;

/// <summary>Puts everything where it belongs: below the mine in a window that stands, and at its left in one that lies.</summary>
sealed class MineFrame(MineShow mine, BlockBubble bubble, DigTimer timer, Node front, Image dock, KitButton pass, KitButton trade, KitButton drills, KitButton next) : WindowFrame
{
    /// <summary>A window lies from here on, and is always this high then.</summary>
    const float Lying = 1.2f, LyingHeight = 1650;

    readonly Group _whole = new();

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(_whole);
        _whole.Alpha = 1;
    }

    internal override Tween Open()
    {
        Rest();
        return _whole.FadeTo(1, .16f).From(0).Unscaled();
    }

    internal override Tween Close()
    {
        Rest();
        return _whole.FadeTo(0, .16f).Unscaled();
    }

    protected override void OnCreate()
    {
        Node.Add(_whole);
        dock.TakesTaps = true;
        front.With(dock, pass, drills, trade, next, timer, bubble);
        dock.Node.MoveToBack();
        Node.Add(mine.Node, front.At(Corner.Center));
    }

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        if (Rect.Height < 1)
            return;
        var lies = mine.Lies = Rect.Width >= Rect.Height * Lying;
        var scale = lies ? Rect.Height / LyingHeight : 1;
        front.Rect.Size = Rect.Size / scale;
        front.Transform.LocalScale = new(scale, scale, 1);
        dock.Node.ActiveSelf = !lies;
        dock.At(Corner.Bottom).Sized(front.Rect.Size.X, 210);
        next.At(Corner.Bottom, 0, lies ? 40 : 330);
        if (lies)
        {
            trade.At(Corner.BottomLeft, 67, 398);
            pass.At(Corner.BottomLeft, 32, 214);
            drills.At(Corner.BottomLeft, 32, 40);
            return;
        }
        pass.At(Corner.Bottom, -413, 34);
        drills.At(Corner.Bottom, 413, 34);
        trade.At(Corner.Bottom, 0, 48);
    }

    protected override void OnLateUpdate()
    {
        var scale = front.Transform.LocalScale.X;
        if (timer.Block is { } digging)
            timer.Stand(mine.Seen(digging) / scale, mine.CellSize / scale);
        if (bubble.Block is { } block)
            bubble.Stand(mine.Seen(block) / scale, mine.CellSize / scale, front.Rect.Size);
    }
}
