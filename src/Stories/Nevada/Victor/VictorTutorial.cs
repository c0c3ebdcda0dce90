using System.Numerics;
using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;

namespace Stories;

/// <summary>The villain rides up, makes June an offer, and leaves her in his exhaust.</summary>
public sealed class VictorTutorial(Studio studio)
    : StoryScene(studio, PrefKeys.StartTutorial1Ended, new(StateName.Nevada, Level: 0, Business: 0, BusinessLevel: 11), Urgency.FirstScene)
{
    static readonly SceneShot Riding = new(26, 16, -16), Meeting = new(20, 12, -4), Near = new(17, 11, -6);

    public override bool IsEvidence => false;

    protected override SoundRecipe Theme => Songs.BadGuy;

    protected override bool KeepsRoadEmpty => true;

    /// <summary>Waits until the lot is empty.</summary>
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
        Film(stage.Betsy, Near);
        Report(TutorialKey.AntagonistArrived);
        await Talk(Model("victor_l1_1",
            new(BadGuy, "BadGuyDialogueText0", Mood.Smirk) { Emoji = Emoji.NoExpression },
            new(HeroRight, "HeroDialogueText1", Mood.Cool, CoolPose),
            new(BadGuy, "BadGuyDialogueText1", Mood.Grin, PointigUp) { Object = Icon.Money },
            new(HeroRight, "HeroDialogueText2", Mood.Angry, FistShake) { Emoji = Emoji.AngryLow },
            new(BadGuy, "BadGuyDialogueText2", Mood.Grumpy, FistShake) { Emoji = Emoji.AngryAir }) with { Blur = .2f });
        Report(TutorialKey.AntagonistLeft);
        Film(stage.CameraTarget, Meeting);
        await Run.Phase(phase => Depart(stage, phase), skip: stage.Bike.Hide);
        stage.Leave(stage.Hero);
    }

    async Task Arrive(VictorTutorialContainer stage, CancellationToken token)
    {
        Film(stage.Bike.Transform, Riding, seconds: 1);
        var ride = stage.ShowBadGuy(token);
        await Wait.Seconds(VictorTutorialContainer.RideTime - 2.6, token);
        Film(stage.CameraTarget, Meeting);
        await Task.WhenAll(ride, stage.Hero.RunFromTo(stage.Door, stage.HerosPlace, token));
        stage.Hero.Feel(Mood.Surprised);
    }

    async Task Depart(VictorTutorialContainer stage, CancellationToken token)
    {
        var june = stage.Hero;
        stage.HideBadGuy(token).Detach();
        await Wait.Seconds(1.4, token);
        june.Feel(Mood.Sad);
        june.Act("Cough");
        await Say(june, "HeroBubbleText3", token);
        june.RotateToPoint(stage.Bike.Transform.Position);
        await Wait.Seconds(.4, token);
        june.Feel(Mood.Angry);
        june.Act(FistShake);
        await Say(june, "HeroBubbleText4", token);
        june.RotateToPoint(stage.Betsy.Position + Vector3.UnitZ * 2);
        await Wait.Seconds(.4, token);
        june.Feel(Mood.Smile);
        june.Act(Explain);
        await Say(june, "HeroBubbleText5", token);
        await Betsy.Answer(Studio.Current.Level.Node, token);
    }
}
