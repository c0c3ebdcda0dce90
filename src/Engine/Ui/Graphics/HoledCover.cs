using System.Numerics;

namespace Engine;

/// <summary>
/// Covers what lies behind it except where its <see cref="Hole"/>s are. Taps pass only through these, to whatever is
/// topmost there.
/// </summary>
public sealed class HoledCover : Graphic
{
    public const int MostHoles = 16;

    static readonly (string Hole, string Edge)[] Names = [.. Enumerable.Range(1, MostHoles).Select(number => ($"_Hole{number}", $"_Edge{number}"))];

    readonly List<Hole> _holes = [];

    public HoledCover() => Material = new("ui_holes");

    protected internal override void Paint(Painter painter) => painter.Draw(null, new Quad(Vector2.Zero, painter.Size, Vector2.Zero, Vector2.One));

    protected internal override bool IsAt(Vector2 point)
    {
        foreach (var hole in _holes)
            if (hole.IsAt(hole.Rect.From(Rect, point)))
                return false;
        return base.IsAt(point);
    }

    internal void Add(Hole hole)
    {
        if (_holes.Count == MostHoles)
            throw new InvalidOperationException($"{Node} can't have more than {MostHoles} holes.");
        _holes.Add(hole);
        Refresh();
    }

    internal void Remove(Hole hole)
    {
        _holes.Remove(hole);
        Refresh();
    }

    internal void Refresh()
    {
        for (var i = 0; i < Names.Length; i++)
        {
            var hole = i < _holes.Count ? _holes[i] : null;
            Material!.Set(Names[i].Hole, hole?.Box ?? default);
            Material.Set(Names[i].Edge, hole is null ? default : new Vector4(hole.DrawnRadius, hole.Fade, 0, 0));
        }
    }
}

/// <summary>A hole as large as its node, which stands below a <see cref="HoledCover"/> and can follow what it shows.</summary>
public sealed class Hole : Follow
{
    HoledCover? _cover;

    /// <summary>Of the corners; large ones make a circle.</summary>
    public float Radius { get; set; } = 10_000;

    /// <summary>The width over which the edge grows clear.</summary>
    public float Fade { get; set; } = 73;

    internal float DrawnRadius => Math.Min(Radius, Math.Min(HalfSize.X, HalfSize.Y));
    internal Vector4 Box => new(Middle.X, Middle.Y, HalfSize.X, HalfSize.Y);

    Vector2 HalfSize => Rect.Size / 2 * new Vector2(Rect.Scale.X, Rect.Scale.Y);

    Vector2 Middle
    {
        get
        {
            var middle = Rect.ToWorld(new(Rect.Center, 0));
            return new(middle.X, middle.Y);
        }
    }

    internal bool IsAt(Vector2 point)
    {
        var radius = Math.Min(Radius, Math.Min(Rect.Width, Rect.Height) / 2);
        var beyond = Vector2.Max(Vector2.Abs(point - Rect.Center) - Rect.Size / 2 + new Vector2(radius), Vector2.Zero);
        return Rect.Contains(point) && beyond.Length() <= radius;
    }

    private protected override void OnPlaced() => _cover?.Refresh();

    internal override void OnSwitched(bool on)
    {
        if (on)
        {
            _cover = Node.GetInParents<HoledCover>();
            _cover?.Add(this);
        }
        else
            _cover?.Remove(this);
        base.OnSwitched(on);
    }
}
