using Engine;

namespace Game;

/// <summary>A business on its lot. It looks to the south, at the player, on both sides of the road.</summary>
public abstract class BuildingModel(string name)
{
    static readonly Prop Flowers = Street.Planter(0xFF6F91, 3);

    readonly Dictionary<RoadSide, Mesh> _meshes = [];

    public string Name => name;

    /// <summary>The colour of the business: its workers wear it, its windows carry it.</summary>
    public abstract Color Accent { get; }

    /// <summary>Where cars come in, stand and leave.</summary>
    public virtual Parking Parking => Parking.SideBySide;

    protected abstract Finish Pad { get; }

    /// <summary>Bays where cars are worked on are yellow.</summary>
    protected virtual Finish Lines => 0xFFF8E8;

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
        lot.Driveways(Parking);
        foreach (var bay in Parking.Bays)
            lot.Mark(bay, Lines);
        foreach (var (x, z, turn) in Parking.Planters)
            lot.Add(Flowers, x, z, turn);
        Furnish(lot);
    }

    /// <summary>Adds the house and everything around it.</summary>
    protected abstract void Furnish(Lot lot);
}
