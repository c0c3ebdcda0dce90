/*
 * Makes the gestures that go with talk, from waving to phoning. Short ones are keys for Once, and
 * many of them begin and end in Stand so that they can be played between other moves; each has a
 * stance method or property that holds what its keys have in common. CoolPose and Phone instead
 * take the result of Breathe and replace parts of it. Three hand positions at the top are shared
 * with other clips of the class.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

// What people do while they talk.
partial class Move
{
    /// <summary>
    /// These are properties, not fields, because clips in other parts of the class read them while
    /// static fields are being set, and C# promises no order between the parts. A field could still
    /// be zero by then.
    /// </summary>
    static Vector3 HighHand => new(.19f, .7f, .05f);
    /// <summary>
    /// Negative x brings the hand across to the middle of the body.
    /// </summary>
    static Vector3 Chin => new(-.26f, .5f, .23f);
    /// <summary>
    /// With x at 0 it fits either hand.
    /// </summary>
    static Vector3 OnHip => new(0, .1f, .05f);

    /// <summary>The whole arm, from far away.</summary>
    public static readonly Clip Wave = Once("wave",
        (0, Stand),
        (.3f, Greeting(14, .03f)), (.5f, Greeting(-16, -.05f)), (.7f, Greeting(16, .04f)), (.9f, Greeting(-16, -.05f)),
            (1.1f, Greeting(16, .04f)), (1.3f, Greeting(-10, -.03f)),
        (1.7f, Stand));

    /// <summary>
    /// The hand swings around HighHand and sinks by .4 of the way to either side, which bends the
    /// line into an arc: .05 aside is .02 lower. The keys give wrist and aside the same sign, so
    /// the hand leans the way the arm goes.
    /// </summary>
    static Stance Greeting(float wrist, float aside) => Stand with
    {
        Body = new(.015f, 0, 0), Chest = new(-3, -4, -4), Head = new(-5, 0, 7),
        RightHand = HighHand + new Vector3(aside, -Abs(aside) * .4f, 0), RightWrist = new(0, 0, wrist), RightFist = (0, 0), Elbows = (0, .7f),
    };

    /// <summary>Two fingers' worth of hello.</summary>
    public static readonly Clip ShortWave = Once("short wave",
        (0, Stand), (.25f, Hello(18)), (.42f, Hello(-18)), (.59f, Hello(18)), (.76f, Hello(-10)), (1.1f, Stand));

    /// <summary>
    /// Just the wrist moves. The last swing is -10 instead of -18, so the wave dies down before the
    /// arm drops.
    /// </summary>
    static Stance Hello(float wrist) => Stand with
    {
        Head = new(-2, 0, 8), RightHand = new(.08f, .48f, .22f), RightWrist = new(0, 0, wrist), RightFist = (.02f, .02f), Elbows = (0, .15f),
    };

    /// <summary>
    /// Three shakes, .3 seconds apart, with the raised fist between them.
    /// </summary>
    public static readonly Clip FistShake = Once("fist shake",
        (0, Stand),
        (.25f, Threat(0, 0)), (.4f, Threat(.07f, 6)), (.55f, Threat(0, 0)), (.7f, Threat(.07f, 6)), (.85f, Threat(0, 0)),
            (1, Threat(.07f, 6)), (1.15f, Threat(0, 0)),
        (1.6f, Stand));

    /// <summary>
    /// What the fist loses in height it gains in reach: .07 down takes it from .62 to .55 and from
    /// .24 to .31 ahead, and the chest follows from 6 to 12.
    /// </summary>
    static Stance Threat(float down, float bow) => Stand with
    {
        BodyTilt = new(4, 0, 0), Chest = new(6 + bow, -12, 0), Head = new(4, 8, 0),
        RightHand = new(-.02f, .62f - down, .24f + down), LeftHand = OnHip, RightFist = (1, 1), LeftFist = (1, 1), Elbows = (1.2f, .2f),
    };

    /// <summary>Nothing to hide, nothing to be done.</summary>
    public static readonly Clip HandsUp = Once("hands up",
        (0, Stand), (.3f, Shrug), (1.3f, Shrug with { Head = new(-3, 0, 9) }), (1.7f, Stand));

    /// <summary>
    /// HandsUp holds this for a second and changes the head alone, which rolls from -8 to 9.
    /// </summary>
    static Stance Shrug => Stand with
    {
        Body = new(0, .005f, 0), Chest = new(-5, 0, 0), Head = new(-4, 0, -8),
        LeftHand = new(.2f, .42f, .14f), RightHand = new(.2f, .42f, .14f), LeftWrist = new(0, 40, 0), RightWrist = new(0, 40, 0),
        LeftFist = (0, 0), RightFist = (0, 0),
    };

    /// <summary>An open hand lays out the facts, one by one.</summary>
    public static readonly Clip Explain = Once("explain",
        (0, Fact(0) with { LeftHand = OnHip }), (.3f, Fact(.05f)), (.6f, Fact(0)), (.95f, Fact(.06f)), (1.3f, Fact(0)), (1.7f, Fact(.03f)), (2.2f, Fact(.01f)));

    /// <summary>
    /// One number moves hand and head together: at .06 the hand is up at .39 and .13 out, and the
    /// head has gone from 2 to -4.6. Elbows are left, then right, so the wide 1.2 belongs to the
    /// arm on the hip.
    /// </summary>
    static Stance Fact(float up) => Stand with
    {
        Chest = new(-2, 3, 0), Head = new(2 - up * 110, -3, 4), RightHand = OnHip, RightFist = (1, 1),
        LeftHand = new(.1f + up * .5f, .33f + up, .24f), LeftWrist = new(0, 50, 0), LeftFist = (0, 0), Elbows = (.2f, 1.2f),
    };

    /// <summary>Hands on the cheeks, swaying.</summary>
    public static readonly Clip Amazed = Actor.Play("amazed", 2.4f, true, time => Stand with
    {
        Body = new(.015f * Swing(time, 2.4f), -.01f, 0), Chest = new(-4, 3 * Swing(time, 2.4f), 0), Head = new(-6, 0, 6 * Swing(time, 2.4f)),
        LeftHand = new(-.08f, .64f, .21f), RightHand = new(-.08f, .64f, .21f), LeftFist = (.1f, .1f), RightFist = (.1f, .1f), Elbows = (.2f, .2f),
    });

    /// <summary>One finger up: this is the important part.</summary>
    public static readonly Clip PointUp = Once("point up",
        (0, Stand), (.22f, Lesson(.03f)), (.34f, Lesson(0)), (.9f, Lesson(0)), (1.05f, Lesson(.05f)), (1.2f, Lesson(0)), (1.7f, Lesson(0)),
            (2.1f, Stand));

    /// <summary>
    /// The finger and the chin go up together: .05 more height tips the head from -5 to -8. Equal
    /// keys from .34 to .9 make the pause before the second jab.
    /// </summary>
    static Stance Lesson(float up) => Stand with
    {
        Chest = new(-3, -6, 0), Head = new(-5 - up * 60, 6, -4), RightHand = new(.04f, .6f + up, .22f), RightFist = (1, 0),
        LeftHand = OnHip, Elbows = (1.2f, .15f),
    };

    /// <summary>Both hands on the head, which shakes: this can't be true.</summary>
    public static readonly Clip Stress = Once("stress",
        (0, Stand), (.3f, Despair(0)), (.55f, Despair(16)), (.8f, Despair(-16)), (1.05f, Despair(16)), (1.3f, Despair(-16)),
            (1.55f, Despair(0)), (2, Stand));

    /// <summary>
    /// Only the head turns; the hands keep their place. The clip enters and leaves through a turn
    /// of 0, so the shaking starts and ends in the middle.
    /// </summary>
    static Stance Despair(float turn) => Stand with
    {
        Body = new(0, -.03f, 0), Chest = new(10, 0, 0), Head = new(12, turn, 0),
        LeftHand = new(.06f, .76f, .06f), RightHand = new(.06f, .76f, .06f), LeftFist = (.3f, .3f), RightFist = (.3f, .3f), Elbows = (.7f, .7f),
    };

    /// <summary>A hand at the chin, the other under the elbow.</summary>
    public static readonly Clip Think = Loop("think", 3.2f,
        (0, Thought(8, 0)), (1, Thought(10, 2)), (1.5f, Thought(-9, -4)), (2.6f, Thought(-10, -6)));

    /// <summary>
    /// Lean is used twice, to turn the head and to tip it to the same degree. Look is added to -4,
    /// so the last key, with -6, raises the face to -10.
    /// </summary>
    static Stance Thought(float lean, float look) => Stand with
    {
        Chest = new(2, 0, 0), Head = new(-4 + look, lean, lean), RightHand = Chin, LeftHand = new(-.22f, .25f, .18f),
        RightFist = (.8f, .1f), Elbows = (.2f, .1f),
    };

    /// <summary>A step back, hands in the air.</summary>
    public static readonly Clip Startled = Once("startled",
        (0, Stand),
        (.12f, Stand with { Body = new(0, -.05f, 0), Chest = new(8, 0, 0) }),
        (.3f, Shock with { Body = new(0, .06f, -.06f), LeftFoot = new(.05f, .06f, -.06f), RightFoot = new(.05f, .06f, -.06f), Toes = (30, 30) }),
        (.5f, Shock), (1.2f, Shock with { Head = new(-8, 0, 0) }), (1.6f, Stand));

    /// <summary>
    /// Body and feet are all .06 back, which makes it a step and not a lean. The key before it in
    /// Startled has the same .06 but is off the ground, so the landing is straight down.
    /// </summary>
    static Stance Shock => Stand with
    {
        Body = new(0, -.05f, -.06f), BodyTilt = new(-5, 0, 0), Chest = new(-10, 0, 0), Head = new(2, 0, 0),
        LeftHand = new(.12f, .5f, .2f), RightHand = new(.12f, .5f, .2f), LeftFist = (0, 0), RightFist = (0, 0), Elbows = (.5f, .5f),
        LeftFoot = new(.05f, 0, -.06f), RightFoot = new(.05f, 0, -.06f),
    };

    /// <summary>Arms crossed, chin up, one foot out.</summary>
    public static readonly Clip CoolPose = Actor.Play("cool pose", 4, true, time => Breathe(time, Stand) with
    {
        BodyTilt = new(-3, 14, 0), Chest = new(-6, 6, 0), Head = new(-9, -16, -7),
        LeftHand = new(-.2f, .25f, .17f), RightHand = new(-.23f, .28f, .14f), Elbows = (.35f, .35f), RightFoot = new(.07f, 0, .1f),
    });

    /// <summary>
    /// The hand waits at the lips from .35 to .65 while the head nods, then goes forward and
    /// outward. Both later keys repeat the wrist's -60, so the open hand stays bent as it drifts
    /// aside.
    /// </summary>
    public static readonly Clip BlowKiss = Once("blow kiss",
        (0, Stand), (.35f, ToLips), (.65f, ToLips with { Head = new(5, 0, 6) }),
        (.9f, Stand with { BodyTilt = new(5, 0, 0), Chest = new(6, -8, 0), Head = new(-6, 4, 10), RightHand = new(-.04f, .5f, .35f),
            RightWrist = new(-60, 0, 0), RightFist = (0, 0) }),
        (1.3f, Stand with { BodyTilt = new(4, 0, 0), Chest = new(4, -8, 0), Head = new(-6, 4, 12), RightHand = new(.06f, .46f, .35f),
            RightWrist = new(-60, 0, 0), RightFist = (0, 0) }),
        (1.8f, Stand));

    /// <summary>
    /// Holds the hand in front of the mouth, with x negative to reach the middle.
    /// </summary>
    static Stance ToLips => Stand with { Chest = new(-2, 0, 0), Head = new(2, 0, 4), RightHand = new(-.25f, .58f, .24f),
        RightFist = (.2f, .1f), Elbows = (0, .3f) };

    /// <summary>Into the fist, three times.</summary>
    public static readonly Clip Cough = Once("cough",
        (0, Stand), (.25f, Hack(4)), (.36f, Hack(20)), (.55f, Hack(6)), (.66f, Hack(22)), (.85f, Hack(6)), (.96f, Hack(18)),
            (1.2f, Hack(4)), (1.6f, Stand));

    /// <summary>
    /// A bow of 20 bends the chest by 20, the head by 10 more, and lowers the body to -.03. The
    /// keys take .11 seconds down and .19 back up, and that difference makes it a cough and not a
    /// nod.
    /// </summary>
    static Stance Hack(float bow) => Stand with
    {
        Body = new(0, -.01f - bow * .001f, 0), Chest = new(bow, 0, 0), Head = new(bow * .5f, 0, 0), RightHand = new(-.25f, .55f, .22f),
        RightFist = (1, 1), Elbows = (0, .4f),
    };

    /// <summary>One hand at the ear, the other explains.</summary>
    public static readonly Clip Phone = Actor.Play("phone", 4, true, time =>
    {
        // Chest, head and both hands are set after Breathe, so its breath shows only in the body,
        // while its shift of weight remains in body and tilt. Max keeps the free hand from going
        // below .24: it lifts for one half of each 2 seconds and rests for the other.
        float nod = Swing(time, 1), turn = Swing(time, 4);
        return Breathe(time, Stand) with
        {
            Chest = new(0, 5 * turn, 0), Head = new(2 + 3 * nod, 6 * turn, 12),
            RightHand = new(.08f, .68f, .13f), RightFist = (.9f, .9f), Elbows = (.2f, .45f),
            LeftHand = new(.05f, .24f + .07f * Max(0, Swing(time, 2)), .2f), LeftWrist = new(0, 30 * Swing(time, 1), 0), LeftFist = (.1f, .1f),
        };
    });
}
