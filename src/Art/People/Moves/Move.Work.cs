using System.Numerics;
using static System.MathF;

namespace Art;

partial class Move
{
    /// <summary>One hand at the tank, the other on the hip, whistling.</summary>
    public static readonly Clip Pump = Actor.Play("pump", 2.4f, true, time =>
    {
        float beat = Swing(time, 1.2f), sway = Swing(time, 2.4f);
        return Stand with
        {
            Body = new(.015f * sway, -.02f, 0), Chest = new(7, -8 + 2 * sway, 2 * sway),
            Head = new(3 + 3 * beat, 12 * Swing(time, 2.4f, .15f), 4 * beat),
            RightHand = new(-.08f, .2f + .008f * beat, .3f), LeftHand = new(0, .1f, .05f), Elbows = (1.2f, .1f),
            LeftFoot = new(.03f, 0, -.04f), RightFoot = new(.02f, 0, .06f), RightFist = (.9f, .7f),
        };
    });

    /// <summary>Shaking out the last drop.</summary>
    public static readonly Clip PumpLow = Actor.Play("pump low", 1.6f, true, time =>
    {
        var shake = Swing(time, .4f) * Max(0, Swing(time, 1.6f));
        return Stand with
        {
            Body = new(0, -.05f, 0), BodyTilt = new(8, 0, 0), Chest = new(14, -12, 0), Head = new(4, -6, 5 * Swing(time, 1.6f)),
            RightHand = new(-.1f, .14f + .025f * shake, .3f), LeftHand = new(-.02f, .12f, .22f),
            LeftFoot = new(.04f, 0, -.06f), RightFoot = new(.03f, 0, .1f), RightFist = (.9f, .9f),
        };
    });

    /// <summary>Round and round over bonnet and windows, with the whole body.</summary>
    public static readonly Clip Wipe = Actor.Play("wipe", 1.2f, true, time =>
    {
        float across = Swing(time, 1.2f), up = Swing(time, 1.2f, .25f);
        return Stand with
        {
            Body = new(.03f * across, -.03f, .02f), BodyTilt = new(6, 0, 3 * across), Chest = new(13 - 3 * up, -10 + 9 * across, 0),
            Head = new(4, -4 * across, 0),
            RightHand = new(-.1f + .13f * across, .3f + .11f * up, .31f), RightWrist = new(-50, 0, 0), LeftHand = new(.08f, .14f, .12f),
            Elbows = (.4f, .5f),
            LeftFoot = new(.05f, 0, -.05f), RightFoot = new(.05f, 0, .05f), RightFist = (.1f, .1f),
        };
    });

    /// <summary>Wind up, hit, and the blow runs through the body.</summary>
    public static readonly Clip Hammer = Actor.Play("hammer", .9f, true, Stance.Through(true,
        (0, Strike with { RightHand = new(-.08f, .13f, .3f), RightWrist = new(20, 0, 0), Chest = new(20, -6, 0) }),
        (.14f, Strike with { RightHand = new(-.06f, .2f, .3f), Chest = new(17, -4, 0) }),
        (.5f, Strike with { Body = new(0, -.03f, -.01f), RightHand = new(.08f, .68f, -.02f), Chest = new(2, 14, 0), Head = new(8, -12, 0),
            Elbows = (.2f, .9f) }),
        (.62f, Strike with { Body = new(0, -.03f, -.01f), RightHand = new(.09f, .7f, -.05f), Chest = new(0, 16, 0), Head = new(9, -14, 0),
            Elbows = (.2f, .9f) }),
        (.78f, Strike with { Body = new(0, -.07f, .02f), RightHand = new(-.08f, .08f, .31f), RightWrist = new(34, 0, 0), Chest = new(24, -8, 0) }),
        (.9f, Strike with { RightHand = new(-.08f, .13f, .3f), RightWrist = new(20, 0, 0), Chest = new(20, -6, 0) })),
        new ClipEvent(.78f, "hit"));

    static Stance Strike => Stand with
    {
        Body = new(0, -.06f, .02f), BodyTilt = new(5, 0, 0), Head = new(8, 0, 0), LeftHand = new(-.04f, .14f, .26f),
        LeftFoot = new(.05f, 0, .08f), RightFoot = new(.05f, 0, -.08f), RightFist = (1, 1),
    };

    /// <summary>A full tray, a smile, and here you are.</summary>
    public static readonly Clip Serve = Loop("serve", 2.2f,
        (0, Tray),
        (.45f, Tray with { LeftHand = new(-.12f, .28f, .24f), RightHand = new(-.12f, .28f, .24f) }),
        (.85f, Tray with { BodyTilt = new(6, 0, 0), Chest = new(12, 0, 0), Head = new(8, 0, 6), LeftHand = new(-.13f, .31f, .33f),
            RightHand = new(-.13f, .31f, .33f) }),
        (1.35f, Tray with { BodyTilt = new(6, 0, 0), Chest = new(13, 0, 0), Head = new(-2, 0, 8), LeftHand = new(-.13f, .32f, .33f),
            RightHand = new(-.13f, .32f, .33f) }),
        (1.8f, Tray));

    static Stance Tray => Stand with
    {
        Chest = new(-3, 0, 0), LeftHand = new(-.12f, .24f, .22f), RightHand = new(-.12f, .24f, .22f), LeftWrist = new(-20, 0, 0),
        RightWrist = new(-20, 0, 0),
    };

    /// <summary>Standing with something heavy in both arms.</summary>
    public static readonly Clip Hold = Actor.Play("hold", 2, true, time => Burden(Breathe(time * 2, Stand)));

    static Stance Burden(Stance stance) => stance with
    {
        Chest = stance.Chest + new Vector3(-8, 0, 0), Head = stance.Head + new Vector3(4, 0, 0),
        LeftHand = new(-.1f, .2f, .25f), RightHand = new(-.1f, .2f, .25f), LeftFist = (.2f, .2f), RightFist = (.2f, .2f),
    };
}
