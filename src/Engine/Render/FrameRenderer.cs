using System.Numerics;

namespace Engine;

/// <summary>Draws a running game into its window: what each camera sees, and the interface over it.</summary>
public sealed class FrameRenderer(Window window, Runtime runtime) : IDisposable
{
    const int WorldShadows = 2048, TextureShadows = 1024;

    readonly Dictionary<Camera, CameraPicture> _pictures = [];
    readonly List<Camera> _order = [];

    /// <summary>Pixels drawn for each one shown, along both axes. 2 smooths the edges of what moves and costs four times as much.</summary>
    public int Detail { get; set; } = 1;

    /// <summary>Finishes every frame completely, as pictures taken of the game need it.</summary>
    public bool Patient { get; set; }

    /// <summary>Draws all that can be seen now. The window shows it when it is presented.</summary>
    public void Draw()
    {
        var world = runtime.World;
        world.Screen = new(window.Width, window.Height);
        Gpu.FreeReleased();
        DropUnused(world);

        _order.Clear();
        _order.AddRange(world.Cameras);
        _order.Sort(static (a, b) => (a.Target is null).CompareTo(b.Target is null) is var kind and not 0 ? kind : a.Order.CompareTo(b.Order));
        window.Device.Open(null);
        window.Device.Clear(Color.Black);
        foreach (var camera in _order)
            Draw(world, camera);
        window.Device.Open(null);
        foreach (var batch in world.Overlays)
            window.Device.Draw(batch);
    }

    public void Dispose()
    {
        foreach (var picture in _pictures.Values)
            picture.Dispose();
        _pictures.Clear();
    }

    void Draw(RenderWorld world, Camera camera)
    {
        if (!_pictures.TryGetValue(camera, out var picture))
            _pictures[camera] = picture = new(window.Device, camera.Target is null ? WorldShadows : TextureShadows);
        var lighting = camera.Lighting ?? world.LightingNow;
        var now = runtime.Clock.UnscaledTime;
        if (camera.Target is { } texture)
        {
            window.Device.Show(picture.Draw(world, camera, lighting, now, texture.Width, texture.Height, hurry: true), texture);
            return;
        }
        var shown = picture.Draw(world, camera, lighting, now, window.Width * Detail, window.Height * Detail, Patient);
        window.Device.Open(null);
        window.Device.Copy(shown, over: camera.Backdrop == Backdrop.None);
    }

    void DropUnused(RenderWorld world)
    {
        foreach (var (camera, picture) in _pictures)
        {
            if (camera.Exists() && (camera.IsRunning || camera.Target is null))
                continue;
            picture.Dispose();
            _pictures.Remove(camera);
        }
    }
}
