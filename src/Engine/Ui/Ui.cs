using System.Numerics;

namespace Engine;

/// <summary>All interfaces on the screen: their layout, what lies on top of what, and what is drawn.</summary>
public sealed class Ui
{
    readonly List<Canvas> _canvases = [];
    long _hiddenIn = -2;

    internal Ui(GameLoop loop, Screen screen)
    {
        screen.SizeChanged += LayOut;
        loop.On(Phase.Layout, Update, nameof(Ui));
    }

    /// <summary>The lowest first, as they are drawn.</summary>
    public IReadOnlyList<Canvas> Canvases => _canvases;

    /// <summary>Any button was clicked. Its own listeners hear of it afterwards.</summary>
    public event Action<Button>? ButtonClicked;

    /// <summary>While set, only what it admits can be tapped or clicked. To a finger, all else isn't there.</summary>
    public Predicate<Node>? Admits { get; set; }

    /// <summary>Rises with every <see cref="TellOpening"/>.</summary>
    internal int Openings { get; private set; }

    /// <summary>Whether something that has opened isn't seen yet. Taps that come now can't be meant for it.</summary>
    internal bool IsHidden => _hiddenIn >= Runtime.Current.Clock.Frame - 1;

    internal long LayoutPass { get; private set; }

    /// <summary>Something large opens in this frame. It is seen as soon as all its pictures are there.</summary>
    public void TellOpening() => Openings++;

    /// <summary>Brings everything to its place now, so that real sizes can be read in the same call.</summary>
    public void LayOut()
    {
        foreach (var canvas in _canvases)
            canvas.Fit();
        foreach (var canvas in _canvases.ToArray())
            if (canvas.IsRoot)
                LayOut(canvas.Rect);
    }

    /// <summary>Brings what is below a node to its place now, even where nothing seems to have changed.</summary>
    public void LayOut(Rect rect)
    {
        foreach (var layout in rect.Node.All<Layout>())
            layout.Forget();
        Arrange(rect);
    }

    /// <summary>The pictures of all canvases on the screen, in the order of drawing.</summary>
    public void Paint(Atlas atlas, Action<QuadBatch> draw) => Paint(atlas, draw, null);

    internal void Paint(Atlas atlas, Action<QuadBatch> draw, Curtain? curtain)
    {
        foreach (var canvas in _canvases)
            if (!canvas.Root.InWorld)
                canvas.Paint(atlas, keepsSeen: curtain is { IsDown: true });
        var isUp = curtain?.TryRise(atlas) ?? true;
        if (!isUp)
        {
            _hiddenIn = Runtime.Current.Clock.Frame;
            // When the new window appears, a player who goes on tapping in the same place hasn't seen it yet either.
            Runtime.Current.Pointers.LetRest();
        }
        foreach (var canvas in _canvases)
            if (!canvas.Root.InWorld)
                draw(canvas.Seen(isUp));
    }

    /// <summary>The uppermost thing at a point of the screen that takes taps. Signs in the world lie before an open <see cref="TouchZone"/>.</summary>
    public Graphic? TopmostAt(Vector2 pixels)
    {
        var hit = TopmostAt(pixels, inWorld: false);
        return hit is null || hit.Node.Get<TouchZone>() is { IsLocked: false } ? TopmostAt(pixels, inWorld: true) ?? hit : hit;
    }

    /// <summary>The zone through which the world can be touched there, unless something of the interface lies above it.</summary>
    internal TouchZone? ZoneAt(Vector2 pixels) => TopmostAt(pixels, inWorld: false)?.Node.Get<TouchZone>() is { IsLocked: false } zone ? zone : null;

    internal void TellClicked(Button button) => ButtonClicked?.Invoke(button);

    internal void Add(Canvas canvas)
    {
        _canvases.Add(canvas);
        SortCanvases();
    }

    internal void Remove(Canvas canvas) => _canvases.Remove(canvas);

    /// <summary>Among equals, the one that came later lies above.</summary>
    internal void SortCanvases()
    {
        for (var i = 1; i < _canvases.Count; i++)
            for (var j = i; j > 0 && IsAbove(_canvases[j - 1], _canvases[j]); j--)
                (_canvases[j - 1], _canvases[j]) = (_canvases[j], _canvases[j - 1]);
    }

    Graphic? TopmostAt(Vector2 pixels, bool inWorld)
    {
        var seen = Runtime.Current.World.MainCamera?.Layers ?? 0;
        for (var i = _canvases.Count - 1; i >= 0; i--)
        {
            var root = _canvases[i].Root;
            if (root.InWorld == inWorld && (!inWorld || (seen & 1u << root.Node.Layer) != 0) && HitTest.Topmost(_canvases[i], root.Through(pixels)) is { } hit)
                return hit;
        }
        return null;
    }

    /// <summary>The world lies below everything on the screen.</summary>
    static bool IsAbove(Canvas a, Canvas b) =>
        a.Root.InWorld == b.Root.InWorld ? a.Order > b.Order : b.Root.InWorld;

    void Update()
    {
        for (var i = 0; i < _canvases.Count; i++)
            if (_canvases[i].IsRoot)
                Arrange(_canvases[i].Rect);
    }

    /// <summary>Components may answer to a new size with further changes, so this goes on until nothing moves any more.</summary>
    void Arrange(Rect rect)
    {
        const int mostRounds = 4;
        for (var round = 0; round < mostRounds; round++)
        {
            LayoutPass++;
            Arrange(rect, 0);
            Arrange(rect, 1);
            if (!ReportSizes(rect))
                return;
        }
    }

    static void Arrange(Rect rect, int axis)
    {
        if (rect.Fitter is { } fitter && fitter.Fits(axis))
        {
            var size = rect.Size;
            size[axis] = Lengths.Of(rect, axis);
            if (size != rect.Size)
                rect.Size = size;
        }
        rect.Layout?.Arrange(axis);
        var children = rect.Node.Children;
        for (int i = 0, count = children.Count; i < count; i++)
            if (children[i] is { ActiveSelf: true, Transform: Rect child })
                Arrange(child, axis);
    }

    static bool ReportSizes(Rect rect)
    {
        var changed = false;
        if (rect.ReportedSize != rect.Size)
        {
            rect.ReportedSize = rect.Size;
            for (var i = 0; i < rect.Node.Components.Count; i++)
                if (rect.Node.Components[i].IsRunning)
                {
                    Lifecycle.Guard(rect.Node.Components[i], static component => component.OnRectSizeChanged());
                    changed = true;
                }
        }
        for (var i = 0; i < rect.Node.Children.Count; i++)
            if (rect.Node.Children[i] is { ActiveSelf: true, Transform: Rect child })
                changed |= ReportSizes(child);
        return changed;
    }
}
