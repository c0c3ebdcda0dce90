using System.Numerics;

namespace Game;

/// <summary>What a dancer! But Ziggy waits before a door.</summary>
static class NotDancing
{
    static readonly Sign Occupied = SignPainter.Word("OCCUPIED", 1.1f, .34f, SignColors.Red);
    static readonly uint[] Disco = [0xFF4FA8, 0x3FA7FF, 0xFFD23F, 0x5BE08A];

    public static void Play(Film film)
    {
        film.Sky = new(0x3A1F78, 0x7A3FC0);
        film.Roadside(Land.Nevada, 14);
        film.Place(Buildings.Toilet);
        var ziggy = film.Place(Cast.Ziggy, -.6f, -.6f);
        ziggy.Node.Require<Animator>().SetInt("DanceRandom", 1);
        ziggy.Do("Dance");
        ziggy.Feel(Mood.Cool);

        film.Look(0, new(new(-.6f, 1.5f, -.6f), 3.1f, -8, 10));
        film.Look(0, new(new(-.6f, 1.35f, -.6f), 2.5f, 12, 6), 2.9f);
        film.Say(.3, 1);
        for (var beat = 0; beat < 12; beat++)
        {
            var light = Color.Hex(Disco[beat % Disco.Length]);
            film.At(beat * .25, () => film.Light = Lit(light));
            film.Sound(beat * .25, beat % 2 == 0 ? Effects.Tap : Effects.Tick);
        }

        film.At(3, () =>
        {
            film.Sky = new(0x4FB4F4, 0xFFE3B0);
            film.Light = Lighting.Display;
            ziggy.Do("Stress");
            ziggy.Feel(Mood.Worried);
        });
        film.Sound(3, Effects.Error);
        film.Look(3, new(new(-.6f, 1.4f, -.6f), 1.6f, 0, 0));
        film.Say(3.1, 2);
        var signs = film.Place(mesh =>
        {
            foreach (var x in new[] { -2.43f, 1.23f })
                mesh.Board(Occupied, x, 1.35f, .08f, 0xFFF4DF, .05f, legs: false);
        });
        signs.Transform.LocalPosition = new(0, 0, -2.42f);
        signs.ActiveSelf = false;
        film.At(4.4, () => signs.ActiveSelf = true);
        film.Look(4.4, new(new(-.5f, 2.1f, -1.5f), 5.4f, -10, 7));
        film.At(4.4, () => ziggy.Do("Dance"));
    }

    static Lighting Lit(Color color) => Lighting.Display with
    {
        Sun = new Vector3(color.R, color.G, color.B) * 2.6f, Sky = new Vector3(color.R, color.G, color.B) * .5f + new Vector3(.15f), Bounce = new(.2f),
    };
}
