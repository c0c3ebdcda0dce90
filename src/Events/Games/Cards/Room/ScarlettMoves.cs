using static Engine.AnimatorCondition;
using static System.MathF;

namespace Events;

/// <summary>Scarlett's moves at the table. She sits in all of them.</summary>
static class ScarlettMoves
{
    public const string Watch = "watch", LookUp = "look up", Deal = "deal", Mix = "mix", Offer = "offer", Blow = "blow", Wave = "wave", Duck = "duck";

    /// <summary>One arm on the table, the other hand below her chin.</summary>
    static readonly Stance Resting = new()
    {
        Chest = new(4, -6, -2), Head = new(0, 8, 7), LeftHand = new(-.17f, .4f, .2f), RightHand = new(-.06f, .2f, .3f),
        Elbows = (.1f, .35f), LeftFist = (.5f, .2f), RightFist = (.1f, .1f),
    };

    /// <summary>Both hands above the felt.</summary>
    static readonly Stance Dealing = Resting with
    {
        Chest = new(9, 0, 0), Head = new(8, 0, 0),
        LeftHand = new(-.02f, .24f, .3f), RightHand = new(-.02f, .24f, .3f), Elbows = (.4f, .4f), LeftFist = (.3f, .2f), RightFist = (.3f, .2f),
    };

    public static readonly AnimatorController Controller = Act(
        (Watch, Actor.Play(Watch, 5, true, time => Resting with
        {
            Chest = new(4 + Sin(time * Tau / 2.5f), -6, -2), Head = new(Sin(time * Tau / 2.5f), 8 + 3 * Sin(time * Tau / 5), 7 + 2 * Sin(time * Tau / 5 + 1)),
            LeftHand = Resting.LeftHand + new System.Numerics.Vector3(0, .008f * Sin(time * Tau / 2.5f), 0),
        })),
        (LookUp, Once(LookUp, (0, Dealing with { Chest = new(14, 0, 0), Head = new(30, 0, -4) }),
            (.7f, Dealing with { Chest = new(14, 0, 0), Head = new(30, 0, -4) }), (1.3f, Resting), (1.6f, Resting))),
        (Deal, Once(Deal, [(0, Dealing), .. Enumerable.Range(0, 3).SelectMany(Throw), (1.3f, Resting)])),
        (Mix, Actor.Play(Mix, 1.2f, true, time => Dealing with
        {
            Head = new(10, 7 * Sin(time * Tau / 1.2f), 0),
            LeftHand = new(-.02f + .09f * Sin(time * Tau / 1.2f), .25f, .3f + .05f * Cos(time * Tau / 1.2f)),
            RightHand = new(-.02f - .09f * Sin(time * Tau / 1.2f), .25f, .3f - .05f * Cos(time * Tau / 1.2f)),
        })),
        (Offer, Once(Offer, (0, Resting),
            (.35f, Resting with { RightHand = new(.12f, .32f, .3f), RightWrist = new(-30, 0, 40), Head = new(3, -6, -8), Chest = new(6, -10, 0) }),
            (1.3f, Resting with { RightHand = new(.12f, .31f, .3f), RightWrist = new(-30, 0, 40), Head = new(5, -6, -9), Chest = new(6, -10, 0) }), (1.8f, Resting))),
        (Duck, Once(Duck, (0, Resting),
            (.15f, Resting with { Chest = new(-12, 0, 0), Head = new(-10, 0, 0), LeftHand = new(.16f, .62f, .12f), RightHand = new(.16f, .62f, .12f), LeftFist = (0, 0) }),
            (1.1f, Resting with { Chest = new(-10, 0, 3), Head = new(-6, 0, 3), LeftHand = new(.15f, .6f, .12f), RightHand = new(.15f, .6f, .12f), LeftFist = (0, 0) }), (1.6f, Resting))),
        (Blow, Once(Blow, (0, Resting),
            (.4f, Dealing with { Chest = new(-5, 0, 0), Head = new(-8, 0, 0) }), (.8f, Dealing with { Chest = new(15, 0, 0), Head = new(2, 0, 0) }),
            (1.9f, Dealing with { Chest = new(16, 0, 0), Head = new(3, 5, 0) }), (2.4f, Resting))),
        (Wave, Actor.Play(Wave, 1.2f, true, time => Resting with
        {
            LeftHand = new(.04f, .62f, .16f), LeftWrist = new(0, 0, 16 * Sin(time * Tau / .6f)), LeftFist = (.25f + .25f * Sin(time * Tau / .6f), .1f), Head = new(0, 4, 10),
        })));

    static (float, Stance)[] Throw(int card) =>
    [
        (card * .3f + .12f, Dealing with { RightHand = new(-.1f, .32f, .2f), Head = new(8, 4, 0) }),
        (card * .3f + .26f, Dealing with { RightHand = new(.04f, .24f, .4f), Head = new(10, card * 8 - 8, 0), RightFist = (0, 0) }),
    ];

    static Clip Once(string name, params (float Time, Stance Stance)[] moments) => Actor.Play(name, moments[^1].Time, false, Stance.Through(false, moments));

    static AnimatorController Act(params (string Name, Clip Clip)[] moves) => new(Physique.Rig,
        [.. moves.Select(move => new AnimatorParameter(move.Name, ParameterKind.Trigger))],
        new AnimatorLayer("body", [.. moves.Select(move => new AnimatorState(move.Name, move.Clip))],
        [
            .. moves.Select(move => new AnimatorTransition(move.Name, On(move.Name))),
            .. moves.Where(move => !move.Clip.Loops).Select(move => new AnimatorTransition(Watch) { From = move.Name, AtEnd = true }),
        ]));
}
