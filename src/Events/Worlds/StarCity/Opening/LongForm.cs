using static Engine.Finish;

namespace Events;

/// <summary>The form that is the fare for the cab, at full length. It rolls away from whoever has to pay.</summary>
sealed class LongForm
{
    public const float Length = 14.5f;

    const float Half = .85f, Seconds = 2.1f, Thick = .62f;

    static readonly Prop Sheet = new("long form", mesh =>
    {
        Strip(-Half, Half, 0, Length, 0, Satin(0xFFFFFF));
        for (var line = 1; line < Length / .42f - 1; line++)
            Strip(-.66f, line % 5 == 0 ? .1f : .62f, line * .42f, line * .42f + .16f, .012f, line % 9 == 1 ? Sign(0xF0453A) : Sign(0x9AB4D8));

        void Strip(float left, float right, float from, float to, float up, Finish finish) =>
            mesh.Quad(new(left, up, -from), new(right, up, -from), new(right, up, -to), new(left, up, -to), finish);
    });

    static readonly Prop Roll = new("roll", mesh => mesh.Axle(default, 1, Half * 2, Satin(0xFFFFFF), 20, .02f, 0xD8E2F0)
        .Axle(default, .3f, Half * 2 + .04f, 0x9AB4D8, 12));

    readonly Node _sheet = Sheet.Moving(), _roll = Roll.Moving();

    public LongForm() => Node = new("form") { _sheet, _roll };

    public Node Node { get; }

    /// <summary>Unrolls the form over the road. The roll gets thinner on its way, but never thin enough.</summary>
    public Task Unroll(CancellationToken token) => Tween.Between(.01f, 1, Seconds, share =>
    {
        var radius = float.Lerp(Thick, .16f, share);
        _sheet.Transform.LocalScale = new(1, 1, share);
        _roll.Transform.LocalScale = new(1, radius, radius);
        _roll.Transform.LocalPosition = new(0, radius, -share * Length);
        _roll.Transform.LocalRotation = Rotations.Euler(-share * 1500, 0, 0);
    }, Node).Ease(Ease.InOutQuad).Link(Node).Wait(token);
}
