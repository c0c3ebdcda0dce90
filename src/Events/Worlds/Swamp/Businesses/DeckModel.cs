using static Engine.Finish;

namespace Events;

/// <summary>A business on piles. Boats lie between its piers, and the staff get to them over floating leaves.</summary>
abstract class DeckModel(string name, Color accent, Sign sign) : BuildingModel(name)
{
    /// <summary>Heights above the floor of a lot: of the planks, just over the water, and of the house's platform.</summary>
    const float Low = .1f, High = .42f;

    /// <summary>From the middle of the platform to the front of the house, and where the platform stands on the lot.</summary>
    protected const float Front = 1.75f, House = -4.85f;

    public override Color Accent => accent;
    public override Parking Parking { get; } = Parking.SideBySide with { Planters = [] };
    protected override Sign Promise => sign;
    protected override Finish Pad => Satin(0x3CAAAA);
    protected override Finish Lines => Pad;

    /// <summary>Planks over the water. In a picture there is none, so the lot's ground is drawn in its colour.</summary>
    protected sealed override void Pave(Lot lot, BuildingLook look)
    {
        if (lot.IsShowpiece)
            base.Pave(lot, look);
        using (lot.At(0, 0))
        {
            lot.Mesh.Planks(-5.7f, 5.7f, -7, -1.15f, Low);
            foreach (var x in new[] { -5.5f, -1.9f, 1.9f, 5.5f })
                lot.Mesh.Pile(x, -1.3f, Low + .12f);
        }
        foreach (var line in new[] { -1, 0, 1 })
            using (lot.At(Parking.Line(line), 0))
            {
                lot.Mesh.Planks(-.32f, .32f, 2.4f, 5.4f, Low).Pile(0, 5.5f, .3f);
                using (lot.Mesh.At(y: -Art.Lot.Floor))
                    lot.Mesh.Pad(.1f, -.4f, .5f).Pad(-.25f, .6f, .42f).Pad(.15f, 1.6f, .46f);
                using (lot.Mesh.At(0, Low, Parking.Middle))
                    Equip(lot.Mesh, line);
            }
        using (lot.At(-5.95f, 0))
            lot.Mesh.Planks(-.4f, .4f, -1.2f, 6.1f, Low).Lamp(0, 6, 1.7f);
        using (lot.At(5.62f, 0))
            lot.Mesh.Planks(-.3f, .3f, 2.7f, 5.1f, Low).Lamp(0, 3.9f, 1.5f);
    }

    protected sealed override void Furnish(Lot lot)
    {
        using (lot.At(0, House))
        {
            lot.Mesh.Planks(-5, 5, -2, 2, High);
            using (lot.Mesh.At(y: High))
                Build(lot);
        }
    }

    /// <summary>Adds the house on its platform. Its front is <see cref="Front"/> metres before the middle.</summary>
    protected abstract void Build(Lot lot);

    /// <summary>Adds what is needed on a pier.</summary>
    /// <param name="line">0 is the one in the middle, 1 the next one towards the road.</param>
    protected virtual void Equip(MeshBuilder mesh, int line) { }

    /// <summary>Adds those who got here first, on a raft.</summary>
    protected sealed override void Improvise(MeshBuilder mesh)
    {
        for (var i = 0; i < 8; i++)
            mesh.Axle(new(0, .28f, i * .56f - 1.9f), .27f, 6.4f, Deck.Wood.Shade(i % 2 * .12f + 1), 8, .03f, 0xE0B080);
        using (mesh.At(y: .5f))
            Settle(mesh);
    }

    /// <summary>Adds people and things at the sides of the raft, since the price stands in its middle.</summary>
    protected abstract void Settle(MeshBuilder mesh);
}
