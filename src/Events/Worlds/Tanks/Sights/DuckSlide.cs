using System.Numerics;

namespace Events;

/// <summary>A water slide for ducks. They take turns, too.</summary>
static class DuckSlide
{
    const float Round = 7;

    /// <summary>The duck that has been down most often. It is made for close-ups.</summary>
    public static readonly Prop Champion = new("champion", mesh =>
    {
        mesh.Ball(new(0, .17f, .02f), new(.27f, .2f, .34f), Toy.Yellow, 3).Ball(new(0, .3f, .3f), new(.12f, .1f, .12f), Toy.Yellow, 2).Ball(new(0, .45f, -.14f), new(.2f), Toy.Yellow, 3)
            .Ball(new(0, .41f, -.36f), new(.11f, .045f, .11f), Toy.Orange, 2);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .25f, .2f, .05f), new(.06f, .12f, .2f), Toy.Yellow.Shade(.92f), 2).Ball(new(side * .09f, .52f, -.305f), new(.035f, .05f, .03f), 0x1B2545, 2);
    });

    static BezierPath Chute => new PathPen(new(-3.4f, 5, -2.6f), Vector3.UnitX)
        .To(new(2.6f, 3.4f, -1), new(0, -.25f, 1)).To(new(-1, 1.8f, 1.4f), new(-1, -.25f, 0))
        .To(new(-2.4f, .5f, 3.6f), new(.3f, -.1f, 1)).Done();

    public static readonly Prop Model = new("duck pool", mesh =>
    {
        mesh.Cylinder(new(-1.6f, 0, 4.6f), 2.5f, .2f, Finish.Satin(0x46C3E8), sides: 20);
        using (mesh.At(-1.6f, .25f, 4.6f))
            mesh.Pool(5, 5, .36f, 2.4f, Toy.Blue, Toy.Cream);
        mesh.Box(new(-4.2f, 0, -2.6f), new(1.5f, 5, 1.5f), Toy.Pink, .1f);
        for (var i = 1; i < 9; i++)
            mesh.Box(new(-4.2f, i * .55f, -1.75f), new(1, .12f, .25f), Toy.Cream, .03f);
        Animals.Duck.AddTo(mesh, -4.3f, -2.7f, 90, 1.4f, 5);
    })
    {
        Life = () => [SlideGenerator.Make(Chute, Toy.Yellow.Color), .. Enumerable.Range(0, 3).Select(Slider)],
    };

    /// <summary>A duck that slides down the chute, and swims in the pool for a while.</summary>
    static Node Slider(int number)
    {
        var chute = Chute;
        return new Node("duck") { Animals.Duck.Moving().Scaled(1.5f) }.Doing(time =>
        {
            var share = (time / Round + number / 3f) % 1 * 1.6f;
            return share < 1
                ? new(chute.PointAt(share * share * chute.Length) + new Vector3(0, .25f, 0), chute.RotationAt(share * share * chute.Length))
                : new(new(-1.8f + MathF.Sin(share * 9 + number), .2f, 4.6f + MathF.Cos(share * 9 + number)), Rotations.Yaw(share * 500));
        });
    }
}
