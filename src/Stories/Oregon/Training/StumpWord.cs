namespace Stories;

/// <summary>Stumps that make up words when they are seen from a balloon.</summary>
static class StumpWord
{
    /// <summary>The large word.</summary>
    public static readonly Prop Sold = new("sold forest", mesh =>
    {
        string[] rows =
        [
            ".####..###..#.....####.",
            "#......#...#.#.....#...#",
            ".###...#...#.#.....#...#",
            "....#..#...#.#.....#...#",
            "####....###..#####.####.",
        ];
        const float step = .74f;
        mesh.Box(new(0, -.6f, 0), new(90, .6f, 70), 0x6FAE4A, 0);
        if (Lettering.Translated("SOLD") is var said && said != "SOLD")
        {
            Spell(mesh, said);
            return;
        }
        foreach (var (row, line) in rows.Index())
            foreach (var (column, dot) in line.Index())
                if (dot == '#')
                    using (mesh.At((column - 11.5f) * step, 0, (row - 7) * step * 1.25f, column * 37 + row * 11))
                        Timber.Cut(mesh, .33f, .4f);
    });

    /// <summary>Writes a translated word in smaller stumps, so that there is room for longer ones.</summary>
    static void Spell(MeshBuilder mesh, string word)
    {
        const float width = 16.6f, height = 5.6f, step = width / 58;
        using var letters = Font.Black.Outline(word, 100);
        var box = letters.TightBounds;
        var scale = Math.Max(box.Width / width, box.Height / height);
        for (var z = 0f; z < box.Height / scale; z += step)
            for (var x = 0f; x < box.Width / scale; x += step)
                if (letters.Contains(box.Left + (x + step / 2) * scale, box.Bottom - (z + step / 2) * scale))
                    using (mesh.At(x - box.Width / scale / 2, 0, -2.6f - z, (x + z) * 400))
                        Timber.Cut(mesh, step * .46f, .3f);
    }

    /// <summary>The smaller words below.</summary>
    public static readonly Prop Thanks = new("small print", mesh =>
    {
        var thanks = SignPainter.Paint(15, 1.25f, canvas =>
        {
            canvas.Clear(SignPainter.Ink(Color.Hex(0xF2C88A)));
            SignPainter.Text(canvas, "THANK YOU FOR NOT LITTERING", 750, 62, 1440, 100, new(default, default, Color.Hex(0x7A4A30), Color.Hex(0xF2C88A)));
        });
        mesh.Picture(Side.Lying(new(0, .03f, -1.6f), 15, 1.25f), thanks.UpperLeft, thanks.LowerRight, 0xFFFFFF);
    });
}
