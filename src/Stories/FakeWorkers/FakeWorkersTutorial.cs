using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;

namespace Stories;

/// <summary>Two real workers, as they say themselves, service the chargers with bats, and lose a phone that knows who sent them.</summary>
public sealed class FakeWorkersTutorial(Studio studio, Forecourt forecourt, SCarsSpawner spawner)
    : Episode(studio, PrefKeys.FakeWorkersTutorialEnded, new(-1), new(StateName.Nevada, Level: 4, Business: 2, BusinessLevel: 15))
{
    /// <summary>It leaves the chargers next to the road free.</summary>
    static readonly CarKind Van = new(Cars.Van) { Colors = [CarSubtype.Green], FixedPath = (2, 1) };

    static readonly PlayerDialogueConfig Worker = new(DialogueAlign.Right, DialoguePlayerType.FakeWorker);

    static readonly DialogueLine[] Greeting =
    [
        new(Worker, "FakeWorkerText0", Mood.Grin, HandWavingShort),
        new(HeroLeft, "HeroFakeText0", Mood.Smirk, Thinking) { Object = Icon.Money },
    ];

    static readonly DialogueLine[] Service =
    [
        new(HeroLeft, "HeroFakeText1", Mood.Angry, Surprising1) { Emoji = Emoji.ExplodingHead },
        new(Worker, "FakeWorkerText1", Mood.Grin),
        new(HeroLeft, "HeroFakeText2", Mood.Angry, FistShake),
    ];

    static readonly DialogueLine[] Clue =
    [
        new(HeroLeft, "HeroFakeText3", Mood.Surprised, UsePhone),
        new(HeroLeft, "HeroFakeText4", Mood.Angry, PointigUp) { Object = Icon.Phone },
        new(HeroLeft, "HeroFakeText5", Mood.Grumpy, HandsUp) { Object = Icon.Phone },
        new(HeroLeft, "HeroFakeText6", Mood.Worried, UsePhone) { Object = Icon.Music },
        new(PlayerDialogueConfig.Girl, "GirlFakeText0", Mood.Sad),
        new(HeroLeft, "HeroFakeText7", Mood.Grin, PointigUp) { Emoji = Emoji.Satisfied },
    ];

    TrafficCar _van;

    public override int Place => 2;
    protected override SoundRecipe Theme => Songs.BadGuy;

    /// <summary>They wait for their turn like everybody else. One has to admire that.</summary>
    protected override async Task Prepare(CancellationToken token)
    {
        Run.Hold(forecourt.Close(Business));
        _van = spawner.SpawnOrderCar(Van, Business.Station.Type)!;
        Run.Take(_van.LockMotionFromStation, _van.UnlockMotionFromStation);
        await _van.OnServedAsync(token);
        await forecourt.Empty(Business, guests: 1, token);
    }

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter(new FakeWorkersTutorialContainer(Studio, Business.Site, _van));
        Run.Hold(forecourt.BreakWork(Business, out _));
        Film(SceneCameraType.FakeWorkersScene, stage.VanPoint, stage.Shot(38, 28));
        await Wait.Seconds(1.5, token);
        await stage.WorkersFromTruck(token);
        Film(SceneCameraType.FakeWorkersScene1, stage.CameraPoint, stage.Shot(24, 21));
        await stage.HeroFromStation(token);
        await Talk("fake_workers_1", Greeting, token, stage.Hero, stage.Talker);

        Film(SceneCameraType.FakeWorkersScene, stage.ChargerPoint, stage.Shot(22, 22));
        await stage.WorkersToStation(token);
        await stage.BreakStation(token);
        await Talk("fake_workers_2", Service, token, stage.Hero, stage.Talker);
        Film(SceneCameraType.FakeWorkersScene1, stage.CameraPoint, stage.Shot(24, 21));
        using (stage.Emote(stage.Hero, Emoji.Angry))
            await stage.WorkersToTruckAndDropPhone(token);
        forecourt.Release(Business, _van);
        await Wait.Seconds(1, token);
        Film(SceneCameraType.FakeWorkersScene, stage.ChargerPoint, stage.Shot(24, 23));
        await stage.RepairStation(token);

        Film(SceneCameraType.FakeWorkersScene1, stage.CameraPoint, stage.Shot(24, 21));
        await stage.PickUpPhone(token);
        await stage.GirlFromStation(token);
        await Talk("fake_workers_3", Clue, token, stage.Hero, stage.Girl);
        stage.Leave(stage.Hero, stage.Girl);
    }
}
