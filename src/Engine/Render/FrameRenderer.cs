namespace Engine;

/// <summary>
/// Draws a running game into its window: what each camera sees, and the interface over it. It takes part in every frame that
/// is drawn, and tells the game the size of the window.
/// </summary>
public sealed class FrameRenderer : IDisposable
{
    const int WorldShadows = 2048, TextureShadows = 1024;

    /// <summary>Icons, panels and letters are kept for the next time until they would fill the window so many times.</summary>
    const int AtlasScreens = 5;

    /// <summary>Models with more pixels take several frames until they are first shown.</summary>
    const int Large = 500_000;

    /// <summary>
    /// In windows with more pixels along their shorter side, as on 4K screens, one drawn for each is enough. Four would take half a gigabyte of the
    /// graphics card's memory, and keep it busy. Screens that are only very wide have coarser pixels, and edges get steps.
    /// </summary>
    const int Fine = 1600;

    /// <summary>After so many failed frames in a row, the game gives up.</summary>
    const int MostFailures = 30;

    readonly int _longestSide = Gpu.LongestSide;
    readonly Window _window;
    readonly Runtime _game;
    readonly IDisposable _measuring, _drawing;
    readonly Dictionary<Camera, CameraPicture> _pictures = [];
    readonly List<Camera> _cameras = [];
    readonly Action<QuadBatch> _draw;
    readonly Pace _pace = new(canGiveMore: !Gpu.IsSoftware);
    readonly Housekeeping _housekeeping = new();
    readonly Curtain _curtain = new();
    BlurPass? _blur;
    GpuTarget? _world;
    double _drawnAt;
    int _failures;

    public FrameRenderer(Window window, Runtime game)
    {
        (_window, _game, _draw) = (window, game, window.Device.Draw);
        _measuring = game.Loop.On(Phase.Input, () => game.Screen.Resize(window.Width, window.Height), nameof(FrameRenderer));
        _drawing = game.Loop.On(Phase.Draw, TryDraw, nameof(FrameRenderer));
        game.Display.Camera = window.Device.Capture;
        game.Scenes.FreeingUnused += FreeUnused;
    }

    /// <summary>Draws every frame as well as possible, however long it takes: for pictures taken of the game.</summary>
    public bool Patient { get; set; }

    public void Dispose()
    {
        _measuring.Dispose();
        _drawing.Dispose();
        _game.Display.Camera = null;
        _game.Scenes.FreeingUnused -= FreeUnused;
        foreach (var picture in _pictures.Values)
            picture.Dispose();
        _pictures.Clear();
        _blur?.Dispose();
    }

    void FreeUnused()
    {
        _window.Device.FreeUnused();
        _housekeeping.BeginLevel();
    }

    void TryDraw()
    {
        try
        {
            Draw();
            _failures = 0;
        }
        catch (Exception exception)
        {
            if (++_failures == MostFailures)
                _game.Application.Breakdown = exception;
            throw;
        }
    }

    void Draw()
    {
        var world = _game.World;
        Gpu.FreeReleased();
        _window.Device.Time = _game.Clock.SwayTime();
        var passed = (float)(_game.Clock.UnscaledTime - _drawnAt);
        _drawnAt = _game.Clock.UnscaledTime;
        var generation = world.Atlas.Generation;
        world.Atlas.Trim(_window.Width * _window.Height * AtlasScreens, passed);
        _curtain.Look(_game.Ui.Openings, _game.Clock.UnscaledTime);
        // When the atlas has dropped pictures, the interface can't be shown as it was before.
        if (Patient || world.Atlas.Generation != generation)
            _curtain.Rise(world.Atlas);
        _window.Device.DropUnseen(passed);
        DropUnused(passed);
        _housekeeping.Look(_game.Clock.UnscaledTime);
        _cameras.Clear();
        _cameras.AddRange(world.Cameras);
        foreach (var camera in _cameras)
            if (camera.Target is not null && !IsLeftForLater(camera, camera.Target))
                DrawTexture(camera, camera.Target);

        _window.Device.Open(null);
        _window.Device.Clear(Color.Black);
        var isMoving = false;
        foreach (var camera in _cameras)
            if (camera.Target is null)
                isMoving |= DrawWindow(camera);
        // The level's camera is off, but the new window that covers the world isn't shown yet. Until then the last picture of the world stays.
        if (_curtain.IsDown && _world is not null && !_cameras.Exists(static camera => camera.Target is null))
            _window.Device.Copy(_world, over: false, smooth: _world.Width == _window.Width);
        if (world.MainCamera is not null)
            _pace.Frame(_game.Clock.UnscaledDelta, _game.Display.FrameRate, isMoving);
        _window.Device.Open(null);
        _game.Ui.Paint(world.Atlas, _draw, _curtain);
    }

