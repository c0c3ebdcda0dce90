using System.Numerics;

namespace Engine;

/// <summary>How a surface is drawn: a shader by name, a texture and the shader's values by their names there.</summary>
public sealed class Material(string shader)
{
    /// <summary>The file under assets/shaders without its ending.</summary>
    public string Shader { get; set; } = shader;

    public Texture? Texture { get => GetTexture("texture0"); set => Set("texture0", value); }
    public bool DepthTest { get; set; } = true;
    public bool DepthWrite { get; set; } = true;

    /// <summary>Drawn after all solid things, in sorting order.</summary>
    public bool Transparent { get; set; }

    public Blend Blend { get; set; }
    public bool CastsShadow { get; set; } = true;

    /// <summary>Rises with every change of a value or texture.</summary>
    public int Version { get; private set; }

    internal Dictionary<string, Vector4> Values { get; } = [];
    internal Dictionary<string, Texture> Textures { get; } = [];

    public Vector4 GetVector(string name) => Values.GetValueOrDefault(name);

    public Color GetColor(string name)
    {
        var value = GetVector(name);
        return new(value.X, value.Y, value.Z, value.W);
    }

    public Texture? GetTexture(string name) => Textures.GetValueOrDefault(name);

    public void Set(string name, float value) => Set(name, new Vector4(value, 0, 0, 0));
    public void Set(string name, Color value) => Set(name, new Vector4(value.R, value.G, value.B, value.A));

    public void Set(string name, Vector4 value)
    {
        if (Values.TryGetValue(name, out var old) && old == value)
            return;
        Values[name] = value;
        Version++;
    }

    public void Set(string name, Texture? value)
    {
        if (GetTexture(name) == value)
            return;
        if (value is null)
            Textures.Remove(name);
        else
            Textures[name] = value;
        Version++;
    }

    public Material Copy(string? shader = null)
    {
        var copy = new Material(shader ?? Shader)
        {
            DepthTest = DepthTest, DepthWrite = DepthWrite, Transparent = Transparent, Blend = Blend,
            CastsShadow = CastsShadow,
        };
        foreach (var (name, value) in Values)
            copy.Values[name] = value;
        foreach (var (name, texture) in Textures)
            copy.Textures[name] = texture;
        return copy;
    }
}
