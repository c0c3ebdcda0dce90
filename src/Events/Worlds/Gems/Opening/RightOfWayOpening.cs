using System.Numerics;
using static Game.DialogueAlign;
using static Game.PlayerDialogueAnimation;

namespace Events;

/// <summary>A whole family of stones has to brake, because Harpert says good morning to a pebble in the middle of the road.</summary>
sealed class RightOfWayOpening(Studio studio, LevelEvents events) : WorldOpening(studio, events, Quarry.Plan, "GemExtractionStartTutorialEnded")
{
    /// <summary>Metres to the south of the first lot where they meet.</summary>
    const float Meeting = -13;

    /// <summary>The height of the pebble's middle when it stands on its point.</summary>
    const float Up = .62f;

    public static readonly PlayerDialogueConfig Harpert = new(Left, DialoguePlayerType.Harpert), MrsVung = new(Right, DialoguePlayerType.MrsVung);

    protected override void SetStage(Stage stage) => Film(stage.Point(Find(Geode.Gate.Name).Transform.Position + new Vector3(0, 4, 0)), new(46, 8, -4), seconds: 0);

    protected override async Task Arrive(Stage stage, CancellationToken token)
    {
        var (road, harpert, truck) = (stage.Road, stage.Add(Harpert), stage.Add(new(new DumpTruck(1)), CarPaint.All[2]));
        var (gate, lane) = (Find(Geode.Gate.Name).Transform.Position, -RoadCourse.Lane);
        var pebble = stage.Put(Jewels.Loose[0].Moving(), new(road.At(lane, Meeting) + Vector3.UnitY * Up, Quaternion.Identity), 1.1f);
        truck.Body.Add(Habit.Of(Cast.June, "Sit").At(0, 1.8f, .9f));
        harpert.TeleportTo(road.Mark(lane - 1.5f, Meeting + .2f, lane + 1, Meeting + 2));
        harpert.Act(Waving);

        stage.Sounds.Play(Effects.Boom, gate);
        await Wait.Seconds(.7, token);
        var ride = truck.ArriveAt(road.Mark(lane, Meeting - 5, lane, Meeting), gate.Z - 9 - stage.Site.Center.Z, token, speed: 9);
        await Wait.Seconds(.6, token);
        Film(stage.Point(road.At(lane + .6f, Meeting - 1.5f) + Vector3.UnitY * 1.2f), new(23, 16, -10), seconds: 1.8f);
        await ride;
        stage.Sounds.Play(Effects.Horn, truck.Transform.Position);
        await Wait.Seconds(.7, token);

        // The pebble takes its time.
        harpert.Act(HandsUp);
        harpert.Feel(Mood.Happy);
        Say(harpert, "gem_quarry_pebble", token).Detach();
        await Wait.Seconds(.8, token);
        for (var hop = 1; hop <= 5; hop++)
        {
            var (from, to) = (pebble.Transform.Position, road.At(lane + hop * .95f, Meeting) + Vector3.UnitY * Up);
            stage.Sounds.Play(Effects.Hop, to);
            await Tween.Between(0, 1, .34f, share => pebble.Transform.Position = Vector3.Lerp(from, to, share) + Vector3.UnitY * (3.2f * share * (1 - share)), pebble)
                .Ease(Ease.Linear).Link(pebble).Wait(token);
            await Wait.Seconds(.12, token);
        }
        harpert.Act(Waving);
        await Talk(token,
            Line(1, Harpert, Mood.Happy, Waving, then: async stop =>
            {
                Film(stage.Point(Find(Payday.Counter.Name).Transform.Position + Vector3.UnitY * 1.6f), new(27, 15, 6), seconds: 1.3f);
                await Studio.Camera.WaitForBlend(stop);
                await Wait.Seconds(.5, stop);
            }),
            Line(2, MrsVung, Mood.Cool, PointigUp, then: stop => ShowFirstBusiness(stage, stop)),
            Line(3, Harpert, Mood.Grin, Thinking));
    }
}
