using Raylib_cs;

namespace Engine;

/// <summary>
/// Where a part of a picture is drawn that shall have smooth edges. Each pixel is lit once for every surface that shows in it, and keeps several samples of them,
/// which are mixed on the way into the picture.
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
