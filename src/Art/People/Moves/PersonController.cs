using static Engine.AnimatorCondition;
using static Engine.ParameterKind;

namespace Art;

/// <summary>What leads people from one movement to the next. Their animators list its parameters.</summary>
static class PersonController
{
    /// <summary>Movements that a trigger starts. Those that loop, and those that are held, go on until something else is asked for.</summary>
    static readonly (string Trigger, Motion Motion, bool Held)[] Gestures =
    [
        ("LookAround", Move.LookAround, false),
        ("ProcessGas", new ClipBlend("ProcessGasIndex", (1, Move.Pump), (2, Move.PumpLow)), true),
        ("ProcessWash", Move.Wipe, true),
        ("DJ", Move.Wipe, true),
        ("PickUp", Move.PickUp, true),
        ("Kick", Move.SwingBat, true),
        ("Scared", Move.Scared, true),
        ("TalkOnPhone", Move.Phone, true),
        ("ShotGunOut", Move.GunOut, true),
        ("ShotGunIn", Move.GunIn, false),
        ("Aim", Move.Aim, true),
        ("PutDownRifle", Move.GunDown, false),
        ("TakePhoto", Move.Photo, false),
        ("OpenDoor", Move.OpenDoor, false),
        ("DiveFall", Move.DiveFall, true),
        ("StandUp", Move.StandUp, false),
        ("Extinguish", Move.Extinguish, true),
        ("Drill", Move.Drill, true),
        ("Pick", Move.Pick, true),
        ("Waving", Move.Wave, false),
        ("FistShake", Move.FistShake, false),
        ("ExitingCar", Move.ExitCar, false),
        ("SurprisingIdle", Move.Amazed, true),
        ("HandWavingShort", Move.ShortWave, false),
        ("Cough", Move.Cough, false),
        ("UsePhone", Move.Phone, true),
        ("HandsUp", Move.HandsUp, false),
        ("PointigUp", Move.PointUp, false),
        ("Stress", Move.Stress, false),
        ("Thinking", Move.Think, true),
        ("Surprising1", Move.Startled, false),
        ("CoolPose", Move.CoolPose, true),
        ("BlowKiss", Move.BlowKiss, false),
        ("Explain", Move.Explain, false),
        ("Crawling", Move.Crawl, true),
        ("Trip", Move.Trip, true),
        ("Dig", Move.Shovel, true),
        ("MakeCry", Move.Cry, true),
        ("MakeAngry", Move.Rage, true),
        ("Point", Move.PointAhead, false),
        ("Kneel", Move.Kneel, true),
        ("Search", Move.Search, true),
        ("ReadMap", Move.ReadMap, true),
        ("LayIdle", Move.Sunbathe, true),
        ("StandUpBeach", Move.RiseFromSand, false),
        ("Dive", Move.Dive, true),
        ("Swim", Move.Swim, true),
        ("Ride", Move.Ride, true),
        ("Inspect", Move.Inspect, true),
        ("Underline", Move.Underline, true),
        ("TakeNotes", Move.TakeNotes, true),
        ("Wring", Move.Wring, true),
        ("EatPie", Move.EatPie, true),
        ("HoldTorch", Move.HoldTorch, true),
        ("Sweep", Move.Sweep, true),
        ("Hold", Move.Hold, true),
        ("OneLeg", Move.OneLeg, true),
        ("Hammer", Move.Hammer, true),
        ("Serve", Move.Serve, true),
        ("Sit", Move.Sit, true),
        ("Sleep", Move.Sleep, true),
        ("Cheer", Move.Cheer, true),
        ("Pose", new ClipBlend("PoseRandom", (0, Move.HandsOnHips), (1, Move.CoolPose), (2, Move.Think)), true),
        ("Dance", new ClipBlend("DanceRandom", (0, Move.Dance), (1, Move.Disco), (2, Move.Sway)), true),
        ("Spectate", new ClipBlend("SpectateRandom", (0, Move.Clap), (1, Move.Cheer), (2, Move.Wait)), true),
    ];

    /// <summary>Ways of walking that a flag chooses.</summary>
    static readonly (string Flag, Motion Motion, Gait Gait)[] Walks =
    [
        ("WalkSad", Move.SadWalk, Move.Shuffling),
        ("WalkTorch", Move.TorchWalk, Move.Shuffling),
        ("WalkThoughtfully", Move.ThoughtfulWalk, Move.Shuffling),
        ("Carry", Move.CarryWalk, Move.Walking),
        ("WalkWithRun", new ClipBlend("RunningBlending", (0, Move.Walk), (1, Move.Run)), Move.Walking),
    ];

    public static readonly AnimatorController Shared = new(
        Physique.Rig,
        [
            new("Idle", Trigger), new("Walk", Trigger), new("Push", Trigger),
            new("WalkSpeed", Float, 1), new("WalkStyle", Float), new("RunningBlending", Float), new("IsCustomIdle", Float),
            new("IdleRandom", Int), new("ProcessGasIndex", Int, 1), new("PoseRandom", Int), new("DanceRandom", Int), new("SpectateRandom", Int),
            .. Walks.Select(walk => new AnimatorParameter(walk.Flag, Bool)),
            .. Gestures.Select(gesture => new AnimatorParameter(gesture.Trigger, Trigger)),
        ],
        new AnimatorLayer("body",
        [
            new("idle", new ClipBlend("IdleRandom", (0, Move.Idle), (1, Move.HandsOnHips), (2, Move.Rock), (3, Move.LookAround),
                (4, Move.Wait), (5, Move.Stretch))),
            new("custom idle", Move.HandsOnHips),
            new("walk", Move.Walk) { SpeedBy = "WalkSpeed" },
            new("stroll", Move.Stroll) { SpeedBy = "WalkSpeed" },
            .. Walks.Select(walk => new AnimatorState(walk.Flag, walk.Motion) { SpeedBy = "WalkSpeed", Speed = Move.Walking.Speed / walk.Gait.Speed }),
            .. Gestures.Select(gesture => new AnimatorState(gesture.Trigger, gesture.Motion)),
        ],
        [
            new("custom idle", On("Idle"), On("IsCustomIdle")),
            new("idle", On("Idle")),
            .. Walks.Select(walk => new AnimatorTransition(walk.Flag, On("Walk"), On(walk.Flag))),
            new("stroll", On("Walk"), Is("WalkStyle", 1)),
            new("walk", On("Walk")),
            .. Walks.Select(walk => new AnimatorTransition(walk.Flag, On(walk.Flag)) { From = "walk" }),
            .. Walks.Select(walk => new AnimatorTransition("walk", Off(walk.Flag)) { From = walk.Flag }),
            .. Gestures.Select(gesture => new AnimatorTransition(gesture.Trigger, On(gesture.Trigger))),
            .. Gestures.Where(gesture => !gesture.Held).Select(gesture => new AnimatorTransition("idle") { From = gesture.Trigger, AtEnd = true }),
        ]),
        // People who are pushed on the way throw up their arms and walk on.
        new AnimatorLayer("arms",
            [new("free"), new("push", Move.Hop)],
            [new("push", On("Push")) { Fade = .08f }, new("free") { From = "push", AtEnd = true }])
        {
            Joints = [Physique.Chest, Physique.Head, .. Physique.Sides.SelectMany(side => new[] { Physique.Arm(side), Physique.Elbow(side),
                Physique.Hand(side) })],
        });
}
