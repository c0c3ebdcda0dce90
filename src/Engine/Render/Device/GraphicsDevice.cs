using System.Numerics;
using System.Runtime.CompilerServices;
using Raylib_cs;
using SkiaSharp;

namespace Engine;

/// <summary>Draws meshes and flat pictures, and keeps their copies on the graphics card as long as the originals live.</summary>
public sealed class GraphicsDevice : IDisposable
{
    /// <summary>Seconds out of sight after which a picture that can be unpacked again goes.</summary>
    const float LongestUnseen = 20;

    /// <summary>
    /// Seconds without use after which a shader is freed, and a model whose window has closed. Where the processor draws, each of these
    /// holds more than a megabyte.
    /// </summary>
    const float LongestUnused = 60;

    /// <summary>Seconds without a new shader after which none is likely to come soon.</summary>
    const float CompilerRest = 5;

    /// <summary>
    /// Changes of shader or picture that may be queued where the processor draws. The driver copies all settings for each, some 16 kB, and
    /// never gives back the memory of the longest queue.
    /// </summary>
    const int MostWaiting = 100;

    /// <summary>Pixels along each side of <see cref="Brush"/>: a portrait fits on it.</summary>
    public const int BrushSize = 384;

    static readonly Material Plain = new("ui_plain");

    readonly ConditionalWeakTable<Mesh, GpuMesh> _meshes = [];
    readonly ConditionalWeakTable<Texture, GpuTexture> _textures = [];
    readonly ConditionalWeakTable<QuadBatch, GpuBatch> _batches = [];
    readonly List<Texture> _unpacked = [];
    readonly List<(Mesh Mesh, GpuMesh Copy)> _unpackedMeshes = [];
    readonly Dictionary<(string Name, ShaderVariant Variant), GpuProgram> _programs = [];
    readonly string _shaders = Path.Combine(AssetLibrary.Folder, "shaders");
    readonly uint _quadIndices = GpuBatch.MakeIndices();
    readonly uint _noVertices = Rlgl.LoadVertexArray();
    readonly Texture _white = Texture.Draw("white", 4, 4, canvas => canvas.Clear(SKColors.White));
    readonly Texture _nothing = Texture.Draw("nothing", 4, 4, _ => { });
    readonly Window _window;

    /// <summary>
    /// Waits until everything that is queued is drawn. Only where the processor draws: there each queued pass keeps its memory and all
    /// pictures that it reads.
    /// </summary>
    readonly Action? _finish = Gpu.IsSoftware ? Gpu.Find("Finish") : null;

    /// <summary>Frees the shader compiler, which takes megabytes where the processor draws. It comes back by itself for the next shader.</summary>
    readonly Action? _releaseCompiler = Gpu.IsSoftware ? Gpu.Find("ReleaseShaderCompiler") : null;

    int _passes, _waiting;
    float? _sinceCompiling;
    GpuBrush? _brush;
    float _brushSecondsUnused;

    internal GraphicsDevice(Window window)
    {
        _window = window;
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
    }

    /// <summary>The time in seconds for materials that move.</summary>
    internal float Time { get; set; }

    /// <summary>Where drawing goes: a picture, or the window when there is none.</summary>
    internal GpuFrame? Target { get; private set; }

    internal void Open(GpuFrame? target)
    {
        if (target != Target)
            Finish();
        Target = target;
        if (target is null)
            Rlgl.DisableFramebuffer();
        else
            Rlgl.EnableFramebuffer(target.Id);
        Rlgl.Viewport(0, 0, target?.Width ?? _window.Width, target?.Height ?? _window.Height);
        Rlgl.DisableScissorTest();
    }

    /// <summary>Draws into a part of a picture only.</summary>
    internal void Open(GpuFrame target, int x, int y, int width, int height)
    {
        Open(target);
        Rlgl.Viewport(x, y, width, height);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(x, y, width, height);
    }

    /// <summary>Copies colours and depth.</summary>
    internal void Copy(GpuTarget from, GpuTarget to)
    {
        Finish();
        Gpu.Copy(from, to);
    }

    /// <summary>Puts what was drawn with a brush into its place.</summary>
    internal void Copy(GpuBrush from, GpuTarget to, int left, int top, int width, int height)
    {
        Finish();
        Gpu.Copy(from, width, height, to, left, top);
    }

