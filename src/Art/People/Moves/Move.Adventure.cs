using static System.MathF;

namespace Art;

// What happens when the day gets out of hand.
partial class Move
{
    static Stance Ready => Stand with { Body = new(0, -.04f, 0), LeftFoot = new(.06f, 0, .07f), RightFoot = new(.06f, 0, -.07f) };

    /// <summary>Down on the knees for something on the ground, and up with it.</summary>
    public static readonly Clip PickUp = Once("pick up",
        (0, Stand),
        (.4f, Ready with { Body = new(0, -.17f, -.03f), BodyTilt = new(22, 0, 0), Chest = new(38, 0, 0), Head = new(-10, 0, 0),
            LeftHand = new(-.06f, 0, .28f), RightHand = new(-.06f, 0, .28f) }),
        (.6f, Ready with { Body = new(0, -.18f, -.03f), BodyTilt = new(22, 0, 0), Chest = new(40, 0, 0), Head = new(-10, 0, 0),
            LeftHand = new(-.1f, 0, .26f), RightHand = new(-.1f, 0, .26f) }),
        (1.05f, Burden(Stand)));

    /// <summary>With both hands, and with feeling.</summary>
    public static readonly Clip SwingBat = Actor.Play("swing bat", 1.1f, true, Stance.Through(true,
        (0, Bat(40, .12f, 0)), (.35f, Bat(52, .16f, -20)), (.55f, Bat(-10, -.05f, 80)), (.7f, Bat(-48, -.1f, 60)),
            (1.1f, Bat(40, .12f, 0))), new ClipEvent(.55f, "hit"));

    static Stance Bat(float turn, float side, float wrist) => Ready with
    {
        BodyTilt = new(3, turn * .4f, 0), Chest = new(6, turn, 0), Head = new(0, -turn * 1.1f, 0),
        LeftHand = new(-.2f - side * .5f, .4f + side, .22f), RightHand = new(-.1f + side * .5f, .4f + side, .2f),
        RightWrist = new(wrist, 0, 0), LeftFist = (1, 1), RightFist = (1, 1), Elbows = (.5f, .5f),
    };

    /// <summary>Small, trembling, hands before the face.</summary>
    public static readonly Clip Scared = Actor.Play("scared", .8f, true, time =>
    {
        var tremble = .007f * Swing(time, .1f);
        return Ready with
        {
            Body = new(tremble, -.1f, -.03f), BodyTilt = new(6, 0, 0), Chest = new(14, 0, 0), Head = new(4, 5 * Swing(time, .8f), 0),
            LeftHand = new(-.1f, .56f + tremble, .2f), RightHand = new(-.1f, .56f - tremble, .2f), LeftFist = (.5f, .5f),
            RightFist = (.5f, .5f), Elbows = (.1f, .1f),
            LeftFoot = new(0, 0, 0), RightFoot = new(0, 0, 0),
        };
    });

    static Stance Rifle => Ready with
    {
        BodyTilt = new(0, 18, 0), Chest = new(4, 14, 0), Head = new(2, -32, 0), RightHand = new(-.07f, .24f, .12f),
        LeftHand = new(-.12f, .3f, .3f), LeftFist = (.9f, .9f), RightFist = (1, .6f),
    };

    static Stance Aiming => Rifle with { Head = new(6, -30, 10), RightHand = new(-.06f, .46f, .16f), LeftHand = new(-.2f, .46f, .3f),
        Elbows = (.2f, .8f) };

    public static readonly Clip GunOut = Once("gun out", (0, Stand),
        (.25f, Stand with { RightHand = new(.05f, .62f, -.1f), Elbows = (0, .9f) }), (.6f, Rifle));
    public static readonly Clip GunIn = Once("gun in", (0, Rifle),
        (.35f, Stand with { RightHand = new(.05f, .62f, -.1f), Elbows = (0, .9f) }), (.6f, Stand));
    public static readonly Clip Aim = Actor.Play("aim", 2, true, time => Aiming with { Body = new(0, -.04f + .003f * Swing(time, 2), 0) });
    public static readonly Clip GunDown = Once("gun down", (0, Aiming), (.35f, Rifle), (.7f, Stand));

    /// <summary>Say cheese.</summary>
    public static readonly Clip Photo = Once("photo",
        (0, Stand), (.35f, Snap(0)), (.9f, Snap(0)), (.98f, Snap(.02f)), (1.1f, Snap(0)), (1.5f, Snap(0)), (1.9f, Stand));

