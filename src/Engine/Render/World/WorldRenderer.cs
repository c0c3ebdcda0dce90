using System.Numerics;

namespace Engine;

/// <summary>Draws the world as one camera sees it: the kept picture of all that rests, and over it what moves.</summary>
sealed class WorldRenderer : IDisposable
{
    readonly GraphicsDevice _device;
    readonly RestingWorld _world;
    readonly Shadows _shadows;
    readonly ScenePass _pass;
    KeptPicture? _kept;
    GpuTarget? _picture;
    CameraView _camera;
    Lighting? _lighting;

    public WorldRenderer(GraphicsDevice device, RestingWorld world)
    {
        (_device, _world) = (device, world);
        _shadows = new(device, world, 2048);
        _pass = new(device, _shadows);
    }

    public GpuTexture Draw(in CameraView camera, Lighting lighting, DrawList moving, int width, int height, bool hurry = false)
    {
        if (_picture is null || _kept is null || _picture.Width != width || _picture.Height != height)
        {
            _kept?.Dispose();
            _picture?.Dispose();
            _kept = new(_device, _world, _pass, width, height);
            _picture = new(width, height);
        }
        if (!camera.LooksLike(_camera) || lighting != _lighting)
        {
            (_camera, _lighting) = (camera, lighting);
            _kept.ForgetAll();
        }
        if (_shadows.Update(_camera, lighting) is { } changed)
            _kept.Forget(changed, _camera);
        _kept.Update(_camera, lighting, hurry);

        Gpu.Copy(_kept.Picture, _picture);
        _device.Open(_picture);
        _pass.Draw(moving, _camera, _camera.ViewProjection, lighting, fine: false);
        return _picture.Color;
    }

    public void Dispose()
    {
        _kept?.Dispose();
        _picture?.Dispose();
        _pass.Dispose();
        _shadows.Dispose();
    }
}
