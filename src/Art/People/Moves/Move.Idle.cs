/*
 * Makes the clips of somebody who stands and waits. Idle, Wait and HandsOnHips hand a stance to
 * Breathe, which lays breathing and a slow shift of weight over it; clips elsewhere in the class
 * use it too. Rock works out its own stance from the time, while LookAround and Stretch are lists
 * of keys that start from Stand.
 */
using static System.MathF;

namespace Art;

partial class Move
{
    /// <summary>Breathing, and shifting the weight from one leg to the other.</summary>
    public static readonly Clip Idle = Actor.Play("idle", 4, true, time => Breathe(time, Stand));

    /// <summary>Arms crossed, one foot tapping.</summary>
    public static readonly Clip Wait = Actor.Play("wait", 4, true, time => Breathe(time, Stand with
    {
        LeftHand = new(-.2f, .25f, .17f), RightHand = new(-.23f, .28f, .14f), Elbows = (.35f, .35f),
        Toes = (0, time < 2.4f ? -16 * Max(0, Swing(time, .6f)) : 0),
    }));

    /// <summary>
    /// The hands have the same numbers as OnHip, so a change to one needs a change to the other if
    /// the poses are to match.
    /// </summary>
    public static readonly Clip HandsOnHips = Actor.Play("hands on hips", 4, true, time => Breathe(time, Stand with
    {
        LeftHand = new(.0f, .1f, .05f), RightHand = new(.0f, .1f, .05f), Elbows = (1.2f, 1.2f),
    }));

    /// <summary>Back and forth between heels and toes, hands behind.</summary>
    public static readonly Clip Rock = Actor.Play("rock", 2, true, time =>
    {
        // Abs lifts body and feet at both ends of the swing, since heels and toes raise a person
        // alike; the sign of the swing goes to the toes and decides which it is.
        var forward = Swing(time, 2);
        return Stand with
        {
            Body = new(0, -.008f + .02f * Abs(forward), .02f * forward), BodyTilt = new(3 * forward, 0, 0),
            Head = new(-3 * forward, 0, 3 * Swing(time, 2, .2f)),
            LeftHand = new(-.1f, .06f, -.12f), RightHand = new(-.1f, .06f, -.12f),
            LeftFoot = new(0, .012f * Abs(forward), 0), RightFoot = new(0, .012f * Abs(forward), 0), Toes = (15 * forward, 15 * forward),
        };
    });

    /// <summary>
    /// Each side has two keys two degrees apart, 48 and 50, so that the look lingers without
    /// freezing. The hand goes up for the second side only.
    /// </summary>
    public static readonly Clip LookAround = Loop("look around", 3.6f,
        (0, Stand),
        (.5f, Stand with { Head = new(0, 48, 0), Chest = new(0, 14, 0) }),
        (1.3f, Stand with { Head = new(-4, 50, 0), Chest = new(0, 16, 0) }),
        (1.9f, Stand with { Head = new(0, -48, 0), Chest = new(0, -14, 0), RightHand = new(-.08f, .62f, .2f), Elbows = (0, .6f) }),
        (2.9f, Stand with { Head = new(-4, -50, 0), Chest = new(0, -16, 0), RightHand = new(-.08f, .63f, .2f), Elbows = (0, .6f) }));

    /// <summary>A long day: arms up, back bent, and down again.</summary>
    public static readonly Clip Stretch = Loop("stretch", 5,
        (0, Stand), (1.6f, Stand),
        (2.4f, Stand with { Body = new(0, .015f, 0), Chest = new(-10, 0, 0), Head = new(-14, 0, 0), LeftHand = new(.12f, .74f, 0),
            RightHand = new(.12f, .74f, 0), Elbows = (.8f, .8f) }),
        (3.2f, Stand with { Body = new(0, .015f, 0), Chest = new(-11, 5, 5), Head = new(-16, 0, 4), LeftHand = new(.14f, .73f, 0),
            RightHand = new(.1f, .76f, 0), Elbows = (.8f, .8f) }),
        (3.9f, Stand with { Chest = new(6, 0, 0), Head = new(10, 0, 0) }));

    /// <summary>
    /// Keeps toes, elbows, wrists and fists of the given stance and adds breath to its hands, but
    /// overwrites body, tilt, chest, head and feet. A pose that needs its own head or chest must
    /// therefore set them on the result, as CoolPose and Phone do.
    /// </summary>
    static Stance Breathe(float time, Stance stance)
    {
        // Periods of 2 and 4 seconds fit the clips of 4 seconds that call this; another length
        // that isn't a multiple of 4 would jump where it starts again.
        float breath = Swing(time, 2), weight = Swing(time, 4);
        return stance with
        {
            Body = new(.02f * weight, -.014f + .004f * breath, 0), BodyTilt = new(0, 0, 1.5f * weight),
            Chest = new(1.2f * breath, 2 * weight, -1.5f * weight), Head = new(-breath, 7 * Swing(time, 4, .12f), 1.5f * weight),
            LeftHand = stance.LeftHand + new System.Numerics.Vector3(0, .01f * breath, 0),
            RightHand = stance.RightHand + new System.Numerics.Vector3(0, .01f * breath, 0),
            LeftFoot = new(.02f, 0, 0), RightFoot = new(.02f, 0, .02f),
        };
    }
}
