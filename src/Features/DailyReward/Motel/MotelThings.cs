using static Engine.Finish;

namespace Features;

/// <summary>What stands and swims around the motel.</summary>
static class MotelThings
{
    public static readonly Trinket Palm = new("palm", mesh => Plants.Palm(1).AddTo(mesh, 0, 0), Pitch: 5);

    /// <summary>Lives in the pool.</summary>
    public static readonly Trinket Duck = new("duck", mesh =>
    {
        Finish yellow = Satin(0xFFC92E), orange = Satin(0xFF7A1E);
        mesh.Ball(new(0, -.45f, 0), new(.95f, .62f, .8f), yellow, 3).Ball(new(.86f, -.05f, 0), new(.36f, .26f, .3f), yellow, 2)
            .Ball(new(-.55f, .42f, 0), new(.56f, .54f, .52f), yellow, 3).Ball(new(-1.1f, .32f, 0), new(.26f, .11f, .24f), orange, 2);
        foreach (var side in Physique.Sides)
            mesh.Ball(new(-.88f, .56f, side * .3f), new(.1f, .13f, .1f), Glass(0x1B2545), 2)
                .Ball(new(.15f, -.28f, side * .72f), new(.52f, .32f, .16f), Satin(0xFFB31E), 2);
        // A straw hat. June has lost this one, too.
        using (mesh.At(-.52f, .8f, 0, scale: .62f))
            mesh.Lathe(default, [(.72f, 0), (.76f, .05f), (.46f, .09f), (.44f, .34f), (.36f, .5f), (.1f, .52f)], [Satin(0xEBD9B4)], 24, Caps.Both);
    }, Yaw: 24);
}
