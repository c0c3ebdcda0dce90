namespace Stories;

/// <summary>In Oregon the sunshine is free. The rest of the weather has a price tag.</summary>
static class RentedUmbrella
{
    public static readonly Prop Open = new("rented umbrella", mesh =>
    {
        mesh.Cylinder(default, .06f, 3.1f, 0xFFFFFF, sides: 10);
        Street.Parasol(mesh, 2.6f, 1.75f, 0x12A566, 0xFFFFFF);
        using (mesh.At(1.15f, 2.3f, 1.05f))
            Timber.Hang(mesh, "$49", .42f);
    });
}
