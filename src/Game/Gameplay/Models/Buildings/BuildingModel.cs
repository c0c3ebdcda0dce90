using System.Collections.Concurrent;
using Engine;

namespace Game;

/// <summary>A business on its lot. It looks to the south, at the player, on both sides of the road.</summary>
public abstract class BuildingModel(string name)
{
    static readonly Prop Flowers = Street.Planter(0xFF6F91, 3);

    readonly ConcurrentDictionary<(RoadSide, BuildingLook), Mesh> _meshes = [];

    public string Name => name;

    /// <summary>The colour of the business: its workers wear it, its windows carry it.</summary>
    public abstract Color Accent { get; }

    /// <summary>Where cars come in, stand and leave.</summary>
    public virtual Parking Parking => Parking.SideBySide;

    protected abstract Finish Pad { get; }

    /// <summary>Bays where cars are worked on are yellow.</summary>
    protected virtual Finish Lines => 0xFFF8E8;

    public Mesh Mesh(RoadSide side, BuildingLook look = BuildingLook.Built)
    {
        if (_meshes.TryGetValue((side, look), out var mesh))
            return mesh;
        var builder = new MeshBuilder();
        Build(new Lot(builder, side), look);
        return _meshes[(side, look)] = builder.Build($"{name} {look}");
    }

    public void Build(Lot lot, BuildingLook look)
    {
        if (look == BuildingLook.Empty)
        {
            EmptyLot.Build(lot);
            return;
        }
        lot.Pave(Pad, look == BuildingLook.Renovated ? Accent : null);
        lot.Driveways(Parking);
        foreach (var bay in Parking.Bays)
            lot.Mark(bay, Lines);
        foreach (var (x, z, turn) in Parking.Planters)
            lot.Add(Flowers, x, z, turn);
        if (look >= BuildingLook.Decorated)
            Decorate(lot);
        Furnish(lot);
    }

    void Decorate(Lot lot)
    {
        var pennant = Street.Pennant(Accent);
        foreach (var x in new[] { -5.8f, 5.8f })
            lot.Add(pennant, x, -6.85f);
        foreach (var (x, z, turn) in Parking.Planters)
            using (lot.At(x, z, turn))
                foreach (var end in new[] { -1.35f, 1.35f })
                    Street.GlobeLamp.AddTo(lot.Mesh, end, 0);
    }

    /// <summary>Adds the house and everything around it.</summary>
    protected abstract void Furnish(Lot lot);
}
