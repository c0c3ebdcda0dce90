using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The few calls to the graphics library that need more than a name.</summary>
static unsafe partial class Gpu
{
    const uint ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9;
    const int Renderbuffer = 0x8D41, Depth24 = 0x81A6;
    const int Colors = 0x4000, ColorAndDepth = 0x4100;
    const int Front = 0, Back = 1;

    /// <summary>Looked up anew for each window, which may have another driver.</summary>
    static nint _bufferData;

    /// <summary>Puts everything at half depth, where nothing is cut off.</summary>
    public static readonly Matrix4x4 Flat = new(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, .5f, 1);

    /// <summary>From depths of 0 to 1 to those of the graphics card.</summary>
    public static Matrix4x4 ClipSpace(bool upsideDown) => new(1, 0, 0, 0, 0, upsideDown ? -1 : 1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);

    /// <summary>
    /// Calls that free things on the graphics card, made in the open window's next frame: finalizers run on a thread that the graphics card
    /// doesn't know. Each window has its own queue, as the next one gives the same numbers to other things.
    /// </summary>
    public static ConcurrentQueue<Action> Released { get; private set; } = [];

    /// <summary>Freed textures of this window, which new ones of the same size can take over.</summary>
    public static SpareTextures Spare { get; private set; } = new();

    public static void FreeReleased()
    {
        while (Released.TryDequeue(out var free))
            free();
        Spare.Age();
    }

    /// <summary>The window closes, and takes all that is left with it.</summary>
    public static void ForgetReleased() => (Released, Spare, _bufferData) = ([], new(), 0);

    /// <summary>
    /// Gives a buffer its whole content in new memory. The graphics card may still be drawing from the old one, and some drivers would wait until
    /// that is done.
    /// </summary>
    public static void Refill<T>(uint buffer, ReadOnlySpan<T> content) where T : unmanaged
    {
        const int arrayBuffer = 0x8892, streamDraw = 0x88E0;
        if (_bufferData == 0)
            _bufferData = FindCall("BufferData");
        Rlgl.EnableVertexBuffer(buffer);
        fixed (T* pointer = content)
            ((delegate* unmanaged<int, nint, void*, int, void>)_bufferData)(arrayBuffer, content.Length * sizeof(T), pointer, streamDraw);
    }

    public static void Copy(GpuTarget from, GpuTarget to) => Copy(from, from.Width, from.Height, to, 0, 0);

    /// <summary>Copies the upper left part of a frame into another.</summary>
    public static void Copy(GpuFrame from, int width, int height, GpuTarget to, int left, int top)
    {
        Rlgl.DisableScissorTest();
        Rlgl.BindFramebuffer(ReadFramebuffer, from.Id);
        Rlgl.BindFramebuffer(DrawFramebuffer, to.Id);
        BlitFramebuffer(0, 0, width, height, left, top, left + width, top + height, ColorAndDepth);
        Rlgl.BindFramebuffer(ReadFramebuffer, 0);
        Rlgl.BindFramebuffer(DrawFramebuffer, 0);
    }