    internal void Clear(Color color)
    {
        var packed = QuadCorner.Tint(color);
        Gpu.DepthWrite(true);
        Rlgl.ClearColor((byte)packed, (byte)(packed >> 8), (byte)(packed >> 16), (byte)(packed >> 24));
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>A square on which pictures that must be complete within a frame are drawn, part by part. All of them share it.</summary>
    internal GpuBrush Brush
    {
        get
        {
            _brushSecondsUnused = 0;
            return _brush ??= new(BrushSize, BrushSize);
        }
    }

    /// <summary>A number that no earlier walk over the scene had.</summary>
    internal int NextPass() => ++_passes;

    /// <summary>
    /// A camera's matrix as the graphics card wants it for the present target: depth from -1 to 1, and upside down for
    /// pictures, which are kept top row first.
    /// </summary>
    internal Matrix4x4 ToTarget(in Matrix4x4 view) => view * Gpu.ClipSpace(Target is not null);

    internal GpuProgram Program(string name, ShaderVariant variant = 0)
    {
        if (!_programs.TryGetValue((name, variant), out var program))
        {
            _programs[(name, variant)] = program = new(_shaders, name, variant);
            _sinceCompiling = 0;
        }
        program.SecondsUnused = 0;
        if (++_waiting > MostWaiting)
            Finish();
        program.Use();
        return program;
    }

    internal GpuMesh Get(Mesh mesh)
    {
        if (!_meshes.TryGetValue(mesh, out var copy))
        {
            _meshes.Add(mesh, copy = new(mesh));
            if (mesh.IsPacked)
                _unpackedMeshes.Add((mesh, copy));
        }
        copy.SecondsUnused = 0;
        return copy;
    }

    /// <param name="later">Leaves its smaller sizes for the next call, as it isn't shown yet.</param>
    internal GpuTexture Get(Texture? texture, bool later = false)
    {
        texture ??= _white;
        // Before looking at its rows: a stamp may come from another thread, right after the row that it belongs to.
        var stamps = texture.TakeStamps();
        if (texture is { Pixels: null, Unpack: null, IsSheet: false } && stamps.Count == 0 && !(_textures.TryGetValue(texture, out var shown) && !shown.IsFreed))
            (texture.IsAwaited, texture) = (true, _nothing);
        texture.SecondsUnseen = 0;
        if (!_textures.TryGetValue(texture, out var copy) || copy.Rows < texture.Rows)
        {
            _textures.AddOrUpdate(texture, copy = GpuTexture.Load(texture, copy, _finish));
            if (texture.Unpack is not null)
                _unpacked.Add(texture);
        }
        else if (stamps.Count == 0 && !copy.LacksMipmaps)
            return copy;
        if (stamps.Count > 0)
            copy.Take(stamps);
        copy.LacksMipmaps = texture.Mipmaps && later;
        if (texture.Mipmaps && !later)
            copy.FillMipmaps(_finish);
        return copy;
    }

    /// <summary>Sends one missing texture of a material to the graphics card, and answers whether any was missing.</summary>
    internal bool Bring(Material material)
    {
        foreach (var texture in material.Textures.Values)
        {
            var isPainted = texture is not { Pixels: null, Unpack: null, IsSheet: false, Completing: null };
            var isThere = _textures.TryGetValue(texture, out var copy) && copy.Rows >= texture.Rows;
            if (!isPainted || isThere && !copy!.LacksMipmaps)
                continue;
            Get(texture, later: !isThere);
            return true;
        }
        return false;
    }

    /// <summary>Frees what can be unpacked or made again and hasn't been seen for a while.</summary>
    /// <param name="passed">Seconds since the last time.</param>
    internal void DropUnseen(float passed)
    {
        for (var i = _unpacked.Count - 1; i >= 0; i--)
        {
            var texture = _unpacked[i];
            if (texture.Age(passed) < LongestUnseen)
                continue;
            texture.Free();
            _textures.Remove(texture);
            _unpacked.RemoveAt(i);
        }
        for (var i = _unpackedMeshes.Count - 1; i >= 0; i--)
        {
            var (mesh, copy) = _unpackedMeshes[i];
            if ((copy.SecondsUnused += passed) < LongestUnused)
                continue;
            copy.Dispose();
            _meshes.Remove(mesh);
            _unpackedMeshes.RemoveAt(i);
        }
        if ((_brushSecondsUnused += passed) > LongestUnseen)
        {
            _brush?.Dispose();
            _brush = null;
        }
        if (_releaseCompiler is null)
            return;
        DropPrograms(unusedFor: LongestUnused, passed);
        if ((_sinceCompiling += passed) > CompilerRest)
        {
            _releaseCompiler();
            _sinceCompiling = null;
        }
    }

    /// <summary>Frees the shaders of the last level, which are those that the last frame didn't use.</summary>
    internal void FreeUnused()
    {
        if (_releaseCompiler is not null)
            DropPrograms(unusedFor: float.Epsilon);
    }

    /// <summary>Lets materials and widgets show what was drawn into a target.</summary>
    internal void Show(GpuTarget target, Texture texture)
    {
        if (_textures.TryGetValue(texture, out var shown) && shown == target.Color)
            return;
        shown?.Dispose();
        target.IsShown = true;
        texture.Freed += target.Color.Release;
        _textures.AddOrUpdate(texture, target.Color);
    }

    /// <summary>Gives the shader the values and textures of a material.</summary>
    internal void Apply(Material material, GpuProgram program)
    {
        program.Reset(Get(_white));
        program.Set("time", Time);
        foreach (var (name, value) in material.Values)
            program.Set(name, value);
        foreach (var (name, texture) in material.Textures)
        {
            // Fetched only once. If another thread makes the picture higher in between, a second call returns a new copy and frees the first,
            // and the shader would show black.
            var copy = Get(texture);
            program.Set(name, copy);
            if (name == "texture0" && copy.Rows < texture.Height)
                program.Set("uvStretch", texture.Height / (float)copy.Rows);
        }
    }

    /// <summary>Shows a picture in the whole window.</summary>
    /// <param name="over">Leaves what is there where the picture is empty.</param>
    /// <param name="smooth">Softens the steps along edges. The picture has to be as large as the window.</param>
    internal void Copy(GpuTarget picture, bool over, bool smooth)
    {
        Program("screen_copy", smooth ? ShaderVariant.Fine : 0).Set("texture0", picture.Color);
        Fill(over: over);
    }

    /// <summary>Runs the shader in use once for every pixel of the target.</summary>
    internal void Fill(bool over = false)
    {
        Gpu.DepthTest(false);
        Rlgl.DisableBackfaceCulling();
        if (over)
            Gpu.Apply(Blend.Over);
        else
            Rlgl.DisableColorBlend();
        Rlgl.EnableVertexArray(_noVertices);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Draws flat pictures over what is there, in their order.</summary>
    public void Draw(QuadBatch batch)
    {
        Rlgl.DisableBackfaceCulling();
        Draw(batch, batch.View * Gpu.Flat * ToTarget(Matrix4x4.Identity), 0, batch.Runs.Length, depth: false);
    }

    /// <summary>Draws some of the runs of a batch that stands in the world, hidden by what is nearer.</summary>
    internal void DrawInWorld(QuadBatch batch, int from, int to)
    {
        Rlgl.DisableBackfaceCulling();
        Draw(batch, ToTarget(batch.View), from, to, depth: true);
    }

    void Draw(QuadBatch batch, in Matrix4x4 view, int from, int to, bool depth)
    {
        // What is flat hides nothing: a later picture may lie behind it and still belong over it.
        Gpu.DepthWrite(false);
        var copy = _batches.GetValue(batch, _ => new());
        Material? current = null;
        for (var i = from; i < to; i++)
        {
            var run = batch.Runs[i];
            var material = run.Material ?? Plain;
            if (material != current)
            {
                // A change of blending unbinds the vertices.
                Gpu.Apply(material.Blend);
                copy.Open(batch, _quadIndices);
                Gpu.DepthTest(depth && material.DepthTest);
            }
            current = material;
            var program = Program(material.Shader, run.Clip switch
            {
                { Shape: not null } => ShaderVariant.Clip | ShaderVariant.Mask,
                var clip => clip == QuadClip.None ? 0 : ShaderVariant.Clip,
            });
            program.Set("view", view);
            Apply(material, program);
            program.Set("texture0", Get(run.Texture ?? material.Texture));
            if (run.Clip != QuadClip.None)
                Apply(run.Clip, program);
            copy.Draw(run.First, run.Count);
        }
        Rlgl.DisableVertexArray();
    }

    /// <summary>What the window shows after all that was drawn in this frame.</summary>
    public unsafe SKBitmap Capture()
    {
        int width = _window.Width, height = _window.Height;
        var data = Rlgl.ReadScreenPixels(width, height);
        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var size = (long)width * height * 4;
        Buffer.MemoryCopy(data, (void*)picture.GetPixels(), size, size);
        Raylib.MemFree(data);
        return picture;
    }

    /// <summary>What a camera drew into a texture.</summary>
    public SKBitmap Capture(Texture texture) => Get(texture).Read();

    public void Dispose()
    {
        foreach (var (texture, copy) in _textures)
            if (texture.IsSheet && !copy.IsFreed)
                texture.Restore(copy.Read());
        foreach (var program in _programs.Values)
            program.Dispose();
        Gpu.ForgetReleased();
    }

    /// <summary>To be called before a pass that doesn't begin with <see cref="Open(GpuFrame?)"/>.</summary>
    internal void Finish()
    {
        _finish?.Invoke();
        _waiting = 0;
    }

    void DropPrograms(float unusedFor, float passed = 0)
    {
        foreach (var (key, program) in _programs)
            if ((program.SecondsUnused += passed) >= unusedFor)
            {
                program.Dispose();
                _programs.Remove(key);
            }
    }

    void Apply(in QuadClip clip, GpuProgram program)
    {
        program.Set("clip", new Vector4(clip.Min, clip.Max.X, clip.Max.Y));
        program.Set("sharpness", Vector2.One / Vector2.Max(clip.Softness, new(.001f)));
        if (clip.Shape is null)
            return;
        program.Set("shape", Get(clip.Shape));
        program.Set("toShapeX", new Vector3(clip.ToShape.M11, clip.ToShape.M21, clip.ToShape.M31));
        program.Set("toShapeY", new Vector3(clip.ToShape.M12, clip.ToShape.M22, clip.ToShape.M32));
    }
}
