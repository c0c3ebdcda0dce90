using static Engine.Finish;

namespace Events;

/// <summary>What the <see cref="OneArmedBandit"/> plays with himself while nobody else does.</summary>
static class LonelyGame
{
    /// <summary>Seconds from one game to the next.</summary>
    const float Round = 9;

    const int Pictures = 6;

    /// <summary>Degrees by which the pictures on the line that pays look up, to the player.</summary>
    const float ToPlayer = 26;

    static readonly (string Word, SignColors Colors)[] Signs = [("7", On(0xE0303A, 0x7A1018)), ("$", On(0x2F9A6A, 0x12402A)), ("BAR", On(0x2E5AB8, 0x14285A))];

    /// <summary>A drum with six pictures, of which only one is a seven.</summary>
    public static readonly Prop Drum = new("drum", mesh =>
    {
        mesh.Axle(default, .78f, 1.04f, Sign(0xFFFFFF), 18, .03f);
        for (var i = 0; i < Pictures; i++)
            using (mesh.At(pitch: i * 360 / Pictures))
            {
                var (word, colors) = Signs[i == 0 ? 0 : 2 - i % 2];
                var sign = SignPainter.Word(word, .7f, .8f, colors);
                mesh.Picture(Side.Upright(new(0, -.4f, .8f), .9f, .8f), sign.UpperLeft, sign.LowerRight, Sign(0xFFFFFF));
            }
    });

    /// <summary>How far his arm is down, from 0 to 1.</summary>
    public static float Pull(float time) => HeadShape.Smooth(0, .5f, time % Round) - HeadShape.Smooth(.8f, 1.5f, time % Round);

    /// <summary>How high he lifts his hat to a winner.</summary>
    public static float Salute(float time) =>
        Wins((int)(time / Round) + 1) ? 1.1f * (HeadShape.Smooth(4.4f, 4.9f, time % Round) - HeadShape.Smooth(6.6f, 7.1f, time % Round)) : 0;

    /// <summary>How far a drum has turned. They stop from left to right.</summary>
    public static Pose Spin(float time, int drum)
    {
        var game = (int)(time / Round);
        var share = HeadShape.Smooth(.5f, 2.6f + drum * .8f, time % Round);
        var turns = float.Lerp(Picture(game, drum), Picture(game + 1, drum) + Pictures * (4 + drum * 2), share);
        return new(default, Rotations.Euler(turns * 360 / Pictures + ToPlayer, 0));
    }

    /// <summary>The picture in front after a game.</summary>
    static int Picture(int game, int drum) => Wins(game) ? 0 : game * (drum + 2) % Pictures;

    static bool Wins(int game) => game % 3 == 0;

    static SignColors On(uint letters, uint outline) => new(Color.White, Color.Hex(0xE8E0D0), Color.Hex(letters), Color.Hex(outline));
}
