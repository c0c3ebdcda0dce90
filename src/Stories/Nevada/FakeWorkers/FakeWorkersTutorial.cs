using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Two real workers, as they say themselves, service the chargers with bats, and lose a phone that knows who sent them.</summary>
public sealed class FakeWorkersTutorial(Studio studio)
    : Episode(studio, PrefKeys.FakeWorkersTutorialEnded, new(StateName.Nevada, Level: 4, Business: 2, BusinessLevel: 15), Urgency.PatientScene)
{
    static readonly SceneShot Street = new(20, 13, 14), Low = new(20.5f, 8, -10), Near = new(14, 13, 14);

    public override int Place => 2;
    protected override SoundRecipe Theme => Songs.BadGuy;

    /// <summary>Waits until the last customers have left.</summary>
    protected override Task Prepare(CancellationToken token)
    {
        Run.Hold(Forecourt.Close(Business));
        return Forecourt.Empty(Business, guests: 0, token);
    }

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var chargers = new BrokenChargers(stage);
        var (june, lily, worker, colleague) = (stage.Hero, stage.Girl, stage.Add(RealWorker), stage.Add(Players.RealColleague));
        ClearRoad();
        HideCrew();
        // June's pumps stand next door, in the way of the camera.
        Clear(thing => thing.Get<BuildingView>()?.Site.Number == 0);
        var van = stage.Add(new(Cars.Van), CarPaint.All[3]).Park(stage.Mark(.9f, .1f, 9, .1f));
        june.TeleportTo(chargers.Before(0));
        Film(chargers.Middle, Street, seconds: 0);
        await Task.WhenAll(worker.WalkFromTo(chargers.Before(1.8f), chargers.Before(1), token), colleague.WalkFromTo(chargers.Before(-1.8f), chargers.Before(-1), token));
        worker.Act(HandWavingShort);
        colleague.Act(HandWavingShort);
        await Wait.Seconds(.7, token);
        await Talk("fake_workers_1", token,
            new(RealWorker, "FakeWorkerText0", Mood.Grin, HandWavingShort),
            new(June, "HeroFakeText0", Mood.Smirk, Thinking) { Object = Icon.Money });

        Film(chargers.Middle, Low, seconds: 0);
        await chargers.Service(june, token, worker, colleague);
        await Talk(Model("fake_workers_2",
            new(June, "HeroFakeText1", Mood.Angry, Surprising1) { Emoji = Emoji.ExplodingHead },
            new(RealWorker, "FakeWorkerText1", Mood.Grin),
            new(June, "HeroFakeText2", Mood.Angry, FistShake)) with { Blur = .2f }, token);

        // They all stand in the street again, as if nothing had happened.
        Film(chargers.Middle, Street, seconds: 0);
        june.TeleportTo(chargers.Before(0));
        june.Feel(Mood.Angry);
        worker.TeleportTo(chargers.Before(1));
        colleague.TeleportTo(chargers.Before(-1));
        worker.Act(Waving);
        colleague.Act(Waving);
        await Wait.Seconds(1.5, token);
        chargers.DropPhone();
        Leave().Detach();
        Film(chargers.Lost, Near, seconds: 1.2f);
        chargers.Repair(token).Detach();
        await Wait.Seconds(.6, token);
        june.Act("PickUp");
        await Wait.Seconds(.8, token);
        chargers.Phone.ActiveSelf = false;
        june.PickUpPhone(true);
        await lily.RunFromTo(stage.Offstage(chargers.Before(-2)), chargers.Before(-.8f), token);
        await Talk("fake_workers_3", token,
            new(June, "HeroFakeText3", Mood.Surprised, UsePhone) { Object = Picture(Clues.DroppedPhone) },
            new(June, "HeroFakeText4", Mood.Angry, PointigUp) { Object = Picture(Clues.DroppedPhone) },
            new(June, "HeroFakeText5", Mood.Grumpy, HandsUp) { Object = Picture(Clues.DroppedPhone) },
            new(June, "HeroFakeText6", Mood.Worried, UsePhone) { Object = Icon.Music },
            new(Lily, "GirlFakeText0", Mood.Sad),
            new(June, "HeroFakeText7", Mood.Grin, PointigUp) { Emoji = Emoji.Satisfied });
        stage.Leave(june, lily);

        async Task Leave()
        {
            await stage.GetIn(van.Transform, WalkStyle.Run, token, worker, colleague);
            await van.DriveOff(to: -70, token);
        }
    }
}
