using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Shows a part of the world, in the window or in a texture. It looks along its node's forward direction. Positions in
/// pixels and in the viewport count from the lower left corner.
/// </summary>
public sealed class Camera : Component
{
    CameraView _view;
    (int Pose, Lens Lens, float Aspect) _viewOf = (-1, default, 0);

    public Lens Lens { get; set; } = Lens.Default;

    public Backdrop Backdrop { get; set; }
    public Color BackdropColor { get; set; } = Color.Clear;

    /// <summary>Light of its own, for a thing shown alone.</summary>
    public Lighting? Lighting { get; set; }

    /// <summary>Takes the window's picture out of focus, from 0 to 1, so that what stands before it gets the eye.</summary>
    public float Blur { get; set; }

    /// <summary>The layers of the nodes that appear, one bit each.</summary>
    public uint Layers { get; set; } = ~0u;

    /// <summary>Shows nothing but what is in this tree. None: whatever it sees.</summary>
    public Node? Stage { get; init; }

    /// <summary>Takes the picture instead of the window. It needs a size, and no pixels of its own.</summary>
    public Texture? Target { get; set; }

    /// <summary>Pixels of the target for each one of the screen on which it is seen, along both axes.</summary>
    public float Density { get; set; } = 1;

    /// <summary>What is seen in the target moves in almost every frame: it is drawn plainly, and finely once it rests.</summary>
    public bool IsLively { get; set; }

    /// <summary>Receives what was drawn into the target. Reading it back is slow: for single pictures that are to be kept.</summary>
    public event Action<SKBitmap>? Taken;

    public Vector2 PixelSize => Target is { } target ? new(target.Width, target.Height) : Runtime.Current.Screen.Size;
    public float Aspect => PixelSize.X / PixelSize.Y;

    /// <summary>Place and optics as they are now.</summary>
    public CameraView View
    {
        get
        {
            var position = Transform.Position;
            if (_viewOf != (Transform.Version, Lens, Aspect))
                _view = Lens.At(position, Transform.Rotation, Aspect);
            _viewOf = (Transform.Version, Lens, Aspect);
            return _view;
        }
    }

    internal void Keep(Func<Texture, SKBitmap> read)
    {
        if (Taken is null || Target is null)
            return;
        using var picture = read(Target);
        Taken(picture);
    }

    /// <summary>From (0, 0) to (1, 1) inside the picture, and the distance along the line of sight.</summary>
    public Vector3 WorldToViewport(Vector3 world) => View.ToViewport(world);

    /// <summary>In pixels, and the distance along the line of sight.</summary>
    public Vector3 WorldToScreen(Vector3 world) => WorldToViewport(world) * new Vector3(PixelSize, 1);

    /// <summary>The line of sight through a pixel.</summary>
    public Ray ScreenToRay(Vector2 pixel) => View.Through(pixel / PixelSize);

    internal override void OnSwitched(bool on) => Runtime.Current.World.Cameras.Switch(this, on);
}
