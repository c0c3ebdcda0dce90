using System.Numerics;

namespace Engine;

/// <summary>The picture of one camera: what rests is kept, what moves is drawn over it in every frame.</summary>
sealed class CameraPicture : IDisposable
{
    readonly GraphicsDevice _device;
    readonly Sight _sight = new();
    readonly Shadows _shadows;
    readonly ScenePass _pass;
    readonly SortedPass _sorted;
    KeptPicture? _kept;
    GpuTarget? _picture;
    CameraView _camera;
    Lighting? _lighting;

    public CameraPicture(GraphicsDevice device, int shadowSize)
    {
        _device = device;
        _shadows = new(device, _sight.Resting, shadowSize);
        _pass = new(device, _shadows);
        _sorted = new(device, _pass);
    }

    /// <summary>False while parts are still drawn in the simple way.</summary>
    public bool IsFine => _kept?.IsFine == true;

    /// <param name="hurry">Finishes everything in this frame.</param>
    public GpuTarget Draw(Runtime game, Camera camera, int width, int height, bool hurry)
    {
        var lighting = camera.Lighting ?? game.World.LightingNow;
        Resize(width, height);
        var background = Background(camera, lighting);
        if (!camera.View.LooksLike(_camera) || lighting != _lighting || background != _kept!.Background)
        {
            (_camera, _lighting, _kept!.Background) = (camera.View, lighting, background);
            _kept.ForgetAll();
        }
        _sight.Look(game.World, _camera, camera.Layers, game.Clock.UnscaledTime, keepAll: camera.Target is not null);
        if (_shadows.Update(_camera, lighting) is { } changed)
            _kept.Forget(changed, _camera);
        _kept.Update(_camera, lighting, hurry);

        Gpu.Copy(_kept.Picture, _picture!);
        _device.Open(_picture);
        _pass.Below = _kept.Picture;
        _pass.Draw(_sight.Shadows, _camera, _camera.ViewProjection, lighting, fine: false);
        _pass.Draw(_sight.Moving, _camera, _camera.ViewProjection, lighting, fine: false);
        _sorted.Draw(_sight.Sorted, _camera, lighting);
        return _picture!;
    }

    public void Dispose()
    {
        _kept?.Dispose();
        _picture?.Dispose();
        _pass.Dispose();
        _shadows.Dispose();
    }

    void Resize(int width, int height)
    {
        if (_picture is not null && _picture.Width == width && _picture.Height == height)
            return;
        _kept?.Dispose();
        _picture?.Dispose();
        _kept = new(_device, _sight.Resting, _pass, width, height);
        _picture = new(width, height);
    }

    static Color Background(Camera camera, Lighting lighting) => camera.Backdrop switch
    {
        Backdrop.Sky => lighting.Background,
        Backdrop.Color => camera.BackdropColor,
        _ => Color.Clear,
    };
}
