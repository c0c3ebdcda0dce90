namespace Stories;

/// <summary>An umbrella with a price tag. In Oregon, only the sunshine is free.</summary>
static class RentedUmbrella
{
    public static readonly Prop Open = new("rented umbrella", mesh =>
    {
        mesh.Cylinder(default, .06f, 3.7f, 0xFFFFFF, sides: 10);
        Street.Parasol(mesh, 3.1f, 1.8f, 0x12A566, 0xFFFFFF);
        using (mesh.At(1.2f, 2.75f, 1.1f))
            Timber.Hang(mesh, "$49", .42f);
    });

    public static readonly Prop Sunshine = new("sun for rent", mesh => mesh.Totem(SignPainter.Word("SUN $5/MIN", 2.9f, .95f, SignColors.Yellow), 1.15f, 0xFFF4DF));
}
