/*
 * Makes the happy clips: jumps, clapping and dances. Cheer and Hop share Jump, which takes the
 * time as a share of the clip, so one curve serves two lengths and heights. Clap, Dance and Sway
 * derive a stance from one or two waves, and Disco goes through keys that vary Groove. The x of a
 * hand or foot counts outwards from its own side, so equal numbers on left and right mirror each
 * other.
 */
using static System.MathF;

namespace Art;

partial class Move
{
    /// <summary>Jumping for joy.</summary>
    public static readonly Clip Cheer = Actor.Play("cheer", .8f, true, time => Jump(time / .8f, .16f));

    /// <summary>A little hop, as when somebody pats a back.</summary>
    public static readonly Clip Hop = Actor.Play("hop", .5f, false, time => Jump(time / .5f, .1f));

    /// <summary>
    /// Expects time from 0 to 1, which is why callers divide by the length of their clip. Gathering
    /// peaks at .17, where the body is at -.08.
    /// </summary>
    static Stance Jump(float time, float height)
    {
        // A third on the ground, gathering; then off.
        var gather = time < .34f ? Sin(time / .34f * PI) : 0;
        // Half a sine wave over the remaining .66: 0 at takeoff, 1 at .67 and 0 again at the end,
        // so the body neither jumps at .34 nor at the start of the next round. At the top of a
        // Cheer the body is at .15 and the feet at .19, the extra .03 and the missing .01 being
        // the tucked knees.
        var fly = time < .34f ? 0 : Sin((time - .34f) / .66f * PI);
        // One step raises the arms and the other takes them down, and their product is 0 at both
        // ends. At 1 the hands are at a height of .72, at 0 at .1.
        var arms = HeadShape.Smooth(.2f, .5f, time) * (1 - HeadShape.Smooth(.8f, 1, time));
        return Stand with
        {
            Body = new(0, -.01f - .07f * gather + height * fly, 0), Chest = new(9 * gather - 6 * fly, 0, 0), Head = new(-10 * fly, 0, 0),
            LeftHand = new(.05f + .13f * arms, .1f + .62f * arms, .1f - .08f * arms),
            RightHand = new(.05f + .13f * arms, .1f + .62f * arms, .1f - .08f * arms), Elbows = (.5f, .5f),
            LeftFoot = new(.03f, (height + .03f) * fly, 0), RightFoot = new(.03f, (height + .03f) * fly, 0), Toes = (38 * fly, 38 * fly),
            LeftFist = (1, 1), RightFist = (1, 1),
        };
    }

    public static readonly Clip Clap = Actor.Play("clap", .5f, true, time =>
    {
        // Starts at 0, is 1 after .25 seconds and 0 again at .5, so the hands meet just where the
        // clip repeats. Their x goes from -.24, closed, to -.15, open.
        float open = .5f - .5f * Cos(time / .5f * Tau), bob = Swing(time, .5f);
        return Stand with
        {
            Body = new(0, -.014f + .006f * bob, 0), Chest = new(2 * bob, 0, 0), Head = new(-4 + 3 * bob, 0, 0),
            LeftHand = new(-.24f + .09f * open, .4f, .2f), RightHand = new(-.24f + .09f * open, .4f, .2f), Elbows = (.4f, .4f),
            LeftFist = (.05f, .05f), RightFist = (.05f, .05f),
        };
    });

    /// <summary>Hips left, hips right, arms after them.</summary>
    public static readonly Clip Dance = Actor.Play("dance", 1, true, time =>
    {
        // Abs makes the beat come twice for each swing of the hips. Below, Max with side and with
        // -side lifts one foot at a time: while one is up, the other gets 0 and stays on the
        // floor.
        float side = Swing(time, 1), beat = Abs(Swing(time, 1, .25f));
        return Stand with
        {
            Body = new(.055f * side, -.045f + .03f * beat, 0), BodyTilt = new(0, 10 * side, 5 * side),
            Chest = new(0, -18 * side, -9 * side), Head = new(4 * beat, 10 * side, 7 * side),
            LeftHand = new(.08f, .36f + .13f * side, .2f), RightHand = new(.08f, .36f - .13f * side, .2f), Elbows = (.7f, .7f),
            LeftFoot = new(.04f, .03f * Max(0, side), 0), RightFoot = new(.04f, .03f * Max(0, -side), 0),
            Toes = (25 * Max(0, side), 25 * Max(0, -side)),
            LeftFist = (1, 1), RightFist = (1, 1),
        };
    });

    /// <summary>Both arms in the air, from one side to the other.</summary>
    public static readonly Clip Sway = Actor.Play("sway", 1.5f, true, time =>
    {
        // The hands get opposite signs because x counts outwards on both: with side at 1 the left
        // is at 0 and the right at .28, and so both arms have gone the same way.
        float side = Swing(time, 1.5f), beat = Abs(Swing(time, 1.5f, .25f));
        return Stand with
        {
            Body = new(.05f * side, -.05f + .035f * beat, 0), BodyTilt = new(0, 0, -5 * side), Chest = new(-4, 0, -10 * side), Head = new(-8 + 5 * beat, 0, 8 * side),
            LeftHand = new(.14f - .14f * side, .7f, .06f), RightHand = new(.14f + .14f * side, .7f, .06f), Elbows = (.5f, .5f),
            LeftFoot = new(.05f, 0, 0), RightFoot = new(.05f, 0, 0), Toes = (20 * Max(0, side), 20 * Max(0, -side)),
            LeftFist = (.1f, .1f), RightFist = (.1f, .1f),
        };
    });

    /// <summary>One finger to the sky, one to the floor.</summary>
    public static readonly Clip Disco = Loop("disco", 1.2f,
        (0, Groove with { Body = new(.05f, -.04f, 0), BodyTilt = new(0, -8, 6), Chest = new(0, 14, 4), Head = new(-12, 16, 0), RightHand = HighHand }),
        (.3f, Groove),
        (.6f, Groove with { Body = new(-.05f, -.04f, 0), BodyTilt = new(0, 8, -6), Chest = new(8, -18, -4), Head = new(10, -10, 0),
            RightHand = new(-.32f, .08f, .2f) }),
        (.9f, Groove));

    /// <summary>
    /// The middle of the dance, and the base of its two extremes. The keys of Disco leave fists,
    /// feet and the left hand alone, so the finger stays out all the way between HighHand and the
    /// floor.
    /// </summary>
    static Stance Groove => Stand with
    {
        Body = new(0, -.06f, 0), Chest = new(6, 0, 0), RightHand = new(0, .45f, .28f), RightFist = (1, 0), LeftHand = OnHip, Elbows = (1.2f, .5f),
        LeftFoot = new(.05f, 0, 0), RightFoot = new(.05f, 0, 0),
    };
}
