using System.Collections.Concurrent;
using System.Numerics;

namespace Art;

/// <summary>A business on its lot. It looks to the south, at the player, on both sides of the road.</summary>
public abstract class BuildingModel(string name)
{
    static readonly Prop Flowers = Street.Planter(0xFF6F91, 3);

    readonly MeshShelf<(RoadSide, BuildingLook)> _whole = new(), _lots = new();
    readonly ConcurrentDictionary<(RoadSide, BuildingLook), Emblem?> _emblems = [];
    readonly MeshShelf<BuildingLook> _showpieces = new();

    public string Name => name;

    /// <summary>The colour of the business: its workers wear it, its windows carry it.</summary>
    public abstract Color Accent { get; }

    /// <summary>Where cars come in, stand and leave.</summary>
    public virtual Parking Parking => Parking.SideBySide;

    protected abstract Finish Pad { get; }

    /// <summary>What the hoarding on its empty lot announces.</summary>
    protected abstract Sign Promise { get; }

    /// <summary>Bays where cars are worked on are yellow.</summary>
    protected virtual Finish Lines => 0xFFF8E8;

    public Mesh Mesh(RoadSide side, BuildingLook look = BuildingLook.Built) => _whole.Get((side, look), () =>
    {
        var builder = new MeshBuilder();
        Build(new Lot(builder, side), look);
        return builder.Build($"{name} {look}");
    });

    /// <summary>For a picture of it, outside of any level.</summary>
    public MeshRenderer Alone(BuildingLook look) => new()
    {
        Mesh = _showpieces.Get(look, () =>
        {
            var builder = new MeshBuilder();
            Build(new Lot(builder, RoadSide.West) { IsShowpiece = true }, look);
            return builder.Build($"{name} {look} alone");
        }),
        Material = SignPainter.Material, Tint = Land.Nevada.Shoulder,
    };

    /// <summary>The model without its emblem, which can move.</summary>
    public Mesh Lot(RoadSide side, BuildingLook look) => _lots.Get((side, look), () =>
    {
        var (builder, emblem) = (new MeshBuilder(), (Emblem?)null);
        Build(new Lot(builder, side) { TakesEmblem = taken => emblem = taken }, look);
        _emblems[(side, look)] = emblem;
        return builder.Build($"{name} {look}");
    });

    /// <summary>What stands on that model. An empty lot has none.</summary>
    public Emblem? Emblem(RoadSide side, BuildingLook look)
    {
        if (!_emblems.ContainsKey((side, look)))
            Lot(side, look);
        return _emblems[(side, look)];
    }

    public void Build(Lot lot, BuildingLook look)
    {
        if (look == BuildingLook.Empty)
        {
            Announce(lot);
            return;
        }
        Pave(lot, look);
        if (look >= BuildingLook.Decorated)
            Decorate(lot, look);
        Furnish(lot);
    }

    /// <summary>Adds what people see before there is a house.</summary>
    protected virtual void Announce(Lot lot)
    {
        EmptyLot.Build(lot, Promise, Accent, Emblem(lot.RoadSide, BuildingLook.Built));
        using (lot.Mesh.At(0, .04f, 3.2f, scale: 1.15f))
            Improvise(lot.Mesh);
    }

    /// <summary>Adds what house and cars stand on: a kerb around paving, with the places marked on it.</summary>
    protected virtual void Pave(Lot lot, BuildingLook look)
    {
        lot.Pave(Pad, look == BuildingLook.Renovated ? Accent : null);
        if (lot.IsShowpiece)
            lot.Plinth(Accent, hasGarden: look == BuildingLook.Renovated);
        else
            lot.Entrances(Parking, Pad);
        foreach (var bay in Parking.Bays)
            lot.Mark(bay, Lines);
        foreach (var (x, z, turn) in Parking.Planters)
            lot.Add(Flowers, x, z, turn);
    }

    /// <summary>Adds what the business has earned by its third place, and since.</summary>
    protected virtual void Decorate(Lot lot, BuildingLook look)
    {
        var pennant = Street.Pennant(Accent);
        foreach (var x in new[] { -5.8f, 5.8f })
            lot.Add(pennant, x, -6.85f);
        if (lot.IsShowpiece)
            Bunting.AddTo(lot.Mesh, 0, 0);
        foreach (var (x, z, turn) in Parking.Planters)
            using (lot.At(x, z, turn))
                foreach (var end in new[] { -1.35f, 1.35f })
                    Street.GlobeLamp.AddTo(lot.Mesh, end, 0);
        if (look == BuildingLook.Renovated && lot.IsShowpiece)
            lot.Plant(Land.Nevada);
    }

    /// <summary>Little flags on both sides of the lot. They hang across it, or nobody would see them from the south.</summary>
    public virtual Prop Bunting => field ??= new("bunting", mesh =>
    {
        const int flags = 10;
        foreach (var x in new[] { -5.8f, 5.8f })
        {
            Vector3 from = new(x, 4.6f, -6.85f), to = new(x * .97f, 2.7f, 1.85f);
            Vector3[] line =
                [.. Enumerable.Range(0, flags + 1).Select(i => Vector3.Lerp(from, to, (float)i / flags) - Vector3.UnitY * MathF.Sin(i * MathF.PI / flags) * .45f)];
            mesh.Tube(line, .025f, 0xFFF4DF, sides: 3);
            for (var i = 1; i < flags; i++)
                mesh.Triangle(line[i] + new Vector3(.3f, 0, 0), line[i] - new Vector3(.3f, 0, 0), line[i] + new Vector3(0, -.62f, .25f),
                    (i % 3) switch { 0 => Accent, 1 => Color.White, _ => Color.Hex(0xFFC62E) });
        }
    });

    /// <summary>Adds how people make do until there is a house, within four metres of the middle of the future bays.</summary>
    protected abstract void Improvise(MeshBuilder mesh);

    /// <summary>Adds the house and everything around it.</summary>
    protected abstract void Furnish(Lot lot);
}
