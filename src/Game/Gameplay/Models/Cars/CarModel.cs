using System.Collections.Concurrent;
using Engine;

namespace Game;

/// <summary>A kind of car. It stands on its wheels and looks to -Z, as everything that drives.</summary>
public abstract class CarModel(string name)
{
    /// <summary>Toys look right a little larger than the world they drive through.</summary>
    const float Scale = 1.08f;

    readonly ConcurrentDictionary<Color, Mesh> _meshes = [];

    public string Name => name;

    protected abstract CarShape Shape { get; }

    /// <summary>The car for a paint. Its body takes the tint it is drawn with, so cars that differ only in it share the mesh.</summary>
    public Mesh Mesh(CarPaint paint)
    {
        if (_meshes.TryGetValue(paint.Accent, out var mesh))
            return mesh;
        var builder = new MeshBuilder();
        Build(builder, new Finish(Color.White) { Tinted = true }, paint.Accent);
        return _meshes[paint.Accent] = builder.Build($"{Name} {_meshes.Count}");
    }

    /// <summary>Adds the car to a larger model, in any colour.</summary>
    public void Build(MeshBuilder mesh, Finish body, Finish accent)
    {
        using (mesh.At(scale: Scale))
        {
            var parts = new CarParts(mesh, Shape, Finish.Paint(body), accent);
            parts.Chassis();
            Dress(parts);
        }
    }

    /// <summary>Adds the cabin, and what makes this kind known from above.</summary>
    protected abstract void Dress(CarParts car);
}
