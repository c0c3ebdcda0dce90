using System.Numerics;
using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;
using static Stories.Voices;

namespace Stories;

/// <summary>Two gentlemen, paid to be independent, inspect June's hat and fine her for wearing it. Nobody mentions the spaceship.</summary>
public sealed class AgentsTutorial(Studio studio)
    : Episode(studio, PrefKeys.AgentsTutorialEnded, new(StateName.Nevada, Level: 3, Business: 0, BusinessLevel: 5), Urgency.Introduction)
{
    static readonly CarKind Sedan = new(Cars.Sedan) { Colors = [CarSubtype.Black] };
    static readonly SceneShot Arriving = new(40, 24, -12), Meeting = new(25, 18, -8), AcrossTheRoad = new(49, 14, 46);

    static readonly PlayerDialogueConfig Suspect = new(DialogueAlign.Middle, DialoguePlayerType.Hero) { Look = Players.MeasuredJune };

    TrafficCar _car;

    protected override SoundRecipe Theme => Songs.BadGuy;

    /// <summary>They fill up first. It's on the state.</summary>
    protected override async Task Prepare(CancellationToken token) => _car = await Receive(Sedan, token);

    protected override async Task Act(CancellationToken token)
    {
        var (stage, car) = (Enter(), _car.MovableTransform);
        var (june, salt, pepper) = (stage.Hero, stage.Add(Salt), stage.Add(Pepper));
        Run.Hold(Forecourt.BreakWork(Business, out _));
        Film(stage.Point(car.Position + Vector3.UnitY), Arriving);
        await Wait.Seconds(1.5, token);
        await stage.GetOut(car, token, salt, pepper);
        await Task.WhenAll(salt.WalkTo(stage.Mark(.7f, 7.7f, -1.3f, 8.6f), token), pepper.WalkTo(stage.Mark(2, 7.1f, -1.3f, 8.4f), token));
        salt.Act(CoolPose);
        pepper.Act(Underline);

        var pumps = stage.Point(.4f, 7.2f, 2.1f);
        Film(pumps, Meeting);
        await june.RunFromTo(stage.Door, stage.Mark(-1.3f, 7.2f, -.4f, 12), token);
        await Ring(june, token);
        await Talk("agents_1", token,
            new(BadGuy, "BadGuyText0", Mood.Grin, UsePhone),
            new(BadGuy, "BadGuyText1", Mood.Smirk, UsePhone));

        june.PickUpPhone(false);
        june.RotateToPoint(salt.Transform.Position);
        salt.Act(Inspect);
        using (Run.Hold(Forecourt.HideTraffic()))
        {
            Film(Balloon(stage), AcrossTheRoad, seconds: 0);
            await Talk(Model("agents_2",
                new(Salt, "AgentsText0", Mood.Surprised, Inspect) { Emoji = Emoji.Wow },
                new(Salt, "AgentsText1", Mood.Calm, Inspect),
                new(Suspect, "HeroAgentText1", Mood.Worried, HandsUp) { Emoji = Emoji.AngryLow },
                new(Salt, "AgentsText2", Mood.Calm, Inspect),
                new(Salt, "AgentsText3", Mood.Smile, Inspect)) with
            {
                Blur = .17f, Bystanders = [new(Suspect, Mood.Worried), new(Salt, Mood.Surprised, Inspect), new(Pepper, Mood.Calm, Underline)],
            }, token);
            Film(pumps, Meeting, seconds: 0);
        }

        await stage.GetIn(car, WalkStyle.Walk, token, salt, pepper);
        Forecourt.Release(Business, _car);
        await Wait.Seconds(1.5, token);
        await Talk("agents_3", token,
            new(June, "HeroText2", Mood.Angry, Thinking),
            new(June, "HeroText3", Mood.Grumpy, FistShake) { Object = Icon.Money });
        stage.Leave(june);
    }

    /// <summary>It has crashed behind those who talk about hats, and belongs to the level, like the sign that denies it. The cow is new.</summary>
    Transform Balloon(Stage stage)
    {
        var balloon = Studio.Current.Level.Plan.Attractions[0].Before.PlaceOn(Studio.Current.Level.Map);
        stage.Node.Add(Animals.Cow.Standing().At(balloon.X + .2f, balloon.Y, balloon.Z + 3.8f).Turned(-60).Scaled(1.2f));
        return stage.Point(balloon + new Vector3(-1.7f, -4.5f, -1.4f));
    }
}
