using Engine;

namespace Game;

/// <summary>A business on its lot. It looks to the south, at the player, on both sides of the road.</summary>
public abstract class BuildingModel(string name)
{
    readonly Dictionary<RoadSide, Mesh> _meshes = [];

    public string Name => name;

    /// <summary>The colour of the business: its workers wear it, its windows carry it.</summary>
    public abstract Color Accent { get; }

    /// <summary>Where cars stand, in the order in which the places open.</summary>
    public abstract IReadOnlyList<Bay> Bays { get; }

    protected abstract Finish Pad { get; }

    public Mesh Mesh(RoadSide side)
    {
        if (_meshes.TryGetValue(side, out var mesh))
            return mesh;
        var builder = new MeshBuilder();
        Build(new Lot(builder, side));
        return _meshes[side] = builder.Build(name);
    }

    public void Build(Lot lot)
    {
        lot.Pave(Pad);
        lot.Driveway();
        foreach (var bay in Bays)
            lot.Mark(bay);
        Furnish(lot);
    }

    /// <summary>Adds the house and everything around it.</summary>
    protected abstract void Furnish(Lot lot);
}
