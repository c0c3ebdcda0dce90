using System.Collections.Concurrent;
using Raylib_cs;
using SkiaSharp;

namespace Engine;

/// <summary>A texture's copy on the graphics card.</summary>
sealed unsafe class GpuTexture : IDisposable
{
    readonly ConcurrentQueue<Action> _released = Gpu.Released;
    bool _isReusable, _hasMipmaps;

    GpuTexture(uint id, int width, int rows) => (Id, Width, Rows) = (id, width, rows);

    GpuTexture(void* pixels, int width, int rows, PixelFormat format = PixelFormat.UncompressedR8G8B8A8)
        : this(Rlgl.LoadTexture(pixels, width, rows, format, 1), width, rows) { }

    ~GpuTexture() => Release();

    public uint Id { get; }
    public int Width { get; }
    public int Rows { get; }
    public bool IsFreed { get; private set; }

    /// <summary>Whether the smaller sizes are still to be filled, before the texture is shown.</summary>
    public bool LacksMipmaps { get; set; }

    public static GpuTexture Empty(int width, int height, PixelFormat format = PixelFormat.UncompressedR8G8B8A8)
    {
        var result = new GpuTexture(null, width, height, format);
        result.Sample(mipmaps: false, repeat: false);
        return result;
    }

    /// <param name="old">The copy of a texture that has grown since. Of a sheet, it has the only pixels.</param>
    /// <param name="finish">Where the processor draws: waits until it has.</param>
    public static GpuTexture Load(Texture texture, GpuTexture? old, Action? finish)
    {
        using var made = texture.Unpack?.Invoke();
        var pixels = (texture.Pixels ?? made)?.GetPixels() ?? 0;
        // Read once: while a level is built, another thread paints signs, and their sheet grows.
        var rows = texture.Rows;
        var result = new GpuTexture(RoomFor(texture, rows), texture.Width, rows) { _isReusable = true, _hasMipmaps = texture.Mipmaps };
        if (pixels != 0)
            result.Write((void*)pixels, 0, result.Rows);
        else if (texture.IsSheet)
            result.TakeOver(old, finish);
        old?.Dispose();
        texture.Freed += result.Release;
        result.Sample(texture.Mipmaps, texture.Repeat);
        return result;
    }

    /// <summary>Two channels, read as red and alpha.</summary>
    public static GpuTexture EmptyPairs(int width, int height) => Empty(width, height, PixelFormat.UncompressedGrayAlpha);

    /// <summary>Four channels.</summary>
    public static GpuTexture LoadPixels(ReadOnlySpan<byte> pixels, int width, int height)
    {
        fixed (byte* data = pixels)
        {
            var result = new GpuTexture(data, width, height);
            result.Sample(mipmaps: false, repeat: false);
            return result;
        }
    }

    public void UpdatePairs(ReadOnlySpan<byte> pairs, SKRectI area)
    {
        fixed (byte* data = pairs)
            Rlgl.UpdateTexture(Id, area.Left, area.Top, area.Width, area.Height, PixelFormat.UncompressedGrayAlpha, data);
    }

    public void Take(IReadOnlyList<(SKPointI Corner, SKBitmap Pixels)> stamps)
    {
        foreach (var (corner, piece) in stamps)
        {
            Rlgl.UpdateTexture(Id, corner.X, corner.Y, piece.Width, piece.Height, PixelFormat.UncompressedR8G8B8A8, (void*)piece.GetPixels());
            piece.Dispose();
        }
    }

    /// <summary>To be called after each change.</summary>
    /// <param name="finish">Where the processor draws: waits until it has.</param>
    public void FillMipmaps(Action? finish)
    {
        int levels;
        if (finish is null)
            Rlgl.GenTextureMipmaps(Id, Width, Rows, PixelFormat.UncompressedR8G8B8A8, &levels);
        else
            Gpu.FillMipmaps(Id, Width, Rows, finish);
    }

    public SKBitmap Read()
    {
        var result = Texture.Blank(Width, Rows);
        var data = Rlgl.ReadTexturePixels(Id, Width, Rows, PixelFormat.UncompressedR8G8B8A8);
        var size = (long)Width * Rows * 4;
        Buffer.MemoryCopy(data, (void*)result.GetPixels(), size, size);
        Raylib.MemFree(data);
        return result;
    }

    /// <summary>Frees it in the window's next frame. Can be called on any thread.</summary>
    public void Release() => _released.Enqueue(Dispose);

    public void Dispose()
    {
        if (IsFreed)
            return;
        IsFreed = true;
        if (_isReusable)
            Gpu.Spare.Keep(Id, Width, Rows, _hasMipmaps);
        else
            Rlgl.UnloadTexture(Id);
        GC.SuppressFinalize(this);
    }

    void Write(void* pixels, int top, int rows) => Rlgl.UpdateTexture(Id, 0, top, Width, rows, PixelFormat.UncompressedR8G8B8A8, pixels);

    /// <summary>What an earlier copy shows; below it, a sheet is white.</summary>
    void TakeOver(GpuTexture? old, Action? finish)
    {
        var known = old?.Rows ?? 0;
        using (var white = Texture.Blank(Width, Rows - known))
        {
            white.Erase(SKColors.White);
            Write((void*)white.GetPixels(), known, white.Height);
        }
        if (old is null)
            return;
        // In a queue behind other passes, the copy would keep the old picture in memory.
        finish?.Invoke();
        Gpu.CopyRows(old.Id, Id, Width, known);
        finish?.Invoke();
    }

    /// <summary>For all sizes, if it has several. The smaller ones are filled by <see cref="FillMipmaps"/>.</summary>
    static uint RoomFor(Texture texture, int rows) => Gpu.Spare.Take(texture.Width, rows, texture.Mipmaps)
        ?? Rlgl.LoadTexture(null, texture.Width, rows, PixelFormat.UncompressedR8G8B8A8, texture.Mipmaps ? Gpu.MipmapsOf(texture.Width, rows) : 1);

    void Sample(bool mipmaps, bool repeat)
    {
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, mipmaps ? Rlgl.TEXTURE_FILTER_MIP_LINEAR : Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        var wrap = repeat ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP;
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, wrap);
    }
}
