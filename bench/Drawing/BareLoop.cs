using Engine;

namespace Bench;

/// <summary>Hands the graphics card what a frame of the game consists of, and does nothing else.</summary>
sealed class BareLoop : IDisposable
{
    readonly Window _window;
    readonly SeenWorld _sight;
    readonly CameraView _camera;
    readonly Lighting _lighting;
    readonly Shadows _shadows;
    readonly ScenePass _pass;
    readonly GpuTarget _resting, _picture;

    public BareLoop(Window window, SeenWorld sight, CameraView camera, Lighting lighting)
    {
        (_window, _sight, _camera, _lighting) = (window, sight, camera, lighting);
        _shadows = new(window.Device, sight.Resting, 2048);
        _shadows.Update(camera, lighting);
        _pass = new(window.Device, _shadows);
        (_resting, _picture) = (new(window.Width, window.Height), new(window.Width, window.Height));
        _window.Device.Open(_resting);
        _window.Device.Clear(Color.White);
    }

    public void Frame()
    {
        Gpu.Copy(_resting, _picture);
        _window.Device.Open(_picture);
        (_pass.Below, _pass.Marks) = (_resting, ScenePass.Moving);
        _pass.Draw(_sight.Shadows, _camera, _camera.ViewProjection, _lighting, fine: false);
        _pass.Draw(_sight.Moving, _camera, _camera.ViewProjection, _lighting, fine: false);
        _window.Device.Open(null);
        _window.Device.Copy(_picture, over: false, smooth: true);
        _window.Present();
    }

    public void Dispose()
    {
        _resting.Dispose();
        _picture.Dispose();
        _pass.Dispose();
        _shadows.Dispose();
    }
}
