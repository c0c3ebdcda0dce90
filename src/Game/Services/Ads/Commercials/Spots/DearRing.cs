using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>Crane buys a ring, and sells it.</summary>
static class DearRing
{
    static readonly Sign Cheap = SignPainter.Word("$5", 1.2f, .7f, SignColors.Green), Dear = SignPainter.Word("$500", 1.2f, .7f, SignColors.Red),
        Cash = SignPainter.Word("CASH!", 1.5f, .5f, SignColors.Yellow);

    public static void Play(Film film)
    {
        film.Sky = new(0xFFC23C, 0xFFEFB8);
        film.Place(Buildings.PawnShop, 0, -5);
        film.Place(mesh => mesh.Box(new(0, -.3f, 0), new(300, .3f, 300), Land.Nevada.Ground, 0));
        film.Place(mesh => mesh
            .Picture(Side.Upright(new(0, .18f, 4.31f), 1.5f, .5f), Cash.UpperLeft, Cash.LowerRight, Finish.Sign(0xFFFFFF))
            .Box(new(0, 0, 4), new(2.7f, .85f, .6f), Satin(0x5B3C98), .04f).Box(new(0, .85f, 4), new(2.9f, .09f, .75f), Satin(0xFFC93A), .03f)
            .Box(new(0, .94f, 4.05f), new(.4f, .08f, .34f), 0xC0243C, .03f));
        var ring = film.Place(mesh =>
        {
            mesh.Ring(.13f, .028f, Satin(0xFFC93A));
            mesh.Lathe(new(0, .1f, 0), [(.01f, .01f), (.085f, .09f), (.055f, .13f)], [Glass(0x9CE8FF), Glass(0xE8FBFF)], 8, smoothing: 0);
        });
        ring.Transform.LocalPosition = new(0, 1.16f, 4.05f);
        var tag = film.Place(mesh =>
        {
            mesh.Box(new(0, -.38f, 0), new(1.26f, .76f, .06f), Satin(0xFFF4DF), .03f);
            mesh.Picture(Side.Upright(new(0, -.35f, .035f), 1.2f, .7f), Cheap.UpperLeft, Cheap.LowerRight, Finish.Sign(0xFFFFFF));
            using (mesh.At(pitch: 180))
                mesh.Picture(Side.Upright(new(0, -.35f, .035f), 1.2f, .7f), Dear.UpperLeft, Dear.LowerRight, Finish.Sign(0xFFFFFF));
        });
        tag.Transform.LocalPosition = new(0, 2.35f, 3.7f);
        tag.Transform.LocalScale = new(.8f);
        var crane = film.Place(Cast.Crane, -.55f, 3.2f, 170);
        var pilar = film.Place(Cast.Pilar, .75f, 3.2f, 190);
        crane.Feel(Mood.Smile);
        pilar.Feel(Mood.Happy);

        film.Look(0, new(new(0, 1.55f, 4), 2.35f, 0, 10));
        film.Say(.3, 1);
        film.At(.3, () => crane.Speak(true));
        film.At(2.2, () => crane.Speak(false));
        film.At(2.8, tag.TurnTo(new(180, 0, 0), .5f).Ease(Ease.OutBack));
        film.Sound(2.8, Effects.Card);
        film.Say(3.1, 2);
        film.At(3.1, () => crane.Feel(Mood.Smirk));
        film.At(3.4, () => pilar.Feel(Mood.Surprised));
        film.At(4.9, () => pilar.Feel(Mood.Angry));
        film.At(4.9, () => pilar.Do("FistShake"));
        // The counter makes room for the last sign.
        film.Look(5.3, new(new(0, .95f, 4), 2.35f, 0, 10), .4f);
    }

    static void Ring(this MeshBuilder mesh, float radius, float width, Finish finish)
    {
        var path = new Vector3[25];
        for (var i = 0; i < path.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (path.Length - 1));
            path[i] = new(cos * radius, sin * radius, 0);
        }
        mesh.Tube(path, width, finish, sides: 10);
    }
}
