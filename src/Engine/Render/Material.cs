using System.Numerics;

namespace Engine;

/// <summary>How a surface is drawn: a shader by name, a texture and the shader's values by their names there.</summary>
public sealed class Material(string shader)
{
    readonly Dictionary<string, Vector4> _values = [];
    readonly Dictionary<string, Texture> _textures = [];

    /// <summary>The file under assets/shaders without its ending.</summary>
    public string Shader { get; set; } = shader;

    public Texture? Texture { get => GetTexture("texture0"); set => Set("texture0", value); }
    public bool DepthTest { get; set; } = true;
    public bool DepthWrite { get; set; } = true;
    public bool Transparent { get; set; }
    public Blend Blend { get; set; }
    public bool CastsShadow { get; set; } = true;

    public IReadOnlyDictionary<string, Vector4> Values => _values;
    public IReadOnlyDictionary<string, Texture> Textures => _textures;

    public bool Has(string name) => _values.ContainsKey(name) || _textures.ContainsKey(name);
    public float GetFloat(string name) => GetVector(name).X;
    public Vector4 GetVector(string name) => _values.GetValueOrDefault(name);

    public Color GetColor(string name)
    {
        var value = GetVector(name);
        return new(value.X, value.Y, value.Z, value.W);
    }

    public Texture? GetTexture(string name) => _textures.GetValueOrDefault(name);

    public void Set(string name, float value) => _values[name] = new(value, 0, 0, 0);
    public void Set(string name, Vector4 value) => _values[name] = value;
    public void Set(string name, Color value) => _values[name] = new(value.R, value.G, value.B, value.A);

    public void Set(string name, Texture? value)
    {
        if (value is null)
            _textures.Remove(name);
        else
            _textures[name] = value;
    }

    public Material Copy(string? shader = null)
    {
        var copy = new Material(shader ?? Shader)
        {
            DepthTest = DepthTest, DepthWrite = DepthWrite, Transparent = Transparent, Blend = Blend,
            CastsShadow = CastsShadow,
        };
        foreach (var (name, value) in _values)
            copy._values[name] = value;
        foreach (var (name, texture) in _textures)
            copy._textures[name] = texture;
        return copy;
    }
}
