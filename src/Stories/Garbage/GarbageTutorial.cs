using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;

namespace Stories;

/// <summary>The villain's truck fills up and leaves its load behind. He calls to gloat; June and her crew sweep it away.</summary>
public sealed class GarbageTutorial(Studio studio, Forecourt forecourt, SCarsSpawner spawner, MEmojiShower feelings)
    : StoryScene(studio, PrefKeys.VaultTutorial0Ended, QueuedEventType.VaultTutorial,
        new(StateName.Nevada, Level: 0, Business: 0, StartStationLevel))
{
    /// <summary>Of the first business. Whatever the scene brings into the game opens with it.</summary>
    public const int StartStationLevel = 30;

    static readonly SceneShot Shot = new(39, 25, 2);

    static readonly DialogueLine[] Call =
    [
        new(BadGuy, "BadGuyDialogueText3", Mood.Angry, UsePhone) { Emoji = Emoji.Angry },
        new(BadGuy, "BadGuyDialogueText4", Mood.Smirk, UsePhone),
        new(HeroRight, "HeroDialogueText4", Mood.Grumpy, UsePhone) { Object = Icon.Star },
        new(BadGuy, "BadGuyDialogueText5", Mood.Grin, UsePhone),
        new(BadGuy, "BadGuyDialogueText6", Mood.Smirk, UsePhone) { Emoji = Emoji.Laughing },
    ];

    GarbageTrafficCar _truck;

    protected override SoundRecipe Theme => Songs.BadGuy;

    /// <summary>The truck comes as any customer does, and is served.</summary>
    protected override async Task Prepare(CancellationToken token)
    {
        await Wait.Until(() => !Tutorials.IsTutorialPlaying, token);
        var car = spawner.SpawnOrderCar(GarbageTrafficCar.Kind, Business.Station.Type)!;
        _truck = GarbageTrafficCar.On(car);
        Run.Take(car.LockMotionFromStation, car.UnlockMotionFromStation);
        Run.Undo(car.ReturnMotion);
        await car.OnServedAsync(token);
    }

    protected override async Task Perform(CancellationToken token)
    {
        var business = Business;
        var stage = Enter(new VaultTutorialContainer(Studio, business.Site));
        Report(TutorialKey.Vault0Started);
        Film(SceneCameraType.GarbageScene, stage.GarbageCameraPoint, Shot);
        using (Run.Hold(forecourt.HoldCars(business)))
        {
            await forecourt.SendOff(business, _truck.TrafficCar, () => stage.IsPastThePile(_truck.TrafficCar), token);
            using var rest = Run.Hold(forecourt.BreakWork(business, out var crew));
            using var grumbling = Run.Hold(Grumble(business, stage));
            await Run.Phase(phase => Dump(stage, crew, phase), skip: () => stage.ShowAllImmediate(crew));
            _truck.DriveOff();
            var outcry = new DialogueLine(HeroRight, "HeroDialogueText3", Mood.Angry, HandsUp) { Interlude = phase => Ring(stage.Hero, phase) };
            await Talk("garbage_1", [outcry, .. Call], stage.Hero);
            await Run.Phase(phase => Clean(stage, crew, phase), skip: () => stage.EndCleaning(crew));
        }
        Report(TutorialKey.Vault0Ended);
        await Talk("garbage_2", [new(HeroRight, "HeroDialogueText5", Mood.Cool, CoolPose) { Emoji = Emoji.Satisfied }], stage.Hero);
        stage.Leave(stage.Hero);
    }

    async Task Dump(VaultTutorialContainer stage, IReadOnlyList<CharacterInfo> crew, CancellationToken token)
    {
        await _truck.DumpGarbage(token);
        stage.ShowGarbage();
        await Wait.Seconds(1.1, token);
        _truck.DriveOff();
        await stage.Gather(crew, token);
        await Wait.Seconds(.8, token);
    }

    /// <summary>The drivers who are stuck behind the pile say what they think of it.</summary>
    IDisposable Grumble(WaystallBuilding business, VaultTutorialContainer stage)
    {
        var stuck = Studio.Infos.All<TrafficCar>().Where(car => car.Station == business.Station && car.CurrentRoadType != TrafficRoadType.FromStation).ToList();
        stuck.ForEach(feelings.Lock);
        var loops = stuck.ConvertAll(car => new Sequence().Link(stage.Node).Forever()
            .Interval(Runtime.Current.Random.Range(3f, 5f)).Call(() => stage.ShowEmoji(car.MovableTransform)));
        return R3.Disposable.Create(() =>
        {
            loops.ForEach(loop => loop.Kill());
            feelings.UnlockAll();
        });
    }

    async Task Clean(VaultTutorialContainer stage, IReadOnlyList<CharacterInfo> crew, CancellationToken token)
    {
        stage.Hero.Feel(Mood.Grin);
        Say(stage.Hero, "HeroBubbleText6", 2, token).Detach();
        await stage.Sweep(crew, token);
    }
}
