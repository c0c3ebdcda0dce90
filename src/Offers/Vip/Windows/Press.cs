namespace Offers;

/// <summary>Photographers who wait for the longest limousine, and the tortoise who has held it up.</summary>
static class Press
{
    const float Width = 1000, Height = 480, Metre = 215, Ground = 26;

    /// <summary>Placed from where the limousine begins, on the edge of its carpet.</summary>
    public static Node Wait(Kit kit)
    {
        var crowd = new Node("press") { VipWindow.VelvetRope.Placed(-1.24f, 0, .3f), VipWindow.VelvetRope.Placed(0, 0, .3f), VipWindow.VelvetRope.Placed(1.24f, 0, .3f) };
        foreach (var (who, x, turn) in new[] { (4, -1.3f, 122f), (3, -.15f, 132), (15, 1.1f, 118) })
            crowd.Add(kit.Actor(Crowd.Drivers[who], new(x, 0, who % 2 * -.2f), turn, 1, "TakePhoto", Mood.Starry));
        var walker = Node.Ui("walker").Sized(320, 320).With(kit.Ware(Tortoise.Ware, 320).Stirring(new Bob(0, 1.4f, 1.1f)));
        walker.Transform.LocalScale = new(-1, 1, 1);
        return Node.Ui("press").With(
            kit.Shade(900, 50, .7f).At(Corner.Center, -930, 44),
            kit.Stage(crowd, Width, Height, new(0, (Height / 2 - Ground) / Metre, 0), Width / Metre, 3, 0, 10, VipCar.Flashbulbs).At(Corner.Center, Corner.Bottom, -930, 40 - Ground),
            walker.At(Corner.Center, Corner.Bottom, -190, 24));
    }
}
