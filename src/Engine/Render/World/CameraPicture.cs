namespace Engine;

/// <summary>The picture of one camera: what rests is kept, what moves is drawn over it in every frame.</summary>
sealed class CameraPicture : IDisposable
{
    /// <summary>Size of the picture while the camera moves, on a machine that can't keep up otherwise.</summary>
    const float RoughSize = .7f;

    /// <summary>Seconds for which a camera must stand before it counts as resting.</summary>
    const double RestAfter = .12;

    /// <summary>
    /// In a target with so many pixels for each one on the screen, along both axes, edges look smooth even with one sample for each pixel.
    /// That is enough until so many seconds after a change.
    /// </summary>
    const float Dense = 1.4f;
    const double LivelyFor = .3;

    /// <summary>Seconds without a change after which a model shown alone keeps only its finished picture.</summary>
    const double DoneAfter = 1;

    readonly GraphicsDevice _device;
    readonly SeenWorld _sight = new();
    readonly Shadows _shadows;
    readonly ScenePass _pass;
    readonly SortedPass _sorted;
    Easel? _easel;
    CameraView _camera;
    Lighting? _lighting;
    (Backdrop, Color) _backdrop;
    IReadOnlyList<Color> _heaven = [];
    double _movedAt = double.NegativeInfinity, _changedAt = double.NegativeInfinity;
    (GpuTarget Picture, int Version)? _done;

    /// <summary>Whether anything had to be drawn over the kept picture. Most models shown alone never need that second picture.</summary>
    bool _isLayered;

    public CameraPicture(GraphicsDevice device, int shadowSize)
    {
        _device = device;
        _shadows = new(device, _sight.Resting, shadowSize);
        _pass = new(device, _shadows);
        _sorted = new(device, _pass);
    }

    public bool IsMoving { get; private set; }

    /// <summary>Whether nothing has been drawn yet.</summary>
    public bool IsEmpty { get; private set; } = true;

    /// <summary>Prepares the first drawing: the memory for the picture, and the shadows.</summary>
    public void MakeRoom(Runtime game, Camera camera, int width, int height, bool hurry)
    {
        var lighting = camera.Lighting ?? game.World.Lighting;
        Look(camera, lighting, game.Clock.UnscaledTime);
        _sight.Look(game.World, game.Ui, _camera, camera.Layers, game.Clock.UnscaledTime, height, keepAll: true, camera.Stage);
        _isLayered |= !_sight.IsStill;
        Fit(width, height, hurry);
        _shadows.Update(_camera, lighting);
    }

    /// <summary>Sends one missing texture of the things in sight to the graphics card, and answers whether any was missing.</summary>
    public bool BringPicture()
    {
        foreach (var placement in _sight.Resting.Placements)
            if (_device.Bring(placement.Material))
                return true;
        return false;
    }

