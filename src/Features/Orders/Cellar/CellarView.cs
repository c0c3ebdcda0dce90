using System.Numerics;

namespace Features;

/// <summary>
/// The cellar behind a page. However wide or high the window is, the edge of the counter stays where the page has it, and everything
/// keeps its size.
/// </summary>
/// <param name="floor">From the lower edge of the screen up to the counter's edge, in canvas units.</param>
/// <param name="lyingFloor">The same in a window that lies, where the room has its middle beside the list.</param>
sealed class CellarView(ModelView room, float floor, float lyingFloor) : Component
{
    /// <summary>Canvas units of a metre at the counter's edge.</summary>
    const float Metre = 1320 / 7.2f;

    readonly List<(Rect Part, Vector3 Place)> _parts = [];

    /// <summary>Keeps the middle of a part over a place in the room.</summary>
    public CellarView Put(IPlaced part, Vector3 place)
    {
        _parts.Add((part.Transform.Node.Rect, place));
        this.With(part.Transform.Node.At(Corner.Center));
        return this;
    }

    protected override void OnEnable() => Frame();
    protected override void OnRectSizeChanged() => Frame();

    void Frame()
    {
        var (size, looking) = (Rect.Size / Metre, Rotations.Euler(room.Pitch, 0));
        room.Width = size.X;
        var (aside, up) = Lying.IsNow ? (Rect.Width / 2 - CellarKit.PlaceMiddle, lyingFloor) : (0, floor);
        room.Middle = Vector3.Transform(new(aside / Metre, size.Y / 2 - up / Metre, 0), looking);
        var distance = size.Y / 2 / MathF.Tan(float.DegreesToRadians(room.FieldOfView / 2));
        foreach (var (part, place) in _parts)
        {
            var seen = Vector3.Transform(place - room.Middle, Quaternion.Conjugate(looking));
            part.AnchoredPosition = new Vector2(seen.X, seen.Y) * (distance / (distance - seen.Z) * Metre);
        }
    }
}

static class CellarParts
{
    /// <summary>Fills its page.</summary>
    public static CellarView Cellar(this Kit kit, Mesh room, float floor, float lyingFloor, float pitch)
    {
        var model = new Node(room.Name) { new MeshRenderer { Mesh = room, Material = SignPainter.Material } };
        var picture = new ModelView(model) { Lighting = CellarRoom.Light, Pitch = pitch, FieldOfView = 18, Detail = 1 };
        var view = Kit.Make(room.Name, new CellarView(picture, floor, lyingFloor)).Fill();
        view.Node.Add(picture);
        return view;
    }
}
