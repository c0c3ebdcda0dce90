using System.Numerics;
using static System.MathF;

namespace Art;

partial class Move
{
    public static Gait Walking => new() { Length = .72f, Reach = .2f, Contact = .56f, Lift = .07f, Bounce = .018f, Crouch = .055f };
    public static Gait Running => new() { Length = .46f, Reach = .25f, Contact = .36f, Lift = .15f, Bounce = .035f, Crouch = .06f };
    public static Gait Shuffling => new() { Length = 1.05f, Reach = .13f, Contact = .62f, Lift = .03f, Bounce = .008f, Crouch = .035f };

    public static readonly Clip Walk = Go("walk", Walking, lean: 4, arms: .17f, elbows: .03f);
    public static readonly Clip Run = Go("run", Running, lean: 14, arms: .2f, elbows: .17f);

    /// <summary>Hands behind the back, in no hurry to be anywhere else.</summary>
    public static readonly Clip Stroll = Go("stroll", Walking, lean: -4, arms: 0, elbows: 0, with: stance => stance with
    {
        LeftHand = new(-.1f, .06f, -.12f), RightHand = new(-.1f, .06f, -.12f), Head = stance.Head + new Vector3(-4, 0, 0),
    });

    /// <summary>Slowly, with hanging head and shoulders.</summary>
    public static readonly Clip SadWalk = Go("sad walk", Shuffling, lean: 10, arms: .05f, elbows: 0, with: stance => stance with
    {
        Chest = stance.Chest + new Vector3(10, 0, 0), Head = stance.Head + new Vector3(24, 0, 0),
    });

    public static readonly Clip TorchWalk = Go("torch walk", Shuffling, lean: 6, arms: .06f, elbows: .03f, with: stance => stance with
    {
        RightHand = new(.0f, .5f, .33f), RightFist = (1, 1), Head = stance.Head + new Vector3(6, 0, 0), Elbows = (0, .2f),
    });

    /// <summary>As a friend holds it: high, and with a free hand to wave.</summary>
    public static readonly Clip HoldTorch = Loop("hold torch", 2.6f, (0, Welcome(0, 0)), (.5f, Welcome(.55f, -8)), (.8f, Welcome(.55f, 8)), (1.1f, Welcome(.55f, -8)), (1.5f, Welcome(0, 0)));

    static Stance Welcome(float up, float wave) => Stand with
    {
        Head = new(-2, 0, -5), RightHand = new(.06f, .5f, .3f), RightFist = (1, 1), Elbows = (.5f, .2f),
        LeftHand = new(.03f + up * .3f, up * 1.15f, .02f + up * .15f), LeftWrist = new(0, 0, wave * 2), LeftFist = (0, 0),
    };

    public static readonly Clip CarryWalk = Go("carry walk", Walking, lean: 0, arms: 0, elbows: 0, with: Burden);

    static Clip Go(string name, Gait gait, float lean, float arms, float elbows, Func<Stance, Stance>? with = null) => Actor.Play(name,
        gait.Length, true, seconds =>
    {
        var time = seconds / gait.Length;
        var (left, leftToes) = gait.Foot(time);
        var (right, rightToes) = gait.Foot(time + .5f);
        // The left foot lands at 0. The body is lowest just after a step, and highest over the standing leg.
        var high = Cos((time * 2 - .62f) * Tau);
        var sway = Sin((time + .02f) * Tau);
        var swing = Cos((time - .03f) * Tau);
        var bent = elbows + .05f * arms / .17f * Abs(swing);
        var stance = new Stance
        {
            Body = new(-.012f * sway, gait.Bounce * high - gait.Crouch, 0),
            BodyTilt = new(lean * .5f, 5 * swing, -2.5f * sway),
            Chest = new(lean * .5f, -11 * swing, 3 * sway),
            Head = new(-lean * .7f + 1.5f * high, 5 * swing, -1.5f * sway),
            LeftHand = new(.02f, bent, -arms * swing + elbows * .8f), RightHand = new(.02f, bent, arms * swing + elbows * .8f),
            LeftFoot = left, RightFoot = right, Toes = (leftToes, rightToes),
            LeftFist = (.6f, .6f), RightFist = (.6f, .6f),
        };
        return with?.Invoke(stance) ?? stance;
    });
}
