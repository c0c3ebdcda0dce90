using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>
/// Pictures of people and things for cards, buttons and bubbles. They are taken one by one in a booth of their own, far from the
/// road; until its turn comes, a picture is empty. What is on the screen comes first, and then what was asked for last.
/// </summary>
public sealed partial class Portraits : Component, IDisposable
{
    const int Size = 512, BoothLayer = 30;

    /// <summary>Up to this height of the window, no card shows more pixels of a picture than the small size has, which weighs half as much.</summary>
    const int LowWindow = 1280, SmallSize = 384;

    const float FieldOfView = 20;

    /// <summary>Shadows are made for things of the size of a car.</summary>
    const float Enlarged = 4;

    static readonly Vector3 Booth = new(0, -5000, 0);

    readonly Dictionary<object, Sprite> _pictures = [];
    readonly List<Order> _waiting = [];
    readonly Camera _camera = new() { Backdrop = Backdrop.None, Layers = 1u << BoothLayer, Lens = new(FieldOfView, 1, 200), Enabled = false };
    Node? _sitter;
    Order? _taken;

    /// <summary>Whether some picture is still empty. Each takes a frame that is drawn.</summary>
    public bool IsBusy => _taken is not null || _waiting.Count > 0;

    /// <summary>The booth stays from level to level, and its pictures with it.</summary>
    public static Portraits Open(Runtime game)
    {
        var portraits = new Portraits();
        game.Scenes.Lasting.Add(new Node("portraits") { portraits });
        return portraits;
    }

    /// <summary>Head and shoulders before an empty ground.</summary>
    /// <param name="waves">Whether the person has a hand up.</param>
    public Sprite Of(PersonLook look, Emotion? mood = null, bool waves = false) =>
        Take((look, mood ?? look.Mood, waves), look.Name, async () =>
            // A person has many parts, which would hold the frame up.
            Seat(await Background.Run(() => new Figure(look, fine: true).Build()), look, mood ?? look.Mood, waves));

    public void Dispose() => Node.Destroy();

    protected override void OnCreate()
    {
        Node.Add(new Node("camera") { _camera });
        _camera.Taken += Keep;
    }

    protected override void OnUpdate()
    {
        if (_taken is not null || _waiting.Count == 0 || !Runtime.Current.Display.IsWatched)
            return;
        // The latest order, and the first of those that came in the same frame.
        _taken = _waiting.MaxBy(order => (order.Picture.IsAwaited, order.Frame))!;
        _waiting.Remove(_taken);
        Shoot(_taken.Seat, _taken.Picture).Detach();
    }

    async Task Shoot(Func<Task<Node>> seat, Texture picture)
    {
        if (_camera.Target?.Width != picture.Width)
        {
            _camera.Target?.Free();
            _camera.Target = new("booth", picture.Width, picture.Height);
        }
        try
        {
            _sitter = await seat();
        }
        catch
        {
            // One that fails doesn't hold up the others.
            _taken = null;
            throw;
        }
        foreach (var node in _sitter.SelfAndDescendants())
            node.Layer = BoothLayer;
        _camera.Enabled = true;
    }

    /// <param name="seat">Brings it into the booth and aims the camera at it.</param>
    /// <param name="draw">Makes something else of the photograph.</param>
    Sprite Take(object subject, string name, Func<Task<Node>> seat, Func<SKBitmap, SKBitmap>? draw = null)
    {
        if (_pictures.TryGetValue(subject, out var sprite))
        {
            _waiting.Find(order => order.Sprite == sprite)?.Frame = Runtime.Current.Clock.Frame;
            return sprite;
        }
        var pixels = Runtime.Current.Screen.Size.Y > LowWindow ? Size : SmallSize;
        var picture = new Texture($"portrait of {name}", pixels, pixels) { Mipmaps = true };
        sprite = _pictures[subject] = new(picture.Name, picture, new(Size, Size));
        _waiting.Add(new(seat, draw, picture, sprite) { Frame = Runtime.Current.Clock.Frame });
        return sprite;
    }

    Node Seat(Node figure, PersonLook look, Emotion mood, bool waves)
    {
        // Women and men look past the viewer to different sides, so that a page of cards doesn't stare.
        var side = look.Feminine ? 1 : -1;
        var emotions = new FaceEmotionController();
        var sitter = new Node(look.Name) { emotions, figure };
        if (waves)
            Move.Wave.Freeze(sitter, .5f);
        sitter.Transform.LocalPosition = Booth;
        sitter.Transform.LocalRotation = Rotations.Yaw(180 + side * 6);
        sitter.Transform.LocalScale = new(Enlarged);
        sitter.Find(Physique.Head)!.Transform.LocalRotation = Rotations.Euler(0, -side * 14, side * 3);
        Node.Add(sitter);
        emotions.SetEmotionImmediate(mood.Id);
        _camera.Lighting = Lighting.Portrait;
        Aim(sitter.Find(Physique.Head)!);
        return sitter;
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
        using (var drawing = _taken!.Draw?.Invoke(picture))
            _taken.Picture.Unpack = (drawing ?? picture).Pack();
        (_taken, _camera.Enabled) = (null, false);
        _sitter?.Destroy();
    }

    sealed record Order(Func<Task<Node>> Seat, Func<SKBitmap, SKBitmap>? Draw, Texture Picture, Sprite Sprite)
    {
        /// <summary>The frame in which somebody last asked for the picture.</summary>
        public long Frame { get; set; }
    }
}