    /// <summary>Puts a picture as large as the window into it. That takes no shader.</summary>
    public static void Show(GpuTexture picture)
    {
        var frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(frame, picture.Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.DisableScissorTest();
        Rlgl.BindFramebuffer(ReadFramebuffer, frame);
        Rlgl.BindFramebuffer(DrawFramebuffer, 0);
        BlitFramebuffer(0, 0, picture.Width, picture.Rows, 0, picture.Rows, picture.Width, 0, Colors);
        Rlgl.BindFramebuffer(ReadFramebuffer, 0);
        Rlgl.UnloadFramebuffer(frame);
    }

    /// <summary>
    /// Fills the smaller sizes of a picture that already has room for them, one by one. All at once, a processor that draws would queue a
    /// pass for each size, and every queued pass keeps the whole picture in memory, even when it has been replaced.
    /// </summary>
    public static void FillMipmaps(uint texture, int width, int height, Action finish)
    {
        using var copier = new Copier();
        finish();
        for (var level = 1; level < MipmapsOf(width, height); level++)
        {
            int w = Math.Max(1, width >> level - 1), h = Math.Max(1, height >> level - 1);
            copier.Copy(texture, level - 1, w, h, texture, level, Math.Max(1, w / 2), Math.Max(1, h / 2));
            finish();
        }
    }

    /// <summary>Copies the first rows of a picture to those of another, which is as wide.</summary>
    public static void CopyRows(uint from, uint to, int width, int rows)
    {
        using var copier = new Copier();
        copier.Copy(from, 0, width, rows, to, 0, width, rows);
    }

    /// <summary>The number of sizes from the picture itself down to a single pixel.</summary>
    public static int MipmapsOf(int width, int height) => BitOperations.Log2((uint)Math.Max(width, height)) + 1;

    public static void Apply(Blend blend)
    {
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendFactors(Rlgl.ONE, blend == Blend.Add ? Rlgl.ONE : Rlgl.ONE_MINUS_SRC_ALPHA, blend == Blend.Darken ? Rlgl.MIN : Rlgl.FUNC_ADD);
        Rlgl.SetBlendMode(BlendMode.Custom);
    }

    public static void DepthTest(bool on)
    {
        if (on)
            Rlgl.EnableDepthTest();
        else
            Rlgl.DisableDepthTest();
    }

    public static void DepthWrite(bool on)
    {
        if (on)
            Rlgl.EnableDepthMask();
        else
            Rlgl.DisableDepthMask();
    }

    /// <summary>Which side of a triangle is left out. Mirrored pictures and mirrored objects turn their triangles round.</summary>
    public static void CullBack(bool mirrored) => Rlgl.SetCullFace(mirrored ? Front : Back);

    /// <summary>Whether the processor does the work of a graphics card.</summary>
    public static bool IsSoftware
    {
        get
        {
            const int renderer = 0x1F01;
            return FindCall("GetString") is not 0 and var ask
                && Marshal.PtrToStringUTF8(((delegate* unmanaged<int, nint>)ask)(renderer))?.Contains("llvmpipe") == true;
        }
    }

    /// <summary>The longest side that a picture can have.</summary>
    public static int LongestSide
    {
        get
        {
            const int maxTextureSize = 0x0D33;
            int result;
            ((delegate* unmanaged<int, int*, void>)FindCall("GetIntegerv"))(maxTextureSize, &result);
            return result;
        }
    }

    /// <summary>A call without arguments that the graphics library keeps to itself, if it can be found.</summary>
    public static Action? Find(string name) => FindCall(name) is not 0 and var call ? () => ((delegate* unmanaged<void>)call)() : null;

    /// <summary>A square of depths in 16 bits, which is half of what the graphics library makes.</summary>
    public static uint CoarseDepths(int size) => Depths(size, size, 0x81A5);

    /// <summary>Depths that can be copied from <see cref="Samples"/>.</summary>
    public static uint Depths(int width, int height) => Depths(width, height, Depth24);

    static uint Depths(int width, int height, int format)
    {
        const int texture2D = 0x0DE1, depth = 0x1902, unsignedInt = 0x1405;
        var texture = Rlgl.LoadTextureDepth(1, 1, false);
        Rlgl.EnableTexture(texture);
        ((delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void>)FindCall("TexImage2D"))(
            texture2D, 0, format, width, height, 0, depth, unsignedInt, null);
        Rlgl.DisableTexture();
        return texture;
    }

    /// <summary>Room for several samples of each pixel.</summary>
    public static uint Samples(int width, int height, bool depth)
    {
        const int samples = 4, rgba8 = 0x8058;
        uint room;
        ((delegate* unmanaged<int, uint*, void>)FindCall("GenRenderbuffers"))(1, &room);
        ((delegate* unmanaged<int, uint, void>)FindCall("BindRenderbuffer"))(Renderbuffer, room);
        ((delegate* unmanaged<int, int, int, int, int, void>)FindCall("RenderbufferStorageMultisample"))(Renderbuffer, samples, depth ? Depth24 : rgba8, width, height);
        ((delegate* unmanaged<int, uint, void>)FindCall("BindRenderbuffer"))(Renderbuffer, 0);
        return room;
    }

    public static void FreeSamples(uint room) => ((delegate* unmanaged<int, uint*, void>)FindCall("DeleteRenderbuffers"))(1, &room);

    /// <summary>Strict drivers, as on macOS, draw nothing into a frame that has depths only until they are told so.</summary>
    public static void ExpectNoColors(uint frame)
    {
        const int none = 0;
        var active = Rlgl.GetActiveFramebuffer();
        Rlgl.EnableFramebuffer(frame);
        foreach (var name in (string[])["DrawBuffer", "ReadBuffer"])
            if (FindCall(name) is not 0 and var call)
                ((delegate* unmanaged<int, void>)call)(none);
        Rlgl.EnableFramebuffer(active);
    }

    static nint FindCall(string name) =>
        NativeLibrary.TryGetExport(NativeLibrary.Load("raylib", typeof(Raylib).Assembly, null), "glad_gl" + name, out var call) ? *(nint*)call : 0;

    [LibraryImport("raylib", EntryPoint = "rlBlitFramebuffer")]
    private static partial void BlitFramebuffer(
        int fromX, int fromY, int fromWidth, int fromHeight, int toX, int toY, int toWidth, int toHeight, int mask);

    /// <summary>Copies from picture to picture. In the end it restores the settings that it has changed.</summary>
    sealed class Copier : IDisposable
    {
        const int Cut = 0x0C11, Smoothly = 0x2601;

        readonly bool _isCut = ((delegate* unmanaged<int, byte>)FindCall("IsEnabled"))(Cut) != 0;
        readonly delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void> _blit =
            (delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void>)FindCall("BlitFramebuffer");
        readonly uint _target = Rlgl.GetActiveFramebuffer(), _from = Rlgl.LoadFramebuffer(), _to = Rlgl.LoadFramebuffer();

        public Copier() => Rlgl.DisableScissorTest();

        public void Copy(uint from, int fromLevel, int width, int height, uint to, int toLevel, int toWidth, int toHeight)
        {
            Rlgl.FramebufferAttach(_from, from, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, fromLevel);
            Rlgl.FramebufferAttach(_to, to, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, toLevel);
            Rlgl.BindFramebuffer(ReadFramebuffer, _from);
            Rlgl.BindFramebuffer(DrawFramebuffer, _to);
            _blit(0, 0, width, height, 0, 0, toWidth, toHeight, Colors, Smoothly);
        }

        public void Dispose()
        {
            Rlgl.UnloadFramebuffer(_from);
            Rlgl.UnloadFramebuffer(_to);
            Rlgl.EnableFramebuffer(_target);
            if (_isCut)
                Rlgl.EnableScissorTest();
        }
    }
}
