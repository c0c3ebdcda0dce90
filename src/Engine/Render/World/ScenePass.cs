using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>One walk over solid things, with the same camera, light and shader variant for all of them.</summary>
sealed class ScenePass(GraphicsDevice device, Shadows shadows) : IDisposable
{
    /// <summary>
    /// Values for <see cref="Marks"/>: in pictures with see-through parts, and in other pictures for what rests and for what moves.
    /// </summary>
    public static readonly Vector2 Unmarked = Vector2.One, Resting = new(.8f, 1), Moving = Vector2.Zero;

    static readonly (string Place, string Tone)[] Lamps = [.. Enumerable.Range(0, 12).Select(lamp => ($"lamp{lamp}", $"lampTone{lamp}"))];

    readonly DrawListCopy _copy = new();
    readonly Texture _open = Texture.Draw("open ground", 4, 4, _ => { });
    Matrix4x4 _view;
    CameraView _camera;
    Lighting _lighting;
    ShaderVariant _variant;
    int _number;
    Material? _material;

    /// <summary>The picture that is drawn over, for shaders that change its colours.</summary>
    public GpuTarget? Below { get; set; }

    /// <summary>The alpha of solid things in the shade and in the sun, by which later passes tell them apart.</summary>
    public Vector2 Marks { get; set; } = Unmarked;

    /// <param name="fine">With soft shadow edges and grain, for pixels that are kept.</param>
    public void Draw(DrawList list, in CameraView camera, in Matrix4x4 view, Lighting lighting, bool fine)
    {
        (_camera, _lighting) = (camera, lighting);
        _view = device.ToTarget(view);
        _variant = (fine ? ShaderVariant.Fine : 0) | (lighting.Rim > 0 ? ShaderVariant.Rim : 0)
            | (lighting.Fog is null ? 0 : ShaderVariant.Fog) | (lighting.Glow > 0 && shadows.GlowTexture is not null ? ShaderVariant.Glow : 0)
            | (lighting.IsStudio ? ShaderVariant.Studio : 0) | (lighting.Lamps.Count > 0 ? ShaderVariant.Lamps : 0)
            | (device.Target is GpuBrush ? ShaderVariant.Samples : 0);
        _number = device.NextPass();
        Rlgl.EnableBackfaceCulling();
        _copy.Update(list);
        _material = null;
        Draw(list, seeThrough: false);
        // See-through things come last. They hide nothing, so solid things that are drawn later would cover them.
        Draw(list, seeThrough: true);
    }

    public void Dispose() => _copy.Dispose();

    void Draw(DrawList list, bool seeThrough)
    {
        // Backwards, because the ground is listed first: drawn last, only its visible parts are painted.
        for (var i = list.Groups.Count - 1; i >= 0; i--)
        {
            var group = list.Groups[i];
            if (group.Count == 0 || group.Material.Transparent != seeThrough)
                continue;
            if (group.Material != _material)
                Use(_material = group.Material);
            Gpu.CullBack(group.Mirrored != (device.Target is not null));
            _copy.Draw(group, device);
        }
    }

    void Use(Material material)
    {
        Gpu.DepthTest(material.DepthTest);
        Gpu.DepthWrite(material.DepthWrite);
        if (material.Transparent)
            Gpu.Apply(material.Blend);
        else
            Rlgl.DisableColorBlend();
        var program = device.Program(material.Shader, _variant | (material.Texture is null ? 0 : ShaderVariant.Texture));
        if (program.Pass != _number)
            Prepare(program);
        device.Apply(material, program);
    }

    void Prepare(GpuProgram program)
    {
        program.Pass = _number;
        program.Set("view", _view);
        program.Set("marks", Marks);
        program.Set("eye", _camera.Position);
        program.Set("toSun", Vector3.Normalize(_lighting.ToSun));
        program.Set("sun", _lighting.Sun);
        program.Set("sky", _lighting.Sky);
        program.Set("bounce", _lighting.Bounce);
        program.Set("surfaces", _lighting.Surfaces);
        program.Set("rim", _lighting.Rim);
        for (var i = 0; i < Lamps.Length && _lighting.Lamps.Count > 0; i++)
        {
            var lamp = i < _lighting.Lamps.Count ? _lighting.Lamps[i] : default;
            program.Set(Lamps[i].Place, new Vector4(lamp.Place, lamp.Reach));
            program.Set(Lamps[i].Tone, lamp.Tone);
        }
        program.Set("haze", _lighting.Haze);
        // The haze comes nearer with the camera, but not all the way: in a close shot, what stands right behind the actors isn't far away.
        var scale = _lighting.HazeFits is { } distance ? Math.Max(_camera.FocusDistance / distance, .4f) : 1;
        program.Set("hazeRange", new Vector3(_lighting.HazeStart * scale, _lighting.HazeEnd * scale, _lighting.HazeAmount));

        if (_lighting.Fog is { } fog)
        {
            program.Set("fogColor", new Vector3(fog.Color.R, fog.Color.G, fog.Color.B));
            program.Set("fogRange", fog.Mode == FogMode.Linear
                ? new Vector3(1, -fog.Start, 0) / Math.Max(.01f, fog.End - fog.Start)
                : new(fog.Density, 0, fog.Mode == FogMode.Exponential ? 1 : 2));
        }

        program.SetTexture("shadowMap", shadows.Sun.Texture);
        program.Set("toShadow", shadows.Sun.Projection);
        program.Set("shadowSize", (float)shadows.Sun.Size);
        program.Set("shadowBias", shadows.Sun.Bias);
        if (shadows is { Contacts: { } map, ContactTexture: { } texture } && _lighting.ContactShadows)
        {
            program.Set("contactMap", texture);
            program.Set("contactArea", new Vector4(map.Corner, 1 / map.Size.X, 1 / map.Size.Y));
            if (shadows.GlowTexture is { } glow && _lighting.Glow > 0)
            {
                program.Set("glowMap", glow);
                program.Set("glow", _lighting.Glow);
            }
        }
        else
            program.Set("contactMap", device.Get(_open));

        if (Below is not { } below)
            return;
        program.Set("below", below.Color);
        program.SetTexture("belowDepth", below.Depth);
        program.Set("pictureSize", new Vector2(below.Width, below.Height));
        Matrix4x4.Invert(_view, out var toWorld);
        program.Set("toWorld", toWorld);
    }
}
