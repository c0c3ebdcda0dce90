namespace Art;

partial class Surfaces
{
    /// <summary>A band with folded tails that lies over the line between header and body.</summary>
    public static Sprite Ribbon(Tones tones, uint dark, float height) => Shelf.Get((tones, dark, height), () =>
    {
        var tail = height * .62f;
        return new(tail + 24, height, (canvas, size) =>
        {
            var (low, step) = (height * 1.22f, height * .22f);
            foreach (var side in new[] { -1, 1 })
            {
                canvas.Save();
                canvas.Translate(size.Width / 2, 0);
                canvas.Scale(side, 1);
                var edge = size.Width / 2;
                using var end = Shape.Path(
                    $"M{edge - tail * .4f} {step} H{edge + tail} L{edge + tail * .55f} {(step + low) / 2} L{edge + tail} {low} H{edge - tail * .4f} Z");
                using var fold = Shape.Path($"M{edge} {height} L{edge - tail * .4f} {low} V{height} Z");
                canvas.Outline(end, 7.3f);
                canvas.Fill(end, tones.Bottom, dark);
                canvas.Fill(fold, Inking.Ink);
                canvas.Restore();
            }
            using var band = Shape.Box(0, 0, size.Width, height, 11);
            canvas.Outline(band, 7.3f);
            canvas.Fill(band, tones.Top, tones.Bottom, bevel: 5.5f);
        })
        {
            Border = new(tail * .4f + 11, height * .4f),
            Bleed = new(tail + 9, 9, tail + 9, height * .22f + 9),
        };
    });
}