    static Stance Snap(float press) => Ready with
    {
        Chest = new(5, 0, 0), Head = new(3, 0, -6), LeftHand = new(-.12f, .6f, .24f), RightHand = new(-.12f, .6f - press, .24f),
        LeftFist = (.8f, .8f), RightFist = (.8f, .3f), Elbows = (.4f, .4f),
    };

    public static readonly Clip OpenDoor = Once("open door",
        (0, Stand), (.3f, Stand with { Chest = new(4, -10, 0), RightHand = new(-.05f, .3f, .32f), RightFist = (.9f, .9f) }),
        (.8f, Stand with { Body = new(0, -.02f, -.05f), Chest = new(-4, 18, 0), Head = new(0, -12, 0), RightHand = new(.1f, .3f, .14f),
            RightFist = (.9f, .9f), Elbows = (0, .5f), RightFoot = new(.04f, 0, -.1f) }),
        (1.2f, Stand));

    /// <summary>Flat on the face, arms first.</summary>
    public static readonly Clip DiveFall = Once("dive fall",
        (0, Stand),
        (.15f, Ready with { Body = new(0, -.1f, 0), BodyTilt = new(20, 0, 0), Chest = new(10, 0, 0) }),
        (.4f, Lying with { Body = new(0, -.1f, .2f), BodyTilt = new(60, 0, 0) }),
        (.6f, Lying), (.7f, Lying with { Body = new(0, -.33f, .3f) }), (.85f, Lying));

    static Stance Lying => new()
    {
        Body = new(0, -.36f, .3f), BodyTilt = new(88, 0, 0), Head = new(-38, 0, 0),
        LeftHand = new(.1f, .74f, .06f), RightHand = new(.1f, .74f, .06f), Elbows = (.9f, .9f),
        LeftFoot = new(.05f, .02f, -.1f), RightFoot = new(.05f, .02f, -.1f), Toes = (80, 80), LeftFist = (0, 0), RightFist = (0, 0),
    };

    public static readonly Clip StandUp = Once("stand up",
        (0, Lying),
        (.4f, Lying with { Body = new(0, -.28f, .2f), BodyTilt = new(60, 0, 0), LeftHand = new(0, .3f, .3f), RightHand = new(0, .3f, .3f) }),
        (.8f, Ready with { Body = new(0, -.2f, .04f), BodyTilt = new(34, 0, 0), Chest = new(16, 0, 0), Head = new(-20, 0, 0),
            LeftHand = new(0, .1f, .25f), RightHand = new(0, .1f, .25f) }),
        (1.3f, Stand));

    /// <summary>On all fours, with the last strength.</summary>
    public static readonly Clip Crawl = Actor.Play("crawl", 1.3f, true, time =>
    {
        float step = Swing(time, 1.3f), lift = Swing(time, 1.3f, -.25f);
        return AllFours with
        {
            BodyTilt = new(72, 0, 5 * step), Head = new(-48 + 4 * Swing(time, .65f), 8 * step, 0),
            LeftHand = new(0, .5f + .12f * step, .36f - .07f * Max(0, lift)), RightHand = new(0, .5f - .12f * step, .36f - .07f * Max(0, -lift)),
            LeftFoot = new(.03f, .03f, -.26f - .08f * step), RightFoot = new(.03f, .03f, -.26f + .08f * step),
        };
    });

    static Stance AllFours => Lying with
    {
        Body = new(0, -.22f, 0), BodyTilt = new(72, 0, 0), Head = new(-48, 0, 0), LeftHand = new(0, .5f, .36f), RightHand = new(0, .5f, .36f),
        Elbows = (.2f, .2f), LeftFoot = new(.03f, .03f, -.26f), RightFoot = new(.03f, .03f, -.26f),
    };

    /// <summary>One hand reaches for help, and the other gives way.</summary>
    public static readonly Clip Trip = Once("trip",
        (0, AllFours), (.3f, AllFours with { BodyTilt = new(56, 0, 0), RightHand = new(.05f, .8f, .16f) }),
        (.5f, Lying), (.6f, Lying with { Body = new(0, -.33f, .3f) }), (.75f, Lying));

