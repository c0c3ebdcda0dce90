using System.Numerics;

namespace Engine;

/// <summary>Lays a picture over the window out of focus. It is smeared at a small size, where that costs next to nothing.</summary>
sealed class BlurPass(GraphicsDevice device) : IDisposable
{
    const int Height = 256;

    GpuTarget? _small, _smeared;

    public void Draw(GpuTarget picture, float strength)
    {
        var width = Math.Max(1, Height * picture.Width / picture.Height);
        if (_small?.Width != width)
        {
            Dispose();
            (_small, _smeared) = (new(width, Height), new(width, Height));
        }
        Smear(picture, _small, reach: 1);
        Smear(_small, _smeared!, reach: 4);
        device.Open(null);
        // First: a change of blending unbinds shader and textures.
        Gpu.Apply(Blend.Over);
        var program = device.Program("screen_blur");
        program.Set("texture0", _smeared!.Color);
        program.Set("strength", strength);
        device.Fill(over: true);
    }

    public void Dispose()
    {
        _small?.Dispose();
        _smeared?.Dispose();
    }

    /// <param name="reach">In pixels of the small picture.</param>
    void Smear(GpuTarget from, GpuTarget to, float reach)
    {
        device.Open(to);
        var program = device.Program("screen_blur", ShaderVariant.Fine);
        program.Set("texture0", from.Color);
        program.Set("reach", new Vector4(reach / to.Width, reach / to.Height, 0, 0));
        device.Fill();
    }
}
