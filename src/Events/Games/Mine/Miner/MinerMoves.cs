using static Engine.AnimatorCondition;

namespace Events;

/// <summary>The miner's moves.</summary>
static class MinerMoves
{
    public const string Rest = "rest", Walk = "walk", Climb = "climb", Strike = "strike", Stoop = "stoop", Drill = "drill", DrillDown = "drill down", Cheer = "cheer", Fall = "fall";

    /// <summary>The event in a clip at which his tool hits.</summary>
    public const string Hit = "hit";

    /// <summary>His speed on the ground and on a ladder, in metres a second.</summary>
    public const float WalkingSpeed = 2.5f, ClimbingSpeed = 2.1f;

    static Stance Ready => new() { Body = new(0, -.05f, 0), LeftFoot = new(.06f, 0, .12f), RightFoot = new(.06f, 0, -.13f), LeftFist = (1, 1), RightFist = (1, 1), Elbows = (.5f, .5f) };

    static Stance Low => Ready with
    {
        Body = new(0, -.06f, .05f), BodyTilt = new(8, 0, 0), Chest = new(14, 8, 0), Head = new(-12, 22, 4), LeftHand = new(-.2f, .32f, .3f), RightHand = new(-.1f, .2f, .26f),
    };

    static Stance High => Ready with
    {
        Body = new(0, -.03f, -.04f), BodyTilt = new(-6, 0, 0), Chest = new(-8, -24, 0), Head = new(0, 40, 0), LeftHand = new(-.16f, .72f, .1f), RightHand = new(-.02f, .6f, .02f),
    };

    /// <summary>The blow of the pickaxe into the wall before him.</summary>
    static readonly Clip Striking = Actor.Play(Strike, 1.15f, true, Stance.Through(true, (0, Low), (.12f, Low), (.6f, High), (.74f, High), (.9f, Low), (1.15f, Low)), new ClipEvent(.9f, Hit));

    static readonly Clip Climbing = Actor.Play(Climb, .66f, true, time =>
    {
        var step = MathF.Sin(time / .66f * MathF.Tau);
        return new()
        {
            Body = new(.01f * step, 0, -.03f), Head = new(-14, 0, 0), LeftHand = new(-.02f, .68f + .14f * step, .26f), RightHand = new(-.02f, .68f - .14f * step, .26f),
            LeftFoot = new(0, .16f - .13f * step, .17f), RightFoot = new(0, .16f + .13f * step, .17f), LeftFist = (1, 1), RightFist = (1, 1), Elbows = (.5f, .5f),
        };
    });

    /// <summary>How he rows with his arms while he falls.</summary>
    static readonly Clip Falling = Actor.Play(Fall, .4f, true, time =>
    {
        var row = MathF.Sin(time / .4f * MathF.Tau) * .1f;
        return new()
        {
            BodyTilt = new(14, 0, 6), Head = new(-20, 0, 0), LeftHand = new(.3f, .62f + row, .05f), RightHand = new(.3f, .62f - row, .05f),
            LeftFoot = new(.12f, .1f + row, .1f), RightFoot = new(.12f, .1f - row, -.1f), LeftFist = (0, 0), RightFist = (0, 0),
        };
    });

    /// <summary>How the drill shakes him.</summary>
    static Clip Drilling(string name, float bow) => Actor.Play(name, .32f, true, time =>
    {
        var shake = MathF.Sin(time / .08f * MathF.Tau);
        return Ready with
        {
            Body = new(.004f * shake, -.08f + .006f * shake, 0), BodyTilt = new(8 + bow * .4f, 0, 0), Chest = new(10 + bow, 2 * shake, 0), Head = new(-6 - bow * .6f + 3 * shake, 16, 2 * shake),
            LeftHand = new(-.14f, .2f + .01f * shake, .3f), RightHand = new(-.1f, .16f + .01f * shake, .2f),
        };
    }, new ClipEvent(.16f, Hit));

    static readonly (string Name, Clip Clip, float Speed)[] All =
    [
        (Rest, Move.Idle, 1), (Walk, Move.Walk, WalkingSpeed / Move.Walking.Speed), (Climb, Climbing, 1), (Strike, Striking, 1),
        (Stoop, Move.Pick, 1), (Drill, Drilling(Drill, 0), 1), (DrillDown, Drilling(DrillDown, 18), 1),
        (Cheer, Move.Cheer, 1), (Fall, Falling, 1),
    ];

    /// <summary>The animator of all moves. Each has a trigger with its name.</summary>
    public static readonly AnimatorController Controller = new(Physique.Rig, [.. All.Select(move => new AnimatorParameter(move.Name, ParameterKind.Trigger))],
        new AnimatorLayer("body", [.. All.Select(move => new AnimatorState(move.Name, move.Clip) { Speed = move.Speed })],
            [.. All.Select(move => new AnimatorTransition(move.Name, On(move.Name)) { Fade = .16f })]));
}
