using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;

namespace Stories;

/// <summary>A customer's car blows up on its way out. June has it mended, and Lily finds in the books who spoiled the fuel.</summary>
public sealed class BadFuelTutorial(Studio studio, Forecourt forecourt)
    : StoryScene(studio, PrefKeys.BadFuelTutorialEnded, QueuedEventType.BadFuelTutorial, new(StateName.Nevada, Level: 2, Business: 0, BusinessLevel: 20))
{
    static readonly DialogueLine[] Complaint =
    [
        new(Visitor, "VisitorDialogueText0", Mood.Angry, HandsUp) { Emoji = Emoji.Angry },
        new(HeroLeft, "HeroDialogueText15", Mood.Surprised, Surprising1),
        new(Visitor, "VisitorDialogueText1", Mood.Grumpy, FistShake),
    ];

    static readonly DialogueLine[] Discovery =
    [
        new(PlayerDialogueConfig.Girl, "GirlDialogueText4", Mood.Smirk, PointigUp) { Object = Icon.Folder },
        new(HeroLeft, "HeroDialogueText16", Mood.Angry, FistShake) { Emoji = Emoji.AngryAir },
        new(HeroLeft, "HeroDialogueText17", Mood.Cool, Thinking),
        new(HeroLeft, "HeroDialogueText18", Mood.Grin),
    ];

    BadFuelTutorialCar _wreck;

    /// <summary>The next car to be filled begins to smoke, and waits at its place.</summary>
    protected override async Task Prepare(CancellationToken token)
    {
        var business = Business;
        // A truck that had to wait behind the wreck would stand in the picture.
        var passing = Studio.Current.Level.Get<SideLaneTraffic>();
        Run.Take(() => passing?.CanSpawn = false, () => passing?.CanSpawn = true);
        await Wait.Until(() => passing is not { Cars.Count: > 0 } && BeingFilled() is not null, token);
        var car = BeingFilled()!;
        Run.Take(car.LockMotionFromStation, car.UnlockMotionFromStation);
        Run.Hold(_wreck = new(car));
        await car.OnServedAsync(token);

        TrafficCar? BeingFilled() =>
            business.Stations.Select(station => station.CurrentCar).FirstOrDefault(car => car is { ServingStarted: true, HasServed: false });
    }

    protected override async Task Perform(CancellationToken token)
    {
        var business = Business;
        var stage = Enter(new BadFuelTutorialContainer(Studio, business.Site, _wreck));
        Film(SceneCameraType.BadFuelScene, _wreck.Car.MovableTransform, stage.Shot(52, 34));
        Run.Hold(forecourt.HoldCars(business));
        await Wait.Seconds(1, token);
        await forecourt.SendOff(business, _wreck.Sputter(), () => _wreck.IsOnTheRoad, token);
        Run.Hold(forecourt.BreakWork(business, out var crew));
        Film(SceneCameraType.BadFuelClosestScene, stage.CameraPoint, stage.Shot(37, 29));
        stage.Explode();

        await Run.Phase(phase => ShowCharacters(stage, phase), skip: stage.ShowCharactersImmediate);
        await Talk("bad_fuel_1", Complaint, stage.Visitor, stage.Hero);
        await Run.Phase(phase => Repair(stage, business.Income, phase), skip: stage.ForceEndRepairing);
        stage.LetVisitorGo();
        Film(SceneCameraType.BadFuelClosestScene1, stage.ClosestCameraPoint, stage.Shot(30, 26));
        await Run.Phase(phase => Investigate(stage, crew, phase), skip: stage.ShowGirlImmediate);
        await Talk("bad_fuel_2", Discovery, stage.Girl, stage.Hero);
        stage.Leave(stage.Girl, stage.Hero);
    }

    async Task ShowCharacters(BadFuelTutorialContainer stage, CancellationToken token)
    {
        await Wait.Seconds(1.05, token);
        await stage.ShowVisitor(token);
        Say(stage.Visitor, "VisitorBubbleText", 3, token).Detach();
        await Wait.Seconds(1, token);
        await stage.ShowHeroAsync(token);
        await Wait.Seconds(.5, token);
    }

    /// <param name="bill">It is only shown: the player pays nothing.</param>
    async Task Repair(BadFuelTutorialContainer stage, SafeDouble bill, CancellationToken token)
    {
        await stage.RepairCar(token);
        stage.Hero.Feel(Mood.Sad);
        using (Studio.Bubbles.Show(stage.Hero.DialoguePoint, new("-" + bill.InDollars(), Icon.Money)))
            await stage.SeeVisitorToCar(token);
    }

    /// <summary>A worker has had his nose in the tank, and Lily hers in the books.</summary>
    async Task Investigate(BadFuelTutorialContainer stage, IReadOnlyList<CharacterInfo> crew, CancellationToken token)
    {
        if (crew.MinBy(worker => (worker.Transform.Position - stage.Hero.Transform.Position).Length()) is { } witness)
        {
            await stage.ShowEmployee(witness, token);
            await Studio.Bubbles.SayAsync(witness.DialoguePoint, "WorkerBubbleTextSyrup", 2.6, token);
            await Wait.Seconds(.3, token);
        }
        stage.Hero.Feel(Mood.Surprised);
        stage.Hero.Act(Surprising1);
        await Task.WhenAll(Say(stage.Hero, "HeroBubbleText8", 3, token), stage.ShowGirl(token));
    }
}
