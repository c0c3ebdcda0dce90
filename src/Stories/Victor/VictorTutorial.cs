using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;

namespace Stories;

/// <summary>The villain rides up, makes June an offer, and leaves her in his exhaust.</summary>
public sealed class VictorTutorial(Studio studio)
    : StoryScene(studio, PrefKeys.StartTutorial1Ended, QueuedEventType.StartTutorial, new(StateName.Nevada, Level: 0, Business: 0, BusinessLevel: 11))
{
    const double CoughDelay = 1.4;

    static readonly SceneShot Riding = new(36, 21, -16), Meeting = new(31, 20, -8);

    static readonly DialogueLine[] Offer =
    [
        new(BadGuy, "BadGuyDialogueText0", Mood.Smirk) { Emoji = Emoji.NoExpression },
        new(HeroRight, "HeroDialogueText1", Mood.Cool, CoolPose),
        new(BadGuy, "BadGuyDialogueText1", Mood.Grin, PointigUp) { Object = Icon.Money },
        new(HeroRight, "HeroDialogueText2", Mood.Angry, FistShake) { Emoji = Emoji.AngryLow },
        new(BadGuy, "BadGuyDialogueText2", Mood.Grumpy, FistShake) { Emoji = Emoji.AngryAir },
    ];

    public override bool IsEvidence => false;
    protected override SoundRecipe Theme => Songs.BadGuy;

    /// <summary>He wants the lot to himself.</summary>
    protected override Task Prepare(CancellationToken token)
    {
        var business = Business;
        Run.StopSpawn();
        return Wait.Until(() => business.Visitors == 0, token);
    }

    protected override async Task Perform(CancellationToken token)
    {
        var stage = Enter(new VictorTutorialContainer(Studio, Business.Site));
        await Run.Phase(phase => Arrive(stage, phase), skip: stage.ForceArrival, skippableAfter: 1.2);
        Film(SceneCameraType.BadGuyScene, stage.CameraTarget, Meeting);
        Report(TutorialKey.AntagonistArrived);
        await Talk("victor_l1_1", Offer, stage.Victor, stage.Hero);
        Report(TutorialKey.AntagonistLeft);
        await Run.Phase(phase => Depart(stage, phase), skip: stage.Bike.Hide);
        stage.Leave(stage.Hero);
    }

    async Task Arrive(VictorTutorialContainer stage, CancellationToken token)
    {
        Film(SceneCameraType.DrivingBadGuyScene, stage.Bike.Transform, Riding);
        var ride = stage.ShowBadGuy(token);
        await Wait.Seconds(VictorTutorialContainer.RideTime - 2, token);
        Film(SceneCameraType.BadGuyScene, stage.CameraTarget, Meeting);
        await Task.WhenAll(ride, stage.ShowHeroFromStation(token));
        await Wait.Seconds(.5, token);
    }

    async Task Depart(VictorTutorialContainer stage, CancellationToken token)
    {
        var hero = stage.Hero;
        stage.HideBadGuy(token).Detach();
        await Wait.Seconds(CoughDelay, token);
        hero.Feel(Mood.Sad);
        hero.Act("Cough");
        await Say(hero, "HeroBubbleText3", 3, token);
        hero.RotateToPoint(stage.Bike.Transform.Position);
        await Wait.Seconds(.4, token);
        hero.Feel(Mood.Angry);
        hero.Act(FistShake);
        await Say(hero, "HeroBubbleText4", 2, token);
        hero.RotateToPoint(stage.Audience);
        await Wait.Seconds(.4, token);
        hero.Feel(Mood.Smile);
        hero.Act(Explain);
        await Say(hero, "HeroBubbleText5", 4, token);
    }
}
