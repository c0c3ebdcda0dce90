using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;

namespace Stories;

/// <summary>The villain's truck fills up and leaves its load behind. He calls to gloat; June and her crew sweep it away.</summary>
public sealed class GarbageTutorial(Studio studio, MEmojiShower feelings)
    : StoryScene(studio, PrefKeys.VaultTutorial0Ended, new(StateName.Nevada, Level: 0, Business: 0, StartStationLevel), Urgency.Introduction)
{
    /// <summary>The level of the first business at which the scene comes. What the scene introduces opens with it.</summary>
    public const int StartStationLevel = 30;

    static readonly SceneShot Delivery = new(27, 16, -2), Face = new(15, 10, -2), Sweeping = new(19, 13, -2);

    GarbageTrafficCar _truck;

    /// <summary>A lesson of half a minute follows this scene, and so some quiet comes before it.</summary>
    protected override int Calm => 60;

    protected override SoundRecipe Theme => Songs.BadGuy;

    /// <summary>The truck comes as any customer does, and is served.</summary>
    protected override async Task Prepare(CancellationToken token)
    {
        await Wait.Until(() => !Tutorials.IsTutorialPlaying, token);
        await Receive(GarbageTrafficCar.Kind, token, load: car => _truck = GarbageTrafficCar.On(car), isAlone: false);
    }

    protected override async Task Perform(CancellationToken token)
    {
        var business = Business;
        var stage = Enter(new VaultTutorialContainer(Studio, business.Site));
        Report(TutorialKey.Vault0Started);
        Film(stage.GarbageCameraPoint, Delivery);
        stage.Expect(Run.Token);
        using (Run.Hold(Forecourt.HoldCars(business)))
        {
            await Forecourt.SendOff(business, _truck.TrafficCar, () => stage.IsPastThePile(_truck.TrafficCar), token);
            using var rest = Run.Hold(Forecourt.BreakWork(business, out var crew));
            using var grumbling = Run.Hold(Grumble(business, stage));
            await Run.Phase(phase => Dump(stage, crew, phase), skip: () => stage.ShowAllImmediate(crew));
            _truck.DriveOff();
            Film(stage.Fish, Face);
            await Talk(Model("garbage_1",
                new(HeroRight, "HeroDialogueText3", Mood.Angry, HandsUp) { Interlude = phase => PickUp(stage, phase) },
                new(BadGuy, "BadGuyDialogueText3", Mood.Angry, UsePhone) { Emoji = Emoji.Angry },
                new(BadGuy, "BadGuyDialogueText4", Mood.Smirk, UsePhone),
                new(HeroRight, "HeroDialogueText4", Mood.Grumpy, UsePhone) { Object = Icon.Star },
                new(BadGuy, "BadGuyDialogueText5", Mood.Grin, UsePhone),
                new(BadGuy, "BadGuyDialogueText6", Mood.Smirk, UsePhone) { Emoji = Emoji.Laughing }) with { Blur = .2f });
            Film(stage.Sweepers, Sweeping, seconds: 0);
            await Run.Phase(phase => Clean(stage, crew, phase), skip: () => stage.EndCleaning(crew));
        }
        Report(TutorialKey.Vault0Ended);
        await Talk("garbage_2", new DialogueLine(HeroRight, "HeroDialogueText5", Mood.Cool, CoolPose) { Emoji = Emoji.Satisfied });
        stage.Leave(stage.Hero);
    }

    async Task Dump(VaultTutorialContainer stage, IReadOnlyList<CharacterInfo> crew, CancellationToken token)
    {
        await _truck.DumpGarbage(token);
        stage.ShowGarbage();
        stage.Gather(crew, Run.Token);
        await Wait.Seconds(.5, token);
        _truck.DriveOff();
        await stage.Startle(token);
        stage.ShowHerFace();
        await Wait.Seconds(.4, token);
    }

    /// <summary>June's phone rings: the villain calls.</summary>
    async Task PickUp(VaultTutorialContainer stage, CancellationToken token)
    {
        Film(stage.Sweepers, Sweeping, seconds: 0);
        stage.ShowHerFace();
        await Ring(stage.Hero, token);
        Film(stage.Fish, Face, seconds: 0);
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
        stage.ShowHerFace();
        stage.Hero.Feel(Mood.Grin);
        stage.Hero.Act(PointigUp);
        Say(stage.Hero, "HeroBubbleText6", token).Detach();
        await Wait.Seconds(1.2, token);
        await stage.Sweep(crew, token);
    }
}
