using Raylib_cs;

namespace Engine;

/// <summary>What the graphics card can draw into, with depth.</summary>
abstract class GpuFrame(int width, int height) : IDisposable
{
    public uint Id { get; } = Rlgl.LoadFramebuffer();
    public int Width => width;
    public int Height => height;

    /// <summary>The depth goes with the frame that it belongs to.</summary>
    public virtual void Dispose() => Rlgl.UnloadFramebuffer(Id);
}

/// <summary>A picture on the graphics card. Its first row is the top one, as in textures.</summary>
sealed class GpuTarget : GpuFrame
{
    public GpuTarget(int width, int height) : base(width, height)
    {
        Color = GpuTexture.Empty(width, height);
        Rlgl.FramebufferAttach(Id, Color.Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Depth = Gpu.Depths(width, height);
        Rlgl.FramebufferAttach(Id, Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    public GpuTexture Color { get; }
    public uint Depth { get; }

    /// <summary>Whether the colours belong to a texture, which then frees them: it may be shown for longer than this target exists.</summary>
    public bool IsShown { get; set; }

    public override void Dispose()
    {
        base.Dispose();
        if (!IsShown)
            Color.Dispose();
    }
}