    /// <summary>Leaning back, hands on high bars, feet ahead.</summary>
    public static readonly Clip Ride = Actor.Play("ride", .2f, true, time => Stand with
    {
        Body = new(0, -.16f + .003f * Swing(time, .2f), -.04f), Chest = new(-6, 0, 0), LeftFoot = new(.18f, .12f, .24f), RightFoot = new(.18f, .12f, .24f),
        LeftHand = new(.08f, .46f, .33f), RightHand = new(.08f, .46f, .33f), LeftFist = (1, 1), RightFist = (1, 1),
    });

    /// <summary>The broom goes out and comes back.</summary>
    public static readonly Clip Sweep = Actor.Play("sweep", .55f, true, time =>
    {
        var push = Swing(time, .55f);
        return Ready with
        {
            Body = new(0, -.05f, .04f * push), BodyTilt = new(6 + 4 * push, 0, 0), Chest = new(8, 8 * push, 0),
            LeftHand = new(-.2f, .2f, .26f + .07f * push), RightHand = new(-.2f, .28f, .18f + .07f * push), LeftFist = (1, 1), RightFist = (1, 1),
        };
    });

    /// <summary>Sweeping the jet from side to side.</summary>
    public static readonly Clip Extinguish = Actor.Play("extinguish", 1.6f, true, time =>
    {
        var side = Swing(time, 1.6f);
        return Ready with
        {
            Body = new(0, -.05f, -.02f), BodyTilt = new(0, 8 * side, 0), Chest = new(4, 20 * side, 0), Head = new(8, 6 * side, 0),
            LeftHand = new(-.12f, .22f, .3f), RightHand = new(-.1f, .14f, .2f), LeftFist = (1, 1), RightFist = (1, 1),
        };
    });

    /// <summary>The drill shakes more than the ground.</summary>
    public static readonly Clip Drill = Actor.Play("drill", .4f, true, time =>
    {
        float shake = Swing(time, .08f), heave = Swing(time, .4f);
        return Ready with
        {
            Body = new(.004f * shake, -.06f + .006f * shake, 0), BodyTilt = new(10, 0, 0), Chest = new(16 + 2 * heave, 2 * shake, 0),
            Head = new(6 + 3 * shake, 0, 2 * shake),
            LeftHand = new(-.1f, .16f + .01f * shake, .27f), RightHand = new(-.1f, .16f + .01f * shake, .27f), LeftFist = (1, 1),
            RightFist = (1, 1), Elbows = (.6f, .6f),
        };
    });

    /// <summary>The pickaxe goes over the head and into the rock.</summary>
    public static readonly Clip Pick = Actor.Play("pick", 1.2f, true, Stance.Through(true,
        (0, Dig(30, .06f, .3f, 40)), (.2f, Dig(26, .12f, .3f, 20)), (.65f, Dig(-10, .76f, .02f, -20)), (.8f, Dig(-13, .78f, -.02f, -25)),
            (1, Dig(36, .04f, .3f, 55)), (1.2f, Dig(30, .06f, .3f, 40))),
        new ClipEvent(1, "hit"));

    static Stance Dig(float bow, float up, float ahead, float wrist) => Ready with
    {
        Body = new(0, -.03f - Max(0, bow) * .0012f, 0), BodyTilt = new(bow * .3f, 0, 0), Chest = new(bow, 0, 0), Head = new(-bow * .4f, 0, 0),
        LeftHand = new(-.16f, up, ahead), RightHand = new(-.1f, up, ahead - .04f), RightWrist = new(wrist, 0, 0), LeftFist = (1, 1),
        RightFist = (1, 1), Elbows = (.4f, .4f),
    };

    /// <summary>From the seat, one leg first.</summary>
    public static readonly Clip ExitCar = Once("exit car",
        (0, Seat), (.3f, Seat with { BodyTilt = new(8, 30, 0), RightFoot = new(.12f, .05f, .2f), RightHand = new(.1f, .5f, .2f) }),
        (.65f, Ready with { Body = new(.03f, -.1f, .05f), BodyTilt = new(20, 10, 0), Chest = new(16, 0, 0), Head = new(-14, 0, 0),
            RightHand = new(.14f, .5f, .16f) }),
        (1.1f, Stand));

    static Stance Seat => Stand with { Body = new(0, -.16f, -.04f), LeftFoot = new(.02f, 0, .2f), RightFoot = new(.02f, 0, .2f),
        LeftHand = new(-.03f, .2f, .25f), RightHand = new(-.03f, .2f, .25f) };
}
