namespace Events;

partial class Evening
{
    /// <summary>A pickup on a raft, with a fan on its bed. It rides its own bow wave, shaken by its engine.</summary>
    static Node SwampCar()
    {
        var fan = Drawn(SwampArt.Fan).At(Corner.Center, -128, 46).Stirring(new Spin(620));
        var car = Node.Ui("car").With(Drawn(SwampArt.FanCage).At(Corner.Center, -128, 46), fan, Drawn(SwampArt.Car));
        var boat = Node.Ui("swamp car").With(
            Node.Ui("afloat").With(car.Stirring(new Bob(1, 0, .3f))).Stirring(new Bob(7, 2.5f, 5.5f)),
            Drawn(SwampArt.Wave).At(Corner.Center, 10, -104).Stirring(new Bob(0, 2, 5.5f, Phase: 1)));
        foreach (var (i, (x, y)) in new[] { (226, -52), (254, -76), (-222, -66) }.Index())
            boat.With(Drawn(SwampArt.Droplet).At(Corner.Center, x, y).Stirring(new Bob(20, 30, 3, Phase: i * 2.1f)));
        return boat;
    }
}
