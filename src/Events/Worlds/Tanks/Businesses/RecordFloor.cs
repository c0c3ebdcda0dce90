namespace Events;

/// <summary>A disco: a cassette as large as a house, and a record for each tank. Heavy metal, what else.</summary>
sealed class RecordFloor() : ToyHouse("record floor", "IRON DRIFT", Toy.Orange, 0xF4C484, SignColors.Orange)
{
    protected override void Furnish(Lot lot)
    {
        foreach (var bay in Parking.Bays)
            using (lot.At(bay.X, bay.Z))
                Record(lot.Mesh, 1.36f, .014f);
        using (lot.At(0, -5.5f))
        {
            lot.Mesh.Box(default, new(10.6f, 4.1f, 1.6f), Toy.Blue, .3f).Panel(Side.Upright(new(0, .55f, .81f), 9.4f, 3f), Toy.Cream, .4f)
                .Board(Title, 0, 2f, .84f, 0xFFF4DF, .08f, legs: false).Panel(Side.Upright(new(0, .65f, .83f), 5.6f, 1.15f), 0x2B2C45, .5f);
            foreach (var side in new[] { -1, 1 })
                using (lot.Mesh.At(side * 1.7f, 1.22f, .86f, pitch: 90))
                    lot.Mesh.Loft([Ring.Star(.02f, .52f, .4f, 12)], [0xFFFFFF], Caps.Top).Loft([Ring.Circle(.03f, .24f, 12)], [0x2B2C45], Caps.Top);
            using (lot.Mesh.At(0, 4.1f))
                lot.Emblem(mesh =>
                {
                    mesh.Cylinder(default, .3f, .3f, Toy.Cream, sides: 12);
                    using (mesh.At(y: .3f))
                        Record(mesh, 2.3f, .12f);
                    using (mesh.At(.9f, .42f, 0, scale: .8f))
                        ToyTanks.Scout.Build(mesh, Toy.Pink.Color, Color.White);
                });
        }
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        Record(mesh, 2.4f, .05f);
        using (mesh.At(.5f, .06f, .3f, 35))
            ToyTanks.DuckCarrier.Build(mesh, Toy.Red.Color, Color.White);
        mesh.Person(8, Move.Dance, 3.2f, 1.2f, 215);
    }

    static void Record(MeshBuilder mesh, float radius, float height)
    {
        mesh.Lathe(default, [(radius, 0), (radius, height)], [0x2B2C33], 24, Caps.Top, cap: 0x2B2C33);
        foreach (var (share, finish) in new (float, Finish)[] { (.86f, 0x3C3D48), (.7f, 0x2B2C33), (.56f, 0x3C3D48), (.4f, Toy.Red), (.1f, Toy.Cream) })
            mesh.Loft([Ring.Circle(height + .012f - share * .008f, radius * share, 20)], [finish], Caps.Top);
    }
}
