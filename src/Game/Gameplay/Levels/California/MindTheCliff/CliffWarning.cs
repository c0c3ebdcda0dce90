namespace Game;

/// <summary>The sign that warns of the cliff. Only two posts are left of the old one, until the player buys a new one.</summary>
static class CliffWarning
{
    public static readonly Prop Missing = new("two posts", mesh =>
    {
        foreach (var (x, height) in new[] { (-1.1f, .7f), (1.1f, .45f) })
            mesh.Box(new(x, 0, 0), new(.24f, height, .24f), 0x8A6A54).Rock(new(x, .05f, .1f), new(.4f, .16f, .35f), 0xF0D0A8, 3);
        Street.Cone.AddTo(mesh, 0, .5f, 12, 1.5f);
    });

    public static readonly Prop Back = new("warning", mesh =>
    {
        mesh.Totem(SignPainter.Word("STILL A CLIFF", 4.2f, 1.3f, SignColors.Yellow), 1.1f, 0x1B2545).Bulbs(new(0, 1.1f, .2f), 4.3f, 1.4f, 8, 3);
        foreach (var x in new[] { -1.8f, 1.8f })
            Plants.Flowers(0xFFFFFF).AddTo(mesh, x, .6f, 0, .7f);
    });
}