    /// <param name="roughly">Allows a coarser picture while the camera moves, or what it sees in a target.</param>
    /// <param name="hurry">Finishes everything in this frame.</param>
    public GpuTarget Draw(Runtime game, Camera camera, int width, int height, bool roughly, bool hurry)
    {
        IsEmpty = false;
        var lighting = camera.Lighting ?? game.World.Lighting;
        Look(camera, lighting, game.Clock.UnscaledTime);
        var rough = IsMoving && roughly && !hurry && camera.Target is null;
        _sight.Look(game.World, game.Ui, _camera, camera.Layers, game.Clock.UnscaledTime, height, keepAll: camera.Target is not null, camera.Stage);
        _isLayered |= !_sight.IsStill || camera.Target is null;
        if (_done is { } done && done.Version == _sight.Resting.Version && !_isLayered && !done.Picture.Color.IsFreed
            && (done.Picture.Width, done.Picture.Height) == (width, height))
            return done.Picture;
        _done = null;
        var atOnce = hurry && camera.Target is not null;
        var easel = rough ? Fit((int)(width * RoughSize), (int)(height * RoughSize), atOnce) : Fit(width, height, atOnce);
        _shadows.Update(_camera, lighting);
        foreach (var area in _shadows.Changed)
            easel.Kept.Forget(area, _camera);
        var isMarked = camera is { Target: null, Backdrop: not Backdrop.None };
        (_pass.Below, _pass.Marks) = (null, isMarked ? ScenePass.Resting : ScenePass.Unmarked);
        var once = atOnce && roughly && camera.Density >= Dense && game.Clock.UnscaledTime < _changedAt + LivelyFor;
        var changed = easel.Kept.Update(_camera, lighting, _heaven, refine: !IsMoving, hurry, once);
        if (changed)
            _changedAt = game.Clock.UnscaledTime;
        if (easel.Picture is null)
        {
            if (hurry && game.Clock.UnscaledTime > _changedAt + DoneAfter)
                PutAway(easel.Kept.Picture);
            return easel.Kept.Picture;
        }
        if (!changed && _sight.IsStill && easel.IsPlain)
            return easel.Picture;
        easel.IsPlain = _sight.IsStill;

        _device.Copy(easel.Kept.Picture, easel.Picture);
        _device.Open(easel.Picture);
        (_pass.Below, _pass.Marks) = (easel.Kept.Picture, isMarked ? ScenePass.Moving : ScenePass.Unmarked);
        _pass.Draw(_sight.Shadows, _camera, _camera.ViewProjection, lighting, fine: false);
        _pass.Draw(_sight.Moving, _camera, _camera.ViewProjection, lighting, fine: false);
        _pass.Marks = ScenePass.Unmarked;
        _sorted.Draw(_sight.Sorted, game.World.Atlas, _camera, lighting);
        return easel.Picture;
    }

    public void Dispose()
    {
        _easel?.Dispose();
        _pass.Dispose();
        _shadows.Dispose();
    }

    /// <summary>Notices when the camera, its light or its backdrop has changed, so that the whole picture has to be drawn anew.</summary>
    void Look(Camera camera, Lighting lighting, double now)
    {
        var moved = !camera.View.LooksLike(_camera);
        if (moved)
            _movedAt = now;
        IsMoving = now - _movedAt <= RestAfter && _lighting is not null;
        if (moved || lighting != _lighting || (camera.Backdrop, camera.BackdropColor) != _backdrop)
        {
            (_camera, _lighting, _backdrop) = (camera.View, lighting, (camera.Backdrop, camera.BackdropColor));
            _heaven = camera.Backdrop switch
            {
                Backdrop.Sky => lighting.Heaven,
                Backdrop.Color => [camera.BackdropColor],
                _ => [Color.Clear],
            };
            _easel?.Kept.ForgetAll();
            _done = null;
        }
    }

    /// <summary>Frees all that was needed to draw the picture, which takes several times its memory. The picture itself stays on show.</summary>
    void PutAway(GpuTarget picture)
    {
        _done = (picture, _sight.Resting.Version);
        _easel?.Dispose();
        _easel = null;
        _shadows.Forget();
    }

    /// <summary>Only one size is kept: once the camera has moved, a picture of the other size is worthless.</summary>
    Easel Fit(int width, int height, bool atOnce)
    {
        if (_easel is { Kept.Picture: var kept } && (kept.Width, kept.Height, _easel.Picture is not null) == (width, height, _isLayered))
            return _easel;
        _easel?.Dispose();
        return _easel = new(new(_device, _sight.Resting, _pass, width, height, atOnce), _isLayered ? new(width, height) : null);
    }

    /// <summary>What rests, and the picture that is painted over it.</summary>
    sealed record Easel(KeptPicture Kept, GpuTarget? Picture) : IDisposable
    {
        /// <summary>The picture shows nothing but what rests.</summary>
        public bool IsPlain { get; set; }

        public void Dispose()
        {
            Kept.Dispose();
            Picture?.Dispose();
        }
    }
}
