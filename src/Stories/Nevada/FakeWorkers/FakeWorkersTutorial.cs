using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Two real workers, as they say themselves, service the chargers with bats, and lose a phone that knows who sent them.</summary>
public sealed class FakeWorkersTutorial(Studio studio)
    : Episode(studio, PrefKeys.FakeWorkersTutorialEnded, new(StateName.Nevada, Level: 4, Business: 2, BusinessLevel: 15), Urgency.PatientScene)
{
    /// <summary>It leaves the chargers next to the road free.</summary>
    static readonly CarKind Van = new(Cars.Van) { Colors = [CarSubtype.Green], FixedPath = (2, 1) };

    TrafficCar _van;

    public override int Place => 2;
    protected override SoundRecipe Theme => Songs.BadGuy;

    /// <summary>They wait for their turn like everybody else. One has to admire that.</summary>
    protected override async Task Prepare(CancellationToken token) => _van = await Receive(Van, token);

    protected override async Task Act(CancellationToken token)
    {
        var (stage, van) = (Enter(), _van.MovableTransform);
        var (june, lily, worker, colleague) = (stage.Hero, stage.Girl, stage.Add(RealWorker), stage.Add(Players.RealColleague));
        var (chargers, forecourt, lost) = (new BrokenChargers(stage), stage.Point(3, 5.4f, 1.9f), stage.Mark(4.6f, 6.6f, 9, 9.6f));
        Run.Hold(Forecourt.BreakWork(Business, out _));
        Film(van, Shot(38, 28));
        await Wait.Seconds(1.5, token);
        await stage.GetOut(van, token, worker, colleague);
        await Task.WhenAll(worker.WalkTo(stage.Mark(3.9f, 7.6f, 6.2f, 6.2f), token), colleague.WalkTo(stage.Mark(3, 8.1f, 6.2f, 6.2f), token));
        worker.Act(HandWavingShort);
        colleague.Act(HandWavingShort);
        Film(forecourt, Shot(24, 21));
        await june.RunFromTo(stage.Door, stage.Mark(3.6f, 5.6f, 6.4f, 8.2f), token);
        await Talk("fake_workers_1", token,
            new(RealWorker, "FakeWorkerText0", Mood.Grin, HandWavingShort),
            new(June, "HeroFakeText0", Mood.Smirk, Thinking) { Object = Icon.Money });

        Film(chargers.Middle, Shot(22, 22));
        await chargers.Service(june, token, worker, colleague);
        await Talk("fake_workers_2", token,
            new(June, "HeroFakeText1", Mood.Angry, Surprising1) { Emoji = Emoji.ExplodingHead },
            new(RealWorker, "FakeWorkerText1", Mood.Grin),
            new(June, "HeroFakeText2", Mood.Angry, FistShake));

        // It's such a nice day.
        Film(forecourt, Shot(24, 21));
        using (stage.Emote(june, Emoji.Angry))
        {
            worker.RotateToPoint(june.Transform.Position);
            colleague.RotateToPoint(june.Transform.Position);
            await Wait.Seconds(.5, token);
            worker.Act(Waving);
            colleague.Act(Waving);
            await Wait.Seconds(1.8, token);
            await worker.RunTo(lost, token);
            chargers.DropPhone(lost);
            await stage.GetIn(van, WalkStyle.Run, token, worker, colleague);
        }
        Forecourt.Release(Business, _van);
        await Wait.Seconds(1, token);
        Film(chargers.Middle, Shot(24, 23));
        await chargers.Repair(token);

        Film(forecourt, Shot(24, 21));
        await june.WalkTo(lost, token);
        june.Act("PickUp");
        await Wait.Seconds(1, token);
        chargers.Phone.ActiveSelf = false;
        june.PickUpPhone(true);
        await lily.RunFromTo(stage.Door, stage.Mark(3.2f, 7.8f, 6.4f, 7.2f), token);
        await Talk("fake_workers_3", token,
            new(June, "HeroFakeText3", Mood.Surprised, UsePhone),
            new(June, "HeroFakeText4", Mood.Angry, PointigUp) { Object = Icon.Phone },
            new(June, "HeroFakeText5", Mood.Grumpy, HandsUp) { Object = Icon.Phone },
            new(June, "HeroFakeText6", Mood.Worried, UsePhone) { Object = Icon.Music },
            new(Lily, "GirlFakeText0", Mood.Sad),
            new(June, "HeroFakeText7", Mood.Grin, PointigUp) { Emoji = Emoji.Satisfied });
        stage.Leave(june, lily);

        // From across the road, between its lamp and the neighbor's roof.
        SceneShot Shot(float distance, float pitch) => new(distance, pitch, -52 * stage.Site.ToRoad);
    }
}