    /// <summary>
    /// While the curtain is down, new models are drawn one by one, and a large one takes several frames: the first makes room for it and
    /// casts its shadows, and each of the next ones sends one of its textures to the graphics card.
    /// </summary>
    bool IsLeftForLater(Camera camera, Texture texture)
    {
        if (_pictures.TryGetValue(camera, out var picture) && !picture.IsEmpty)
            return false;
        if (!_curtain.Admits())
            return true;
        if (picture is not null)
            return _curtain.IsDown && picture.BringPicture() && _curtain.Waits();
        if (texture.Width * texture.Height < Large || !_curtain.Waits())
            return false;
        Picture(camera, TextureShadows).MakeRoom(_game, camera, texture.Width, texture.Height, hurry: !camera.IsLively);
        return true;
    }

    void DrawTexture(Camera camera, Texture texture)
    {
        _window.Device.Show(Picture(camera, TextureShadows).Draw(_game, camera, texture.Width, texture.Height, roughly: !Patient, hurry: Patient || !camera.IsLively), texture);
        camera.Keep(_window.Device.Capture);
    }

    /// <summary>Answers whether the camera moves.</summary>
    bool DrawWindow(Camera camera)
    {
        // Larger than the graphics card allows, the world would be black.
        var detail = Math.Min(_window.Width, _window.Height) > Fine || Math.Max(_window.Width, _window.Height) * 2 > _longestSide ? 1
            : Patient ? 2 : Math.Min(_pace.Detail, _game.Display.Quality.Detail);
        var picture = Picture(camera, WorldShadows);
        var drawn = picture.Draw(_game, camera, _window.Width * detail, _window.Height * detail, _pace.Roughly, Patient);
        _window.Device.Open(null);
        var over = camera.Backdrop == Backdrop.None;
        _world = over ? _world : drawn;
        if (camera.Blur < 1)
            _window.Device.Copy(drawn, over, smooth: drawn.Width == _window.Width && !over);
        if (camera.Blur > 0)
            (_blur ??= new(_window.Device)).Draw(drawn, camera.Blur);
        return picture.IsMoving;
    }

    CameraPicture Picture(Camera camera, int shadows)
    {
        if (!_pictures.TryGetValue(camera, out var picture))
            _pictures[camera] = picture = new(_window.Device, shadows);
        return picture;
    }

    /// <summary>
    /// The picture of a level is dear to draw anew, and stays while its camera is switched off. That of a single model goes a
    /// moment after its window has closed.
    /// </summary>
    void DropUnused(float passed)
    {
        const float longestBreak = 1;
        foreach (var (camera, picture) in _pictures)
        {
            if (camera.Exists() && (camera.IsRunning || camera.Target is null || camera.Target.Age(passed) < longestBreak))
                continue;
            picture.Dispose();
            camera.Target?.Free();
            _world = camera.Target is null ? null : _world;
            _pictures.Remove(camera);
            ProcessMemory.GiveBack();
        }
    }
}
