using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;
using static Stories.Voices;

namespace Stories;

/// <summary>A customer's car blows up on its way out. June has it mended, and Lily finds in the books who spoiled the fuel.</summary>
public sealed class BadFuelTutorial(Studio studio)
    : StoryScene(studio, PrefKeys.BadFuelTutorialEnded, new(StateName.Nevada, Level: 2, Business: 0, BusinessLevel: 20), Urgency.Introduction)
{
    BadFuelTutorialCar _wreck;

    /// <summary>The next car to be filled begins to smoke, and waits at its place.</summary>
    protected override async Task Prepare(CancellationToken token)
    {
        var business = Business;
        Run.Hold(Forecourt.Clear());
        await Wait.Until(() => !Forecourt.IsPassed && BeingFilled() is not null, token);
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
        Film(_wreck.Car.MovableTransform, stage.Shot(34, 24), seconds: 1.5f);
        Run.Hold(Forecourt.HoldCars(business));
        await Forecourt.SendOff(business, _wreck.Sputter(), () => _wreck.IsOnTheRoad, token);
        Run.Hold(Forecourt.BreakWork(business, out var crew));
        Film(stage.CameraPoint, stage.Shot(20, 15), seconds: 1);
        stage.Explode();

        await Run.Phase(phase => ShowCharacters(stage, phase), skip: stage.ShowCharactersImmediate);
        await Talk("bad_fuel_1",
            new(Visitor, "VisitorDialogueText0", Mood.Angry, HandsUp) { Emoji = Emoji.Angry },
            new(June, "HeroDialogueText15", Mood.Surprised, Surprising1),
            new(Visitor, "VisitorDialogueText1", Mood.Grumpy, FistShake));
        await Run.Phase(phase => Repair(stage, business.Income, phase), skip: stage.ForceEndRepairing);
        stage.LetVisitorGo();
        await Run.Phase(phase => Investigate(stage, crew, phase), skip: stage.MeetImmediate);
        await Talk("bad_fuel_2",
            new(Lily, "GirlDialogueText4", Mood.Smirk, PointigUp) { Object = Picture(Clues.Page212) },
            new(June, "HeroDialogueText16", Mood.Angry, FistShake) { Emoji = Emoji.AngryAir },
            new(June, "HeroDialogueText17", Mood.Cool, Thinking),
            new(June, "HeroDialogueText18", Mood.Grin));
        stage.Leave(stage.Girl, stage.Hero);
    }

    async Task ShowCharacters(BadFuelTutorialContainer stage, CancellationToken token)
    {
        var help = stage.Hero.RunFromTo(stage.Door, stage.HerosPlace, token);
        await Wait.Seconds(.4, token);
        await stage.ShowVisitor(token);
        await Task.WhenAll(Say(stage.Visitor, "VisitorBubbleText", token), help);
    }

    /// <param name="bill">What the repair costs. It is only shown: the player pays nothing.</param>
    async Task Repair(BadFuelTutorialContainer stage, SafeDouble bill, CancellationToken token)
    {
        await stage.RepairCar(token);
        stage.Hero.Feel(Mood.Sad);
        using (Studio.Bubbles.Show(stage.Hero.DialoguePoint, new("-" + bill.InDollars(), Icon.Money)))
            await stage.SeeVisitorToCar(token);
    }

    /// <summary>A worker has looked into the tank, and Lily into the books.</summary>
    async Task Investigate(BadFuelTutorialContainer stage, IReadOnlyList<CharacterInfo> crew, CancellationToken token)
    {
        await Wait.Seconds(1, token);
        stage.MeetImmediate();
        stage.Girl.Hide();
        Film(stage.Pumps, new(17, 12, -5), seconds: 0);
        if (crew.Count > 0)
        {
            stage.ShowWitness(crew[0]);
            await Wait.Seconds(.5, token);
            await Studio.Bubbles.SayAsync(crew[0].DialoguePoint, "WorkerBubbleTextSyrup", token);
        }
        stage.Hero.Feel(Mood.Surprised);
        stage.Hero.Act(Surprising1);
        await Task.WhenAll(Say(stage.Hero, "HeroBubbleText8", token), stage.Girl.RunFromTo(stage.Door, stage.GirlsPlace, token));
    }
}
