using static Engine.Finish;

namespace Events;

/// <summary>Houses of brick that leave their lights on, and look the other way.</summary>
static class Town
{
    const float Deep = 6.4f;

    static readonly Finish Stone = 0x9A9CA8, Off = 0x2A3044;

    static readonly Prop[] Blocks = [House(8, 7, 0x6A5A74), House(7, 6, 0x8E5048), House(9, 9, 0x5A6078), House(7.4f, 7.5f, 0x7E5654)];

    /// <summary>Four streets of them, the tallest at the back.</summary>
    public static IEnumerable<Sight> Houses =>
        from street in Enumerable.Range(0, 4)
        from i in Enumerable.Range(0, 14)
        select new Sight(Blocks[(i * 3 + street) % Blocks.Length], -23 - street * 10.5f, 64 - i * 12.6f - street * 4, 0, 1 + street * .2f);

    static Prop House(float wide, float high, Finish brick) => new("brick house", mesh =>
    {
        var random = new Random((int)(wide * high));
        mesh.Box(default, new(wide, high, Deep), brick, .06f).Box(new(0, high - .1f, 0), new(wide + .5f, .45f, Deep + .5f), Stone, .08f)
            .Box(new(0, high + .3f, 0), new(wide - .4f, .1f, Deep - .4f), brick.Shade(.62f), 0);
        for (var y = .9f; y < high - 1.6f; y += 1.9f)
            for (var i = 0; i < 4; i++)
                mesh.Box(new((i - 1.5f) * wide * .23f, y - .1f, Deep / 2), new(1.1f, 1.35f, .12f), Stone, 0)
                    .Flat(Side.Upright(new((i - 1.5f) * wide * .23f, y, Deep / 2 + .07f), .84f, 1.1f), random.Next(3) == 0 ? Off : Neon(0xF0A840));
        using (mesh.At(y: high + .35f))
            Roof(mesh, wide, brick);
    });

    /// <summary>A chimney, a lit skylight, and a tank with water for the whole house.</summary>
    static void Roof(MeshBuilder mesh, float wide, Finish brick)
    {
        mesh.Box(new(wide * .3f, 0, -1.8f), new(.9f, 1.5f, .9f), brick.Shade(.8f), .05f)
            .Box(new(wide * .22f, 0, 1.3f), new(1.7f, .5f, 1.3f), Stone, .04f).Flat(Side.Lying(new(wide * .22f, .51f, 1.3f), 1.4f, 1), Neon(0xF0A840));
        foreach (var x in new[] { -.6f, .6f })
            foreach (var z in new[] { -.6f, .6f })
                mesh.Box(new(x - wide * .2f, 0, z - .6f), new(.14f, 1, .14f), 0x3A3E52, 0);
        mesh.Lathe(new(-wide * .2f, .9f, -.6f), [(1.05f, 0), (1.05f, 1.5f), (1.2f, 1.5f), (.05f, 2.2f)], [0x8E6648, 0x8E6648, 0x4A4E62], 14);
    }
}
