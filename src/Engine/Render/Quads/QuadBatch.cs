using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Flat pictures in drawing order: widgets, glyphs, sprites, particles. Neighbours that share texture, material and
/// clip become one draw call. A batch keeps its content, so a resting interface fills it once.
/// </summary>
public sealed class QuadBatch
{
    readonly Stack<QuadClip> _clips = [];
    readonly List<QuadRun> _runs = [];
    QuadCorner[] _corners = new QuadCorner[256];
    QuadClip _clip = QuadClip.None;
    int _broken;

    /// <summary>From the space of the corners to the screen: x and y from -1 to 1, up is positive.</summary>
    public Matrix4x4 View { get; set; } = Matrix4x4.Identity;

    /// <summary>Rises with every change of the content.</summary>
    public int Version { get; private set; }

    public int Count { get; private set; }

    /// <summary>Four a picture.</summary>
    public ReadOnlySpan<QuadCorner> Corners => _corners.AsSpan(0, Count * 4);

    public ReadOnlySpan<QuadRun> Runs => CollectionsMarshal.AsSpan(_runs);

    public void Clear()
    {
        _runs.Clear();
        _clips.Clear();
        _clip = QuadClip.None;
        Count = _broken = 0;
        Version++;
    }

    /// <summary>Shows what follows only inside the box, and only where all outer boxes show it.</summary>
    public void PushClip(Vector2 min, Vector2 max, Vector2 softness = default) =>
        Push(_clip with { Min = Vector2.Max(min, _clip.Min), Max = Vector2.Min(max, _clip.Max), Softness = softness });

    /// <summary>Shows what follows only where the shape is opaque. The innermost shape counts, together with all boxes.</summary>
    public void PushMask(Texture shape, Matrix3x2 toShape) => Push(_clip with { Shape = shape, ToShape = toShape });

    public void PopClip() => _clip = _clips.Pop();

    /// <summary>Keeps what follows apart from what is there, so that something else can be drawn in between.</summary>
    internal void Break() => _broken = _runs.Count;

    /// <summary>
    /// Adds a picture by its corners, in order around it; repeat one for a triangle. Without a texture it has the plain
    /// colour, without a material the plain look.
    /// </summary>
    public void Add(Texture? texture, in QuadCorner a, in QuadCorner b, in QuadCorner c, in QuadCorner d, Material? material = null)
    {
        if (Hides(a.Position, b.Position, c.Position, d.Position))
            return;
        if (_corners.Length < Count * 4 + 4)
            Array.Resize(ref _corners, _corners.Length * 2);
        var corners = _corners.AsSpan(Count * 4);
        corners[0] = a;
        corners[1] = b;
        corners[2] = c;
        corners[3] = d;

        if (_runs.Count > _broken && _runs[^1] is var last && last.Texture == texture && last.Material == material && last.Clip == _clip)
            _runs[^1] = last with { Count = last.Count + 1 };
        else
            _runs.Add(new(Count, 1, texture, material, _clip));
        Count++;
        Version++;
    }

    /// <summary>Whether nothing of a picture with these corners would be seen now.</summary>
    internal bool Hides(Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        var min = Vector3.Min(Vector3.Min(a, b), Vector3.Min(c, d));
        var max = Vector3.Max(Vector3.Max(a, b), Vector3.Max(c, d));
        return max.X <= _clip.Min.X || max.Y <= _clip.Min.Y || min.X >= _clip.Max.X || min.Y >= _clip.Max.Y;
    }

    void Push(QuadClip clip)
    {
        _clips.Push(_clip);
        _clip = clip;
    }
}
