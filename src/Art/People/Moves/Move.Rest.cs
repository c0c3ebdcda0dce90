/*
 * Makes the two clips of resting people, Sit and Sleep. Both build their stance from nothing
 * instead of from Stand, so whatever they leave out has the default of Stance, and both compute it
 * from the time.
 */
using static System.MathF;

namespace Art;

partial class Move
{
    /// <summary>On a seat of the height of a knee.</summary>
    public static readonly Clip Sit = Actor.Play("sit", 4, true, time =>
    {
        // The foot taps only while look is above .3, so with the head turned to that side. Chest
        // and head take the breath with opposite signs, which keeps the face level.
        float breath = Swing(time, 2), look = Swing(time, 4);
        return new()
        {
            Body = new(0, -.16f, 0), Chest = new(-4 + breath, 3 * look, 0), Head = new(2 - breath, 14 * look, 2 * Swing(time, 4, .2f)),
            LeftHand = new(-.03f, .1f, .2f), RightHand = new(-.03f, .1f, .2f),
            LeftFoot = new(.02f, 0, .22f), RightFoot = new(.02f, .012f * Max(0, Swing(time, .5f)) * (look > .3f ? 1 : 0), .24f),
        };
    });

    /// <summary>On the ground, legs stretched out, chin on the chest.</summary>
    public static readonly Clip Sleep = Actor.Play("sleep", 3, true, time =>
    {
        var breath = Swing(time, 3);
        return new()
        {
            Body = new(0, -.335f, -.1f), BodyTilt = new(-9, 0, 0), Chest = new(5 - 2.5f * breath, 0, 0), Head = new(23 + 5 * breath, 8, 9),
            LeftHand = new(.02f, .1f, .16f), RightHand = new(.02f, .1f, .16f),
            LeftFoot = new(.05f, .02f, .27f), RightFoot = new(.05f, .02f, .27f), Toes = (-55, -48),
        };
    });
}
