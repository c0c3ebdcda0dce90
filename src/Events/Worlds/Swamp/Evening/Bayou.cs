namespace Events;

/// <summary>An evening in the swamp, and who is about.</summary>
static partial class Evening
{
    static readonly Lazy<Texture> BayouShape = new(() => Texture.Draw("bayou", (int)SwampArt.Width, (int)SwampArt.Height,
        canvas => canvas.Fill(Shape.Box(0, 0, SwampArt.Width, SwampArt.Height, 33), 0xFFFFFF)));

    /// <summary>A framed evening in the swamp, in which nothing keeps still.</summary>
    public static Image Bayou(this Kit kit)
    {
        Node[] bushes = [Plant(Drawn(SwampArt.Bush), -462, -262), Plant(Drawn(SwampArt.Bush), 468, -250)];
        var fireflies = kit.Fireflies(new(-400, 20), new(-310, 150), new(-60, 120), new(70, 10), new(170, 90), new(330, 130), new(410, 0));
        var (sky, trees) = (Node.Ui("sky").With(Drawn(SwampArt.Moon).At(Corner.Center, 130, 120)), Drawn(SwampArt.Cypresses));
        foreach (var (i, (x, y)) in new[] { (-250, 176), (230, 84), (-20, 130) }.Index())
            sky.With(Drawn(SwampArt.Cloud).At(Corner.Center, x, y).Stirring(new Drift(0, X: 46, Y: 3, Speed: .3f, Phase: i * 2.3f)));

        var distance = Make("distance", new Parallax([sky.Transform, trees.Transform]) { Speed = .5f, Amount = new(12, 2) }).With(sky, trees);
        var view = Make("bayou", new Mask { Shape = BayouShape.Value }, SwampArt.Width, SwampArt.Height).With(
            Drawn(SwampArt.Dusk), distance, Drawn(SwampArt.Water).At(Corner.Bottom),
            SwampCar(kit).At(Corner.Center, -168, -18),
            Crocodile(fireflies, bushes).At(Corner.Center, 258, -160),
            Drawn(SwampArt.NearWater).At(Corner.Bottom),
            Reeds(-372, 1), Reeds(-470, 1.25f), Reeds(452, 1.35f), bushes[0], bushes[1], fireflies);
        return Picture(Surfaces.Block(HeaderLook.Teal.Tones, 44), SwampArt.Width + 24, SwampArt.Height + 24).With(view);

        static Node Reeds(float x, float scale) =>
            Plant(Make("reeds", new UIWindSway(SwampArt.Reeds), SwampArt.Reeds.Size.X * scale, SwampArt.Reeds.Size.Y * scale), x, -250);

        static Node Plant(Graphic plant, float x, float y) => plant.At(Corner.Center, Corner.Bottom, x, y);
    }

    /// <summary>A picture in the size that it was drawn in.</summary>
    static Image Drawn(Sprite sprite) => Picture(sprite, sprite.Size.X, sprite.Size.Y);
}
