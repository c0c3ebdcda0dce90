using Raylib_cs;

namespace Engine;

/// <summary>A picture on the graphics card that can be drawn into, with depth. Its first row is the top one, as in textures.</summary>
sealed class GpuTarget : IDisposable
{
    public GpuTarget(int width, int height)
    {
        Width = width;
        Height = height;
        Color = GpuTexture.Empty(width, height);
        Id = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(Id, Color.Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Depth = Rlgl.LoadTextureDepth(width, height, false);
        Rlgl.FramebufferAttach(Id, Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    public uint Id { get; }
    public int Width { get; }
    public int Height { get; }
    public GpuTexture Color { get; }
    public uint Depth { get; }

    /// <summary>The colours belong to a texture now, which may be shown longer than anything is drawn into it.</summary>
    public bool IsShown { get; set; }

    /// <summary>The depth goes with the frame that it belongs to.</summary>
    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(Id);
        if (!IsShown)
            Color.Dispose();
    }
}
