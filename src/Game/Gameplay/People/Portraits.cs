using System.Numerics;
using Engine;
using SkiaSharp;

namespace Game;

/// <summary>
/// Pictures of people for cards, buttons and bubbles. They are taken one by one in a booth of their own, far from the road;
/// until its turn comes, a picture is empty.
/// </summary>
public sealed class Portraits : Component, IDisposable
{
    const int Size = 512, BoothLayer = 30;

    /// <summary>Up to this height of the window, no card shows more pixels of a picture than the small size has, which weighs half as much.</summary>
    const int LowWindow = 1280, SmallSize = 384;

    const float FieldOfView = 20;

    /// <summary>Shadows are made for things of the size of a car.</summary>
    const float Enlarged = 4;

    static readonly Vector3 Booth = new(0, -5000, 0);

    readonly Dictionary<(PersonLook, Emotion), Sprite> _pictures = [];
    readonly Queue<(PersonLook Look, Emotion Mood, Texture Picture)> _waiting = [];
    readonly Camera _camera = new()
    {
        Backdrop = Backdrop.None, Lighting = Lighting.Portrait, Layers = 1u << BoothLayer,
        Lens = new(FieldOfView, 1, 200), Enabled = false,
    };
    Node? _sitter;

    /// <summary>Some picture is still empty. Each takes a frame that is drawn.</summary>
    public bool IsBusy => _waiting.Count > 0;

    /// <summary>The booth stays from level to level, and its pictures with it.</summary>
    public static Portraits Open(Runtime game)
    {
        var portraits = new Portraits();
        game.Scenes.Lasting.Add(new Node("portraits") { portraits });
        return portraits;
    }

    /// <summary>Head and shoulders before an empty ground.</summary>
    public Sprite Of(PersonLook look, Emotion? mood = null)
    {
        var wanted = (look, mood ?? look.Mood);
        if (_pictures.TryGetValue(wanted, out var sprite))
            return sprite;
        var pixels = Runtime.Current.Screen.Size.Y > LowWindow ? Size : SmallSize;
        var picture = new Texture($"portrait of {look.Name}", pixels, pixels) { Mipmaps = true };
        _waiting.Enqueue((look, wanted.Item2, picture));
        return _pictures[wanted] = new(picture.Name, picture, new(Size, Size));
    }

    public void Dispose() => Node.Destroy();

    protected override void OnCreate()
    {
        Node.Add(new Node("camera") { _camera });
        _camera.Taken += Keep;
    }

    protected override void OnUpdate()
    {
        if (_sitter is null && Runtime.Current.Display.IsWatched && _waiting.TryPeek(out var next))
            Seat(next.Look, next.Mood, next.Picture.Width);
    }

    void Seat(PersonLook look, Emotion mood, int pixels)
    {
        if (_camera.Target?.Width != pixels)
        {
            _camera.Target?.Free();
            _camera.Target = new("booth", pixels, pixels);
        }
        // Women and men look past the viewer to different sides, so that a page of cards doesn't stare.
        var side = look.Feminine ? 1 : -1;
        var emotions = new FaceEmotionController();
        _sitter = new Node(look.Name) { emotions, new Figure(look, fine: true).Build() };
        foreach (var node in _sitter.SelfAndDescendants())
            node.Layer = BoothLayer;
        _sitter.Transform.LocalPosition = Booth;
        _sitter.Transform.LocalRotation = Rotations.Yaw(180 + side * 6);
        _sitter.Transform.LocalScale = new(Enlarged);
        _sitter.Find(Physique.Head)!.Transform.LocalRotation = Rotations.Euler(0, -side * 14, side * 3);
        Node.Add(_sitter);
        emotions.SetEmotionImmediate(mood.Id);
        Aim(_sitter.Find(Physique.Head)!);
        _camera.Enabled = true;
    }

    /// <summary>From the shoulders to the tip of hat or hair.</summary>
    void Aim(Node head)
    {
        var all = head.All<MeshRenderer>().Select(part => part.Bounds).Aggregate((a, b) => a.Union(b));
        const float unit = Physique.HeadHeight * Enlarged;
        var bottom = head.Transform.Position.Y - .3f * unit;
        var height = Math.Max(1.72f * unit, Math.Max((all.Max.Y - bottom) * 1.04f, all.Size.X * 1.04f));
        var target = new Vector3(Booth.X, bottom + height / 2, Booth.Z);
        var toCamera = Vector3.Normalize(new(0, .035f, 1));
        _camera.Transform.SetPose(target + toCamera * height / 2 / MathF.Tan(float.DegreesToRadians(FieldOfView / 2)), Rotations.Look(-toCamera));
    }

    void Keep(SKBitmap picture)
    {
        var (_, _, portrait) = _waiting.Dequeue();
        portrait.Unpack = picture.Pack();
        _camera.Enabled = false;
        _sitter?.Destroy();
        _sitter = null;
    }
}
