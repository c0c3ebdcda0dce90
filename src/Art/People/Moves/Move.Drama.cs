/*
 * Builds the clips for digging, grief, anger, searching and a day at the beach, each held in a
 * static field. Some are lists of (seconds, stance) keys handed to Loop or Once; others give
 * Actor.Play a lambda that works out the stance from the time. Small stance methods take one to
 * three numbers, so that neighbouring keys differ only in what moves. A stance usually starts from
 * a base such as Stand or Ready and replaces members through with, and a vector set that way loses
 * all three of its old components.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

// Large feelings, and a day at the beach.
partial class Move
{
    /// <summary>In with the spade, and over the shoulder with the dirt.</summary>
    public static readonly Clip Shovel = Loop("shovel", 1.3f,
        (0, Spadeful(14, .3f, 0)), (.3f, Spadeful(34, .12f, 0)), (.55f, Spadeful(24, .16f, -8)), (.85f, Spadeful(-4, .44f, -42)),
            (1, Spadeful(0, .4f, -36)));

    /// <summary>
    /// The tilt that Dig gives is replaced here, not added to: three tenths of the bow goes into
    /// the whole body, and the throw turns it sideways. The deepest key, with a bow of 34, tilts
    /// the body by 10.2.
    /// </summary>
    static Stance Spadeful(float bow, float up, float turn) => Dig(bow, up, .26f, 0) with { BodyTilt = new(bow * .3f, turn, 0) };

    /// <summary>Fists in the eyes, shoulders shaking.</summary>
    public static readonly Clip Cry = Actor.Play("cry", 1.6f, true, time =>
    {
        // Rub is added to one hand and taken from the other, so the fists move against each other.
        // Both periods go into the clip's 1.6 seconds a whole number of times, 8 and 4, which lets
        // the end meet the start.
        float sob = Swing(time, .2f), rub = .02f * Swing(time, .4f);
        return Stand with
        {
            Body = new(0, -.04f + .008f * sob, 0), Chest = new(6 + 2 * sob, 0, 0), Head = new(4, 9 * Swing(time, 1.6f), 0),
            LeftHand = new(-.1f, .66f + rub, .25f), RightHand = new(-.1f, .66f - rub, .25f), LeftFist = (1, 1), RightFist = (1, 1), Elbows = (.6f, .6f),
        };
    });

    /// <summary>Fists down, and a foot that stamps.</summary>
    public static readonly Clip Rage = Loop("rage", .7f, (0, Fury(0, 16)), (.3f, Fury(.16f, 2)), (.42f, Fury(0, 20)));

    /// <summary>
    /// One number lifts the foot and both fists together, so they come down as one. With foot .16
    /// the fists are at .2, and at the stamp they are back at .04. The head tips back by .7 of the
    /// bow, 14 against 20.
    /// </summary>
    static Stance Fury(float foot, float bow) => Stand with
    {
        Body = new(-foot * .2f, -.01f - bow * .002f, 0), Chest = new(bow, 0, 0), Head = new(-bow * .7f, 0, 0), RightFoot = new(.06f, foot, .06f),
        LeftHand = new(.1f, .04f + foot, -.08f), RightHand = new(.1f, .04f + foot, -.08f), LeftFist = (1, 1), RightFist = (1, 1), Elbows = (.7f, .7f),
    };

    /// <summary>Over there!</summary>
    public static readonly Clip PointAhead = Once("point ahead", (0, Stand), (.2f, There(.2f)), (.35f, There(.4f)), (1.4f, There(.39f)), (1.8f, Stand));

    /// <summary>
    /// Chest and head turn by 16 in opposite directions, so the face stays on the target while the
    /// shoulder goes forward. The clip holds this from .35 to 1.4 seconds, with the hand sinking
    /// back only from .4 to .39.
    /// </summary>
    static Stance There(float ahead) => Ready with
    {
        Chest = new(4, -16, 0), Head = new(-4, 16, 0), RightHand = new(.04f, .44f, ahead), RightFist = (1, 0), LeftHand = OnHip, Elbows = (1.2f, .2f),
    };

    /// <summary>On one knee, for a closer look.</summary>
    public static readonly Clip Kneel = Once("kneel", (0, Stand), (.5f, Stand with
    {
        Body = new(0, -.2f, 0), Chest = new(20, 0, 0), Head = new(8, 0, 0), LeftFoot = new(.03f, 0, .18f), RightFoot = new(.02f, 0, -.24f), Toes = (0, 60),
        LeftHand = new(-.02f, .16f, .24f), RightHand = new(0, .1f, .3f),
    }));

    /// <summary>It must be here somewhere.</summary>
    public static readonly Clip Search = Actor.Play("search", 2.4f, true, time =>
    {
        float side = Swing(time, 2.4f), grope = .06f * Swing(time, .4f);
        return Ready with
        {
            Body = new(0, -.1f, -.04f), BodyTilt = new(20, 16 * side, 0), Chest = new(26, 14 * side, 0), Head = new(-14, 14 * side, 0),
            LeftHand = new(0, .24f + grope, .3f), RightHand = new(0, .24f - grope, .3f), Elbows = (.5f, .5f),
        };
    });

    /// <summary>A look at the map, a look at the land. They don't agree.</summary>
    public static readonly Clip ReadMap = Loop("read map", 3.6f, (0, Reader(16, -8)), (1.2f, Reader(16, 10)), (1.8f, Reader(-6, 34)), (2.7f, Reader(-6, -30)));

    /// <summary>
    /// Both hands have the same place in each key, so the map stays still and the head does the
    /// work: a bow of 16 looks at the map, -6 at the land.
    /// </summary>
    static Stance Reader(float bow, float turn) => Stand with
    {
        Head = new(bow, turn, 0), LeftHand = new(-.02f, .28f, .28f), RightHand = new(-.02f, .28f, .28f), LeftFist = (.8f, .8f), RightFist = (.8f, .8f),
    };

    /// <summary>
    /// Hands are replaced, but the head is added to what the walk has already given it, so any
    /// movement of the head in the walk is kept.
    /// </summary>
    public static readonly Clip ThoughtfulWalk = Go("thoughtful walk", Shuffling, lean: 8, arms: 0, elbows: 0, with: stance => stance with
    {
        RightHand = Chin, RightFist = (.8f, .1f), LeftHand = new(-.1f, .06f, -.12f), Head = stance.Head + new Vector3(10, 0, 6),
    });

    /// <summary>In the middle of a step that doesn't come.</summary>
    public static readonly Clip OneLeg = Actor.Play("one leg", 2.2f, true, time =>
    {
        // The tilt is 3 plus or minus 3, so with a sway between -1 and 1 it leans from 0 to 6 and
        // never to the other side. The head and the two hands work against it.
        var sway = Swing(time, 2.2f);
        return Stand with
        {
            Body = new(.05f, 0, 0), BodyTilt = new(0, 0, 3 + 3 * sway), Head = new(-2, 0, -5 * sway), RightFoot = new(.02f, .26f, .16f), Toes = (0, 20),
            LeftHand = new(.24f, .3f + .06f * sway, .06f), RightHand = new(.24f, .3f - .06f * sway, .06f), LeftFist = (0, 0), RightFist = (0, 0),
        };
    });

    /// <summary>On the back, hands behind the head, one foot keeping time.</summary>
    public static readonly Clip Sunbathe = Actor.Play("sunbathe", 1.6f, true, time => OnBack with { Toes = (-10, -30 + 14 * Swing(time, .8f)) });

    /// <summary>
    /// Built from nothing, not from Stand, so members left out have the defaults of Stance.
    /// Sunbathe and the first key of RiseFromSand share it, which lets one follow the other without
    /// a jump.
    /// </summary>
    static Stance OnBack => new()
    {
        Body = new(0, -.33f, 0), BodyTilt = new(-76, 0, 0), Head = new(12, 0, 0), LeftHand = new(.02f, .7f, -.12f), RightHand = new(.02f, .7f, -.12f),
        Elbows = (1.2f, 1.2f), LeftFoot = new(.02f, 0, .26f), RightFoot = new(.02f, .03f, .39f), Toes = (-10, -30),
    };

    /// <summary>
    /// The body stays at -.33 for the first two keys while the back comes up, so sitting comes
    /// before rising. Then the height goes to -.18 and on to Stand.
    /// </summary>
    public static readonly Clip RiseFromSand = Once("rise from sand",
        (0, OnBack),
        (.45f, Stand with { Body = new(0, -.33f, 0), Chest = new(14, 0, 0), LeftFoot = new(.04f, 0, .24f), RightFoot = new(.04f, 0, .24f) }),
        (.85f, Ready with { Body = new(0, -.18f, 0), Chest = new(28, 0, 0), LeftHand = new(0, .24f, .3f), RightHand = new(0, .24f, .3f) }),
        (1.3f, Stand));

    /// <summary>Head first, in an arc.</summary>
    public static readonly Clip Dive = Once("dive",
        (0, Stand), (.3f, Ready with { Body = new(0, -.14f, 0), Chest = new(26, 0, 0), LeftHand = new(0, .1f, -.24f), RightHand = new(0, .1f, -.24f) }),
        (.7f, Stretched(.55f, 70)), (1.2f, Stretched(.05f, 112)));

    /// <summary>Straight from fingers to toes.</summary>
    static Stance Stretched(float height, float bow)
    {
        // SinCos wants radians, the stances have degrees.
        var (sin, cos) = SinCos(float.DegreesToRadians(bow));
        const float leg = Physique.Thigh + Physique.Shin;
        // Puts the feet a full leg's length from the hips, in line with the tilted body, so the
        // knees stay straight at any bow. At 0 the feet are moved by just the height, like the
        // body; at 90 they are a leg higher and a leg further back, level with the hips. At 112,
        // the end of the dive, the cosine is negative and the feet are above the hips.
        var foot = new Vector3(0, height + leg * (1 - cos), -leg * sin);
        return Lying with { Body = new(0, height, 0), BodyTilt = new(bow, 0, 0), LeftFoot = foot, RightFoot = foot };
    }

    /// <summary>Breaststroke, with the hair kept dry.</summary>
    public static readonly Clip Swim = Actor.Play("swim", 1.3f, true, time =>
    {
        // Pull and width have the same period but are shifted against each other, so the hands go
        // round in a loop instead of back and forth on one line.
        float pull = Swing(time, 1.3f), wide = .14f + .14f * Swing(time, 1.3f, .25f);
        return Stretched(.12f + .03f * pull, 52) with
        {
            Head = new(-46, 0, 0), LeftHand = new(wide, .52f + .12f * pull, .22f), RightHand = new(wide, .52f + .12f * pull, .22f),
        };
    });
}
