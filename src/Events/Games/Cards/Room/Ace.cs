using System.Numerics;
using static System.MathF;

namespace Events;

/// <summary>An ace that falls from above, or sticks somewhere in the room. Nobody knows where it comes from.</summary>
sealed class Ace : Component
{
    const float Pause = 8, Fall = 3.6f, Top = 2.1f;

    static readonly MeshShelf<string> Meshes = new();

    static readonly Sign Print = SignPainter.Paint(.5f, .7f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 50, 70), 0xFFFFFF, 0xF0ECF6);
        canvas.Fill(CardSurfaces.Spade(25, 36, 15), 0x2A2440);
        canvas.Fill(Shape.Letters("A", 9, 17, 15), 0x2A2440);
        canvas.Fill(Shape.Letters("A", 41, 66, 15), 0x2A2440);
    }, fillsScreen: true);

    float _time = Pause * 1.7f;

    /// <summary>An ace that sticks somewhere.</summary>
    public static Node Stuck(Vector3 place, Vector3 turn)
    {
        var ace = Card();
        ace.Transform.SetPose(place, Rotations.Euler(turn));
        return ace;
    }

    public static Node Falling() => new("falling ace") { new Ace(), Card() };

    protected override void OnUpdate()
    {
        _time += Delta;
        var (number, share) = ((int)(_time / Pause), _time % Pause / Fall);
        var x = (number % 2 == 0 ? .64f : -.66f) + .12f * Sin(_time * 3.1f);
        Transform.LocalPosition = new(x, float.Lerp(Top, .3f, Math.Min(share, 1)), -.35f + .1f * Cos(_time * 3.1f));
        Transform.LocalRotation = Rotations.Euler(-14 + 30 * Sin(_time * 2.3f), 26 * Sin(_time * 3.1f), -24 + 40 * Cos(_time * 1.7f));
    }

    static Node Card() => new("ace")
    {
        new MeshRenderer
        {
            Mesh = Meshes.Get("ace", () => new MeshBuilder { CloseUp = true }
                .Box(new(0, -.125f, -.002f), new(.18f, .25f, .004f), 0xFFFFFF, .001f)
                .Picture(Side.Upright(new(0, -.122f, .003f), .174f, .244f), Print.UpperLeft, Print.LowerRight, Finish.Sign(0xFFFFFF)).Build("ace")),
            Material = SignPainter.Material, Moves = true,
        },
    };
}
