using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The clerk's eyes, each with a drum in it. What they see is what you get.</summary>
static class Reel
{
    const int Faces = 6;

    /// <summary>Seconds from one game to the next, until the first drum stops, and from there to each other one.</summary>
    const float Round = 9, First = 1.6f, Next = .7f;

    const float Radius = .84f;

    /// <summary>Where the eyes are, from the middle of the head, and how far each looks aside.</summary>
    public static readonly IReadOnlyList<(Vector3 Place, float Turn)> Places =
        [(new(-2.02f, .2f, .72f), 14), (new(0, .2f, .98f), 0), (new(2.02f, .2f, .72f), -14)];

    static readonly Prop Drum = new("drum", mesh =>
    {
        string[] signs = ["7", "?", "7", "!", "7", "0"];
        var width = 2 * Radius * MathF.Tan(MathF.PI / Faces);
        for (var face = 0; face < Faces; face++)
            using (mesh.At(pitch: face * 360f / Faces))
            {
                var ink = signs[face] == "7" ? new SignColors(Color.White, Color.White, Color.Hex(0xF0453A), Color.Hex(0x8A1218))
                    : new(Color.White, Color.White, Color.Hex(0x4AB8F0), Color.Hex(0x123C8A));
                var sign = SignPainter.Word(signs[face], 1.5f, .95f, ink);
                mesh.Picture(Side.Upright(new(0, -width / 2, Radius), 1.5f, width), sign.UpperLeft, sign.LowerRight, Sign(0xFFFFFF));
            }
    });

    /// <summary>The socket around an eye, and a brow that has seen enough forms.</summary>
    public static void Socket(MeshBuilder mesh, Finish skin)
    {
        using (mesh.At(z: .72f, pitch: -90))
            mesh.Lathe(default, [(.9f, -1.2f), (1.04f, -.3f), (1.04f, -.06f), (.96f, .14f), (.76f, .2f), (.74f, -.3f)],
                [skin, skin, 0xFFFFFF, 0xFFFFFF, 0x9AB4D8], 32, Caps.None);
        mesh.Tube(Arc(.92f, .3f, new(0, .86f, .86f)), .15f, skin.Shade(.6f), sides: 8);
    }

    /// <summary>A brow, or upside down a mouth.</summary>
    public static Vector3[] Arc(float reach, float rise, Vector3 foot) =>
        [.. Enumerable.Range(-4, 9).Select(i => foot + new Vector3(i * reach / 4, rise * (1 - i * i / 16f), -i * i * .006f))];

    public static Node Eyes() => new("eyes")
    {
        Places.Select((eye, number) => new Node("eye") { Turning(number) }.At(eye.Place.X, eye.Place.Y, eye.Place.Z).Turned(eye.Turn)).ToArray(),
    };

    static Node Turning(int number)
    {
        var drum = Drum.Moving().Doing(time => new(default, Rotations.Euler(Turns(time, number) * 360f / Faces, 0, 0)));
        // Its shadow would fall on nothing but the socket, and would have to be drawn anew in every frame.
        drum.Require<MeshRenderer>().CastsShadow = false;
        return drum;
    }

    /// <summary>How far the lever is down, from 0 to 1, just before the drums turn.</summary>
    public static float Pull(float time) => MathF.Max(0, MathF.Sin(Math.Clamp(time % Round / .8f, 0, 1) * MathF.PI));

    /// <summary>How far a drum has turned, in pictures. Two of three agree most of the time; that is called a majority, and wins nothing.</summary>
    static float Turns(float time, int number)
    {
        var (round, spent) = ((int)(time / Round), time % Round - .4f);
        var share = Math.Clamp(spent / (First + number * Next), 0, 1);
        return Stop(round, number) + (Stop(round + 1, number) - Stop(round, number)) * (1 - MathF.Pow(1 - share, 2));
    }

    static int Stop(int round, int number) => round * 12 + (number + round) % 3 * 2 + (number == round % 3 && round % 4 != 0 ? 1 : 0);
}
