using System.Numerics;
using static Game.DialogueAlign;
using static Game.PlayerDialogueAnimation;

namespace Events;

/// <summary>June's boat runs on Cassey's green fuel. It stops at a log, which is an alligator, and takes Buck for a ride.</summary>
sealed class NoLogOpening(Studio studio, LevelEvents events) : WorldOpening(studio, events, Swamp.Plan, "SwampEventStartTutorialEnded")
{
    public static readonly PlayerDialogueConfig Cassey = new(Left, DialoguePlayerType.Cassey), Buck = new(Right, DialoguePlayerType.Buck);

    IDisposable _kevin;

    protected override void SetStage(Stage stage) => _kevin = ShowKevin(stage);

    protected override async Task Arrive(Stage stage, CancellationToken token)
    {
        var (log, boat) = (Find(NoLog.WithBuck.Name), stage.Add(new(new AirboatModel(Cast.June)), CarPaint.All[0]));
        var (berth, heading) = (log.Transform.Position, log.Transform.Rotation);
        Run.Undo(() => log.Transform.SetPose(berth, heading));
        var (gate, south) = (Find(Kevin.Gate.Name).Transform.Position, berth.Z - stage.Site.Center.Z);

        await Wait.Seconds(.6, token);
        boat.Body.Add(Fx.Smoke(Color.Hex(0x9CF04A), 1.2f).Always().At(0, 1, 2.2f));
        stage.Sounds.Play(Effects.Rev, gate);
        var ride = boat.ArriveAt(Pose.Facing(berth + new Vector3(-3.4f, .06f, -1.4f), berth + new Vector3(0, .06f, .5f)), gate.Z - 8 - stage.Site.Center.Z, token, speed: 13);
        await Wait.Seconds(.9, token);
        _kevin.Dispose();
        Film(boat.Transform, new(25, 19, 17), seconds: 0);
        await Wait.Seconds(1.2, token);
        Film(stage.Point(berth + new Vector3(-.8f, 1, .2f)), new(24, 19, -4), seconds: 1.4f);
        await ride;

        // The log wakes up.
        stage.Sounds.Play(Effects.Water, berth);
        Fx.Play(stage.Node, Fx.Pop(Emoji.Wow, 1.6f), berth + new Vector3(0, 2.8f, 0));
        await log.MoveTo(berth + new Vector3(0, .55f, .5f), .16f).Ease(Ease.OutQuad).Link(log).Wait(token);
        await log.MoveTo(berth + new Vector3(0, 0, .9f), .3f).Ease(Ease.InQuad).Link(log).Wait(token);
        await Wait.Seconds(.5, token);
        _ = log.RotateTo(heading * Rotations.Yaw(-70), 1.6f).Ease(Ease.InOutSine).Link(log);
        _ = log.MoveTo(berth + new Vector3(2.6f, 0, 2.2f), 3.4f).Ease(Ease.InOutSine).Link(log);
        await Wait.Seconds(1.9, token);
        await Talk(token,
            Line(1, Cassey, Mood.Happy, PointigUp, then: async stop =>
            {
                _kevin = ShowKevin(stage);
                await Wait.Seconds(1.3, stop);
            }),
            Line(2, Buck, Mood.Grin, Explain, then: stop =>
            {
                _kevin.Dispose();
                return ShowFirstBusiness(stage, stop, seconds: 0);
            }),
            Line(3, Cassey, Mood.Grin, HandWavingShort));
    }

    /// <summary>Cuts to Kevin, and hides the machine, which would stand in the way, until the next cut.</summary>
    IDisposable ShowKevin(Stage stage)
    {
        var machine = Find(BigSlurp.Place.Name);
        Film(stage.Point(Find(Kevin.Gate.Name).Transform.Position + new Vector3(0, 3, 0)), new(30, 8, -6), seconds: 0);
        return Run.Take(() => machine.ActiveSelf = false, () => machine.ActiveSelf = true);
    }
}
