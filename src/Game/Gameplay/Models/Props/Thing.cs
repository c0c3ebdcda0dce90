using Engine;

namespace Game;

/// <summary>Something that is shown alone, as a picture that is taken once: a ware, a prize. Keep one for all who show it.</summary>
/// <param name="Build">Called in the background, once.</param>
public sealed record Thing(string Name, Func<Mesh> Build)
{
    public Thing(string name, Action<MeshBuilder> build) : this(name, () => Make(name, build)) { }

    /// <summary>How far it is turned, and how far one looks down at it, in degrees.</summary>
    public float Yaw { get; init; } = 18;
    public float Pitch { get; init; } = 14;

    public Lighting Lighting { get; init; } = Lighting.Display with { Surfaces = new(.86f, .82f, .86f), Rim = .6f };

    static Mesh Make(string name, Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build(name);
    }
}
