using System.Numerics;

namespace Game;

/// <summary>The direction in which a tip flies from its anchor. Sideways, it flies towards the middle of the screen, where there is room for it.</summary>
public enum TipDirection { Up, Down, Sideways }

/// <summary>A short text that rises from a part of the interface, and fades once it can have been read.</summary>
public sealed class SpammedTip(Group group, Image body, Image tail, Label label) : PooledBehaviour
{
    const float WaitBeforeShow = .1f, FadeInDur = .15f, FlightDur = 1.7f, FlightHeight = 90, ShortestStay = 1.4f, FadeOutDur = .3f;

    public static readonly Template<SpammedTip> Template = new("tip", static () => new Kit().Tip());

    Rect? _anchor;

    /// <summary>Whether the player has gone on to another window, over which the tip would lie, or has closed the one to which it points.</summary>
    internal Func<bool>? IsLeft { get; set; }

    /// <summary>What the tip explains. Nothing in the pool.</summary>
    internal Rect? Anchor => _anchor;

    /// <param name="text">A key, or the text itself.</param>
    public void Show(string text, Rect anchor, TipDirection direction = TipDirection.Up)
    {
        Runtime.Current.Tweens.Kill(this);
        // Who taps on in the same place goes on reading.
        var isRead = _anchor == anchor;
        _anchor = anchor;
        label.SetText(text);
        if (!isRead)
            (group.Alpha, body.Rect.AnchoredPosition) = (0, Vector2.Zero);
        Runtime.Current.Ui.LayOut(Rect);
        var way = direction switch
        {
            TipDirection.Up => Vector2.UnitY,
            TipDirection.Down => -Vector2.UnitY,
            _ => Node.Parent!.Rect.From(anchor, anchor.Center).X > 0 ? -Vector2.UnitX : Vector2.UnitX,
        };
        Place(anchor, way);
        new Sequence(this).Delay(isRead ? 0 : WaitBeforeShow).Unscaled().OnComplete(() => TryFree())
            .Join(group.FadeTo(1, FadeInDur))
            .Join(body.SlideTo(way * FlightHeight, FlightDur).Ease(Ease.OutCubic))
            .Insert(Math.Max(ShortestStay, label.Text.ReadingTime()), group.FadeTo(0, FadeOutDur));
    }

    /// <summary>A tip disappears together with its anchor.</summary>
    protected override void OnUpdate()
    {
        if (_anchor is { Node.IsActive: false } || IsLeft?.Invoke() == true)
            TryFree();
    }

    /// <summary>In the pool, it holds no window that is gone.</summary>
    protected override void OnReturnToPool()
    {
        (_anchor, IsLeft) = (null, null);
        base.OnReturnToPool();
    }

    /// <summary>Places the tip beside its anchor, but always on the screen. Its tail still points at the anchor.</summary>
    void Place(Rect anchor, Vector2 way)
    {
        var parent = Node.Parent!.Rect;
        var at = parent.From(anchor, anchor.Center + way * (anchor.Size / 2));
        var room = (parent.Size - body.Rect.Size) / 2 - new Vector2(Kit.Margin);
        var middle = at + way * (body.Rect.Size / 2 + new Vector2(30));
        // The tip must also fit where it flies to.
        var flight = way * FlightHeight;
        var placed = Vector2.Clamp(middle + flight, -Vector2.Max(room, Vector2.Zero), Vector2.Max(room, Vector2.Zero)) - flight;
        Rect.AnchoredPosition = placed;
        tail.Node.ActiveSelf = way.Y != 0;
        tail.Rect.AnchorTo(way.Y > 0 ? Corner.Bottom : Corner.Top);
        tail.Rect.AnchoredPosition = new(middle.X - placed.X, 0);
        tail.Rect.LocalRotation = Rotations.Euler(0, 0, way.Y > 0 ? 0 : 180);
    }
}

partial class Kit
{
    internal SpammedTip Tip()
    {
        var label = Text("", Letters.Outlined(48));
        var tail = Picture(Surfaces.TipTail(), 55, 37).Free();
        tail.Rect.Pivot = Corner.Top;
        var body = Make("body", new Image(Surfaces.Panel(Tones.Navy, 37)) { TakesTaps = false }, 300, 101).With(tail, label);
        body.Node.Add(new RowLayout { Padding = new(37, 18) });
        body.Node.Add(new SizeFitter());
        var group = Make("tip", new Group { BlocksTaps = false });
        var tip = new SpammedTip(group, body, tail, label);
        group.Node.Add(tip);
        return tip.With(body);
    }
}
