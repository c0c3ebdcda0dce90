using System.Collections.Concurrent;
using System.Numerics;

namespace Art;

/// <summary>A kind of car. It stands on its wheels and looks to -Z, as everything that drives.</summary>
public abstract class CarModel(string name)
{
    /// <summary>Toys look right a little larger than the world they drive through.</summary>
    protected const float Scale = 1.08f;

    readonly ConcurrentDictionary<(Color Accent, bool HasWheels), Mesh> _meshes = [];
    CarWheelSet? _wheels;

    public string Name => name;

    /// <summary>The wheels for a body that was built without them.</summary>
    public CarWheelSet Wheels => LazyInitializer.EnsureInitialized(ref _wheels, MakeWheels);

    /// <summary>Where loads are put, if not on the middle of the roof.</summary>
    public virtual Vector3? Rack => null;

    /// <summary>Makes what moves about it besides its wheels, such as a propeller.</summary>
    public virtual Node[] Life() => [];

    /// <summary>Only tanks have one.</summary>
    public virtual CarGun? Gun => null;

    /// <summary>The car for a paint. Its body takes the tint it is drawn with, so cars that differ only in it share the mesh.</summary>
    public Mesh Mesh(CarPaint paint, bool withWheels = true)
    {
        if (_meshes.TryGetValue((paint.Accent, withWheels), out var mesh))
            return mesh;
        var (full, plain) = (new MeshBuilder(), new MeshBuilder { FromAfar = true });
        foreach (var builder in new[] { full, plain })
            Build(builder, new Finish(Color.White) { Tinted = true }, paint.Accent, withWheels);
        return _meshes[(paint.Accent, withWheels)] = full.Build($"{Name} {_meshes.Count}", plain.Build($"{Name} from afar"));
    }

    /// <summary>Adds the car to a larger model, in any colour that it comes in.</summary>
    public abstract void Build(MeshBuilder mesh, Finish body, Finish accent, bool withWheels = true);

    protected abstract CarWheelSet MakeWheels();
}
