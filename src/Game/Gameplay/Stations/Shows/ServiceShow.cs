using System.Numerics;

namespace Game;

/// <summary>What one sees of a service besides the people. Its node stands where the car stands, turned like the car.</summary>
public abstract class ServiceShow : Component
{
    protected WaystallStation Station { get; private set; }
    protected Site Site => Station.Building.Site;

    /// <summary>Where the worker stands, seen from the place.</summary>
    protected Vector3 Worker => Transform.ToLocal(Station.WorkerPoint);
    protected Bay Bay => Site.Parking.Bays[Station.Index];

    public virtual void Begin(Service service) { }
    public virtual void End(Service service) { }

    public static ServiceShow? Make(WaystallStation station)
    {
        if (station.Building.Service.Show?.Invoke() is not { } show)
            return null;
        show.Station = station;
        var place = new Node($"place {station.Index}") { show };
        place.Transform.SetPose(station.CarPoint, Rotations.Look(new(0, 0, show.Site.Flow)));
        show.Build();
        return show;
    }

    /// <summary>Adds what belongs to the place.</summary>
    protected virtual void Build() { }

    /// <summary>A point of the lot, seen from the place.</summary>
    protected Vector3 Lot(float x, float y, float z) => Transform.ToLocal(Site.At(x, z) + new Vector3(0, y, 0));

    protected static Node Part(string name, Action<MeshBuilder> build, Vector3 place = default)
    {
        var mesh = new MeshBuilder();
        build(mesh);
        var part = new Node(name) { new MeshRenderer { Mesh = mesh.Build(name), Material = SignPainter.Material, Moves = true } };
        part.Transform.LocalPosition = place;
        return part;
    }

    /// <summary>A point near the door to which the driver from this place goes, seen from the place.</summary>
    protected Vector3 Door(float up, float south) => Transform.ToLocal(Station.Building.Service.Errand!.Place(Site, Station.Index) + new Vector3(0, up, south));

    protected ParticleSystem Add(ParticleSystem effect, Vector3 place)
    {
        var node = new Node("effect") { effect };
        node.Transform.LocalPosition = place;
        Node.Add(node);
        return effect;
    }
}
