namespace Art;

/// <summary>The wheels of an axle, with a white wall, a chrome ring and a hub cap.</summary>
sealed record ShowWheel(float Ahead, float HalfTrack, float Radius, float Width)
{
    static readonly Finish Rubber = 0x24252C;

    public Finish Wall { get; init; } = 0xFFFFFF;
    public Finish Disc { get; init; } = Trimmings.DarkChrome;
    public Finish Cap { get; init; } = Trimmings.Chrome;
    public int Spokes { get; init; }

    /// <summary>Whether the cap covers the whole wheel, as on a racing car.</summary>
    public bool IsCovered { get; init; }

    /// <summary>Builds the right wheel around its middle.</summary>
    public void Build(MeshBuilder mesh)
    {
        var (half, sides) = (Width / 2, mesh.Steps(36, 10, 8));
        using var face = mesh.At(roll: -90);
        if (!mesh.CloseUp)
        {
            mesh.Lathe(default, [(Radius, -half), (Radius, half - .04f), (Radius * .68f, half)], [Rubber, Wall], sides, Caps.Bottom)
                .Lathe(default, [(Radius * .68f, half), (Radius * .3f, half + .02f)], [IsCovered ? Cap : Disc], sides, Caps.Top, cap: Cap);
            for (var i = 0; i < 3; i++)
                using (mesh.At(turn: i * 120))
                    mesh.Flat(Side.Lying(new(0, half + .02f, -Radius * .46f), Radius * .14f, Radius * .34f), Trimmings.Chrome);
            return;
        }
        mesh.Lathe(default, [(Radius * .9f, -half), (Radius, .05f - half), (Radius, half - .05f), (Radius * .96f, half - .015f), (Radius * .9f, half)], [Rubber], sides, Caps.Bottom)
            .Lathe(default, [(Radius * .9f, half), (Radius * .68f, half + .004f)], [Wall], sides, Caps.None, smoothing: 0);
        if (IsCovered)
        {
            mesh.Lathe(default, [(Radius * .7f, half), (Radius * .68f, half + .03f), (Radius * .5f, half + .055f), (Radius * .2f, half + .07f)], [Cap], sides, Caps.Top);
            return;
        }
        mesh.Lathe(default, [(Radius * .68f, half + .004f), (Radius * .66f, half + .025f), (Radius * .6f, half + .02f), (Radius * .55f, half - .05f)],
            [Trimmings.Chrome], sides, Caps.Top, cap: Disc);
        for (var i = 0; i < Spokes; i++)
            using (mesh.At(turn: i * 360f / Spokes))
                mesh.Box(new(Radius * .32f, half - .05f, 0), new(Radius * .52f, .05f, Radius * .16f), Trimmings.Chrome, .015f);
        mesh.Lathe(default, [(Radius * .34f, half - .05f), (Radius * .33f, half + .01f), (Radius * .24f, half + .045f), (Radius * .08f, half + .07f)],
            [Trimmings.Chrome, Cap, Cap], 24, Caps.Top);
    }
}
