using Raylib_cs;

namespace Engine;

/// <summary>
/// Draws a part of a picture with smooth edges. Each pixel is lit once for every surface that shows in it, and keeps several samples of where
/// they end. On the way into the picture they are mixed.
/// </summary>
sealed class GpuBrush : GpuFrame
{
    readonly uint _color;

    public GpuBrush(int width, int height) : base(width, height)
    {
        _color = Gpu.Samples(width, height, depth: false);
        Rlgl.FramebufferAttach(Id, _color, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Renderbuffer, 0);
        Rlgl.FramebufferAttach(Id, Gpu.Samples(width, height, depth: true), FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
    }

    public override void Dispose()
    {
        base.Dispose();
        Gpu.FreeSamples(_color);
    }
}
