using System.Numerics;
using Raylib_cs;

namespace Engine;

sealed class WorldRenderer(GraphicsDevice device) : IDisposable
{
    readonly SunMap _sun = new(2048);
    readonly DrawListCopy _restingCopy = new(), _movingCopy = new();
    ScenePass? _pass;
    GpuTarget? _layer, _work;
    GpuTexture? _contacts;
    int _restingVersion = -1;
    (CameraView, Lighting) _seen;

    public void Draw(in CameraView view, Lighting lighting, DrawList resting, DrawList moving, Bounds casters, int width, int height)
    {
        _pass ??= new(device, _sun);
        _restingCopy.Update(resting);
        _movingCopy.Update(moving);
        if (_layer is null || _layer.Width != width || _layer.Height != height)
        {
            _layer?.Dispose();
            _work?.Dispose();
            _layer = new(width, height);
            _work = new(width, height);
            _seen = default;
        }
        var changed = _restingVersion != resting.Version;
        if (changed)
        {
            _restingVersion = resting.Version;
            var map = new ContactMap(new(casters.Min.X, casters.Min.Z), new(casters.Size.X, casters.Size.Z));
            foreach (var group in resting.Groups)
                if (group.Material.CastsShadow)
                    map.Add(group);
            _contacts?.Dispose();
            _contacts = GpuTexture.LoadPairs(map.Finish(), map.Width, map.Height);
            _pass.UseContacts(map, _contacts);
        }
        if (changed || !_sun.Fits(view, lighting.ToSun))
        {
            _sun.Fit(view, lighting.ToSun, casters);
            _pass.OpenDepth();
            _restingCopy.Draw(resting, _pass);
        }
        if (changed || _seen != (view, lighting))
        {
            _seen = (view, lighting);
            device.Open(_layer);
            device.Clear(lighting.Background);
            _pass.Open(view, lighting, true);
            _restingCopy.Draw(resting, _pass);
        }
        Gpu.Copy(_layer, _work!);
        device.Open(_work);
        _pass.Open(view, lighting, false);
        _movingCopy.Draw(moving, _pass);

        device.Open(null);
        Gpu.DepthTest(false);
        var program = device.Program("screen_copy");
        program.Set("turned", 1);
        program.Set("texture0", _work!.Color);
        device.Fill();
    }

    public void Dispose()
    {
    }
}
