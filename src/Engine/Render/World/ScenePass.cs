using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>One walk over solid things, with the same camera, light and shader variant for all of them.</summary>
sealed class ScenePass(GraphicsDevice device, SunMap sun)
{
    readonly Texture _black = Texture.Draw("no contacts", 4, 4, _ => { });
    Matrix4x4 _view;
    CameraView _camera;
    Lighting? _lighting;
    GpuTexture? _contacts;
    Vector4 _contactArea;
    ShaderVariant _variant;
    int _number;
    Material? _material;

    public GraphicsDevice Device => device;

    public void UseContacts(ContactMap map, GpuTexture texture)
    {
        _contacts = texture;
        _contactArea = new(map.Corner, 1 / map.Size.X, 1 / map.Size.Y);
    }

    /// <summary>Begins drawing what the sun sees into its map.</summary>
    public void OpenDepth()
    {
        sun.Open();
        Begin(sun.Projection * Gpu.ClipSpace(false), null, 0);
    }

    /// <summary>Begins drawing what the camera sees into the device's target.</summary>
    /// <param name="fine">With soft shadow edges and grain, for pixels that are kept.</param>
    public void Open(in CameraView camera, Lighting lighting, bool fine)
    {
        _camera = camera;
        Begin(device.ToTarget(camera.ViewProjection), lighting,
            (fine ? ShaderVariant.Fine : 0) | (lighting.Rim > 0 ? ShaderVariant.Rim : 0));
    }

    /// <summary>Makes the material's shader ready, or answers false if this walk leaves the material out.</summary>
    public bool Use(Material material, bool mirrored)
    {
        if (_lighting is null && !material.CastsShadow)
            return false;
        Gpu.CullBack(mirrored != (device.Target is not null && _lighting is not null));
        if (material == _material)
            return true;
        _material = material;

        var program = _lighting is null
            ? device.Program("world_depth")
            : device.Program(material.Shader, _variant | (material.Texture is null ? 0 : ShaderVariant.Texture));
        if (program.Pass != _number)
            Prepare(program);
        if (_lighting is null)
            return true;
        device.Apply(material, program);
        return true;
    }

    void Begin(in Matrix4x4 view, Lighting? lighting, ShaderVariant variant)
    {
        (_view, _lighting, _variant) = (view, lighting, variant);
        _number = device.NextPass();
        _material = null;
        Gpu.DepthTest(true);
        Gpu.DepthWrite(true);
        Rlgl.EnableBackfaceCulling();
        Rlgl.DisableColorBlend();
    }

    void Prepare(GpuProgram program)
    {
        program.Pass = _number;
        program.Set("view", _view);
        if (_lighting is not { } light)
            return;
        program.Set("eye", _camera.Position);
        program.Set("toSun", Vector3.Normalize(light.ToSun));
        program.Set("sun", light.Sun);
        program.Set("sky", light.Sky);
        program.Set("bounce", light.Bounce);
        program.Set("surfaces", light.Surfaces);
        program.Set("rim", light.Rim);
        program.Set("haze", light.Haze);
        var scale = light.HazeFits is { } distance ? _camera.FocusDistance / distance : 1;
        program.Set("hazeRange", new Vector3(light.HazeStart * scale, light.HazeEnd * scale, light.HazeAmount));
        program.SetTexture("shadowMap", sun.Texture);
        program.Set("toShadow", sun.Projection);
        program.Set("shadowSize", (float)sun.Size);
        program.Set("shadowBias", SunMap.Bias / sun.Reach);
        program.Set("contactMap", _contacts ?? device.Get(_black));
        program.Set("contactArea", _contactArea);
    }
}
