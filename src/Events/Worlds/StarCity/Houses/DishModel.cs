using static Engine.Finish;

namespace Events;

/// <summary>A business that floats beside the road.</summary>
abstract class DishModel(string name, Sign title) : BuildingModel(name)
{
    static readonly Sign Soon = SignPainter.Word("COMING SOON", 4.4f, .82f,
        new(Color.Hex(0xFFE25A), Color.Hex(0xFFC62E), Color.Hex(0x1B2545), Color.Hex(0xFFE25A)));

    protected static readonly Finish White = Satin(0xFFF8EC), Shade = Satin(0xC9D4E6), Cream = 0xFFF4DF;

    /// <summary>A successful business gets a ring, as the planet has one, in place of bunting.</summary>
    public sealed override Prop Bunting => field ??= new("ring", mesh => Dish.Surround(mesh, Accent));

    protected sealed override Sign Promise => title;
    protected sealed override Finish Pad => Shade;

    protected sealed override void Pave(Lot lot, BuildingLook look)
    {
        Dish.Build(lot.Mesh, Accent, look);
        foreach (var z in new[] { Parking.North, Parking.South })
            lot.Mesh.Slab(lot.ToRoad > 0 ? 3.2f : -6.1f, lot.ToRoad > 0 ? 6.1f : -3.2f, z - 1.15f, z + 1.15f, -.2f, Art.Lot.Floor + .19f, .2f, 0xC9D6E8, .03f);
        foreach (var bay in Parking.Bays)
            Dish.Mark(lot, bay, Accent);
        foreach (var (x, z, turn) in Parking.Planters)
            lot.Add(Mushrooms.Row, x, z - .4f, turn);
    }

    /// <summary>Nothing is added: the dish itself gets brighter.</summary>
    protected sealed override void Decorate(Lot lot, BuildingLook look) { }

    /// <summary>A rock that somebody has already moved onto, inside the outline of what is to come.</summary>
    protected sealed override void Announce(Lot lot)
    {
        var mesh = lot.Mesh;
        Dish.Outline(mesh);
        mesh.Rock(new(0, -1.7f, 1), new(4.6f, 1.9f, 4.4f), 0x8E8298, Name.Length, .2f, 2).Slab(-3, 3, -1.8f, 3.8f, -.32f, .32f, 1.6f, 0xB4A8BE, .1f);
        using (mesh.At(0, 0, 1.2f, scale: 1.1f))
            Improvise(mesh);
        using (mesh.At(z: -4.2f))
        {
            foreach (var side in new[] { -1, 1 })
                mesh.Lathe(new(side * 1.8f, .1f, -.3f), [(.05f, 0), (.3f, .4f), (.2f, .9f)], [Neon(0x7CF0FF), Shade], 10)
                    .Cylinder(new(side * 1.8f, .9f, -.3f), .1f, 1.6f, Shade, sides: 6);
            mesh.Board(title, 0, 1.5f, 0, Cream, .25f, legs: false);
            using (mesh.At(0, 1.7f + title.Height, .05f, roll: 2.5f))
                mesh.Board(Soon, 0, 0, 0, 0x1B2545, .12f, legs: false);
        }
    }
}
