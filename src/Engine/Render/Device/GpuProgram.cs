using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using Raylib_cs;

namespace Engine;

/// <summary>
/// A compiled shader. Its file holds both halves, parted by <c>#ifdef VERTEX</c>, and takes shared code in with
/// <c>#include</c>; its variants define further names.
/// </summary>
sealed unsafe partial class GpuProgram : IDisposable
{
    /// <summary>
    /// A place for textures that no shader reads. Sending a picture to the device empties the active place, so this one is left active.
    /// </summary>
    const int SpareUnit = 15;

    readonly Dictionary<string, Uniform> _uniforms = [];
    readonly List<(string Name, Vector4 Value)> _defaults = [];
    readonly List<string> _pictures = [];
    readonly uint _id;

    public GpuProgram(string folder, string name, ShaderVariant variant)
    {
        var defines = new StringBuilder("#version 330\n#extension GL_ARB_texture_gather : enable\n");
        foreach (var part in Enum.GetValues<ShaderVariant>())
            if (variant.HasFlag(part))
                defines.Append("#define ").Append(part.ToString().ToUpperInvariant()).Append('\n');
        var code = Include(folder, name);
        // This call frees the two halves once they are joined. Otherwise they would keep megabytes.
        fixed (byte* vertex = Encoding.UTF8.GetBytes($"{defines}#define VERTEX\n{code}\0"), fragment = Encoding.UTF8.GetBytes($"{defines}{code}\0"))
            _id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        if (_id == 0 || _id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException($"The shader {name} could not be compiled.");
        FindUniforms(code);
    }

    /// <summary>The number of the walk over the scene for which this shader has its settings.</summary>
    public int Pass { get; set; }

    /// <summary>Counted by the graphics device.</summary>
    public float SecondsUnused { get; set; }

    public void Use() => Rlgl.EnableShader(_id);

    /// <summary>Undoes the settings of the last material. Textures that the next one doesn't set are white.</summary>
    public void Reset(GpuTexture white)
    {
        foreach (var picture in _pictures)
            Set(picture, white);
        foreach (var (name, value) in _defaults)
            Set(name, value);
    }

    public void Set(string name, float value) => Set(name, new Vector4(value, 0, 0, 0));
    public void Set(string name, Vector2 value) => Set(name, new Vector4(value, 0, 0));
    public void Set(string name, Vector3 value) => Set(name, new Vector4(value, 0));

    public void Set(string name, Vector4 value)
    {
        if (_uniforms.TryGetValue(name, out var uniform) && uniform.Type <= ShaderUniformDataType.Vec4)
            Rlgl.SetUniform(uniform.Place, &value, (int)uniform.Type, 1);
    }

    public void Set(string name, in Matrix4x4 value)
    {
        if (_uniforms.TryGetValue(name, out var uniform))
            Rlgl.SetUniformMatrix(uniform.Place, Matrix4x4.Transpose(value));
    }

    public void Set(string name, GpuTexture texture) => SetTexture(name, texture.Id);

    public void SetTexture(string name, uint texture)
    {
        if (!_uniforms.TryGetValue(name, out var uniform))
            return;
        Rlgl.ActiveTextureSlot(uniform.Unit);
        Rlgl.EnableTexture(texture);
        Rlgl.ActiveTextureSlot(SpareUnit);
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(_id);

    void FindUniforms(string code)
    {
        Use();
        var unit = 0;
        foreach (Match match in Declaration().Matches(code))
        {
            var name = match.Groups["name"].Value;
            int place;
            fixed (byte* text = Encoding.ASCII.GetBytes(name + "\0"))
                place = Rlgl.GetLocationUniform(_id, (sbyte*)text);
            if (place < 0)
                continue;
            var type = match.Groups["type"].Value switch
            {
                "float" => ShaderUniformDataType.Float,
                "vec2" => ShaderUniformDataType.Vec2,
                "vec3" => ShaderUniformDataType.Vec3,
                "vec4" => ShaderUniformDataType.Vec4,
                _ => ShaderUniformDataType.Int,
            };
            if (match.Groups["value"] is { Success: true, Value: var value })
                _defaults.Add((name, Parse(value)));
            _uniforms[name] = new(place, type, unit);
            if (match.Groups["type"].Value != "sampler2D")
                continue;
            if (name == "texture0" || name[0] == '_')
                _pictures.Add(name);
            var own = unit++;
            Rlgl.SetUniform(place, &own, (int)ShaderUniformDataType.Int, 1);
        }
    }

    /// <summary>The numbers of "vec4(0.0, 1.0, 0.0, 0.0)"; one alone fills all.</summary>
    static Vector4 Parse(string value)
    {
        var numbers = Number().Matches(value).Select(match => float.Parse(match.Value, CultureInfo.InvariantCulture)).ToArray();
        return numbers.Length == 1 ? new(numbers[0]) : new(numbers[0], numbers[1], numbers.ElementAtOrDefault(2), numbers.ElementAtOrDefault(3));
    }

    static string Include(string folder, string name)
    {
        var code = new StringBuilder();
        foreach (var line in File.ReadLines(Path.Combine(folder, name + ".glsl")))
            code.Append(line.StartsWith("#include ") ? Include(folder, line["#include ".Length..].Trim()) : line).Append('\n');
        return code.ToString();
    }

    [GeneratedRegex(@"^uniform (?<type>\w+) (?<name>\w+)( = (?<value>[^;]+))?;", RegexOptions.Multiline)]
    private static partial Regex Declaration();

    [GeneratedRegex(@"-?\d+\.\d+")]
    private static partial Regex Number();

    readonly record struct Uniform(int Place, ShaderUniformDataType Type, int Unit);
}
