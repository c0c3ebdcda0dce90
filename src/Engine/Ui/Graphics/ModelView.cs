using System.Numerics;

namespace Engine;

/// <summary>
/// A lit model between widgets: a building in its window, a person who talks. It stands on a stage of its own far from the
/// level, before a camera that draws into the node's rectangle.
/// </summary>
public sealed class ModelView : Graphic
{
    const float StageDistance = 300, StageRow = 4000;
    const int LargestPicture = 2048;

    readonly Node _stage = new("stage");
    readonly Camera _camera;
    IDisposable? _preparing;

    public ModelView(Node model)
    {
        TakesTaps = false;
        // Shows only its own stage, since a wide landscape reaches onto the next one.
        _camera = new() { Lighting = Lighting.Display, Backdrop = Backdrop.None, Stage = _stage };
        _stage.Transform.LocalPosition = new(0, 0, StageRow);
        _stage.Add(new Node("camera") { _camera }, model);
        Model = model;
    }

    public Node Model { get; }
    public Lighting? Lighting { get => _camera.Lighting; set => _camera.Lighting = value; }

    /// <summary>What the camera looks at, and how much of it fits into the width of the picture, in metres. See <see cref="Frame"/>.</summary>
    public Vector3 Middle { get; set; }
    public float Width { get; set; } = 10;

    /// <summary>From where it looks: around the model and down at it, in degrees.</summary>
    public float Yaw { get; set; }
    public float Pitch { get; set; } = 20;
    public float FieldOfView { get; set; } = 24;

    /// <summary>Pixels for each one on the screen, along both axes, at most.</summary>
    public float Detail { get; set; } = 2;

    /// <summary>Up to this many pixels a picture is made finer than the screen. Large ones gain little, and cost a lot in every frame.</summary>
    public float LargestDetailed { get; set; } = 768;

    /// <inheritdoc cref="Camera.IsLively"/>
    public bool IsLively { get => _camera.IsLively; set => _camera.IsLively = value; }

    /// <summary>What is seen of it. None before the first frame.</summary>
    public Texture? Picture => _camera.Target;

    /// <summary>Looks at the whole model from where the camera is, as closely as a picture of the given proportions allows.</summary>
    public void Frame(float aspect)
    {
        var points = new List<Vector3>();
        foreach (var part in Model.All<MeshRenderer>())
            foreach (var position in part.Mesh?.Positions ?? [])
                points.Add(Vector3.Transform(position, part.Transform.WorldMatrix) - _stage.Transform.Position);
        var framed = SightFor(aspect).Frame(points);
        (Middle, Width) = (framed.Middle, framed.Width);
    }

    /// <summary>
    /// Shows so many metres across and up at a distance from the camera. If these grow with the window, more is seen in a larger one, and
    /// nothing looks larger.
    /// </summary>
    public void Open(Vector2 metres, float distance) =>
        (FieldOfView, Width) = (float.RadiansToDegrees(2 * MathF.Atan(metres.Y / 2 / distance)), metres.X);

    /// <summary>Where a point of the stage is seen, in units of the canvas from the middle of the picture.</summary>
    public Vector2 Seen(Vector3 point)
    {
        var sight = SightFor(Rect.Width / Rect.Height);
        var seen = Vector3.Transform(point - Middle, Quaternion.Conjugate(sight.Rotation));
        return new Vector2(seen.X, seen.Y) * sight.Distance / (sight.Distance - seen.Z) * Rect.Width / Width;
    }

    protected internal override void Paint(Painter painter)
    {
        if (_camera.Target is { } picture)
            painter.Draw(picture, new Quad(Vector2.Zero, painter.Size, Vector2.Zero, Vector2.One));
    }

    protected internal override void OnDestroy()
    {
        _stage.Destroy();
        _camera.Target?.Free();
    }

    internal override void OnSwitched(bool on)
    {
        base.OnSwitched(on);
        _preparing?.Dispose();
        _preparing = on ? Runtime.Current.Loop.On(Phase.BeforeDraw, Prepare, nameof(ModelView)) : null;
        TakeStage(on);
        if (on && _stage.Scene is null)
            Node.Scene!.Add(_stage);
        _stage.ActiveSelf = on;
    }

    /// <summary>Takes the nearest free stage, or gives it back. Far out, coordinates get so coarse that a model would fall apart.</summary>
    void TakeStage(bool on)
    {
        var taken = Runtime.Current.World.Stages;
        var place = _stage.Transform.LocalPosition;
        if (!on)
        {
            taken.Remove(place.X);
            return;
        }
        place.X = 0;
        while (!taken.Add(place.X))
            place.X += StageDistance;
        _stage.Transform.LocalPosition = place;
    }

    void Prepare()
    {
        // Some are shrunk to nothing in a window that lies, or in one that stands, or have no room there.
        _camera.Enabled = Rect.LocalScale != default && Vector2.GreaterThanAll(Rect.Size, Vector2.Zero);
        if (!_camera.Enabled)
            return;
        var size = Rect.Size * Node.GetInParents<Canvas>()!.PixelsPerUnit;
        var seen = size.X;
        size *= Math.Min(Detail, Math.Max(1, LargestDetailed / Math.Max(size.X, size.Y)));
        size *= Math.Min(1, LargestPicture / Math.Max(size.X, size.Y));
        var (width, height) = (Math.Max(1, (int)size.X), Math.Max(1, (int)size.Y));
        if (_camera.Target is not { } picture || picture.Width != width || picture.Height != height)
        {
            _camera.Target?.Free();
            _camera.Target = new("model", width, height);
            Repaint();
        }
        _camera.Density = width / seen;
        var sight = SightFor(width / (float)height);
        _camera.Lens = new(FieldOfView, sight.Distance * .3f, sight.Distance * 12);
        (_camera.Transform.LocalRotation, _camera.Transform.LocalPosition) = (sight.Rotation, sight.Eye);
    }

    CloseUp SightFor(float aspect) => new(Yaw, Pitch, FieldOfView, Middle, Width, aspect);
}
