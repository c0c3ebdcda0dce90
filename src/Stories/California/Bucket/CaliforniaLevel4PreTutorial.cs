using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>A trucker who drips oil has an answer to everything, and has never asked anything himself. June asks him not to move.</summary>
public sealed class CaliforniaLevel4PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel4PreTutorialEnded, new(StateName.California, Level: 3, Business: 0, BusinessLevel: 15))
{
    protected override SoundRecipe Theme => Songs.Cult;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, dusty, truck) = (stage.Hero, stage.Girl, stage.Add(Dusty), stage.AddDustysTruck(isWashed: false));
        ClearRoad();
        HideCrew();
        var kerb = new Vista(stage, stage.Site.At(5.8f, 9.6f), yaw: 30);
        truck.Body.Add(Fx.Soot(.8f).Always().At(0, 2.2f, 1.6f));
        truck.Park(stage.Road.Kerb(3.4f, flow: 1));
        Film(kerb.Point(-.2f, 0, 1.9f), kerb.Shot(15.5f, 12), seconds: 0);
        await dusty.WalkFromTo(kerb.Mark(1.9f, -1.8f), kerb.Mark(1.2f, .4f, 200), token);
        var puddle = kerb.Put(Puddle.Oil.Standing(), 1.2f, .5f, size: .2f, height: .19f);
        _ = puddle.ScaleTo(1.5f, 26).Ease(Ease.OutSine).Link(puddle);
        using var dripping = stage.Drip(dusty);
        await Task.WhenAll(Say(dusty, "CL_TruckerBubble0", token),
            june.RunFromTo(kerb.Offstage(-4.4f, .6f), kerb.Mark(-.55f, .5f, 130), token), lily.RunFromTo(kerb.Offstage(-5.4f, -.6f), kerb.Mark(-1.75f, .2f, 130), token));
        foreach (var person in new SceneCharacter[] { june, lily })
            Fx.Play(stage.Node, Fx.Pop(Icon.Question, 1.1f, speed: .3f), person.DialoguePoint.Position + System.Numerics.Vector3.UnitY * .4f);
        await Wait.Seconds(1.5, token);
        await Talk(Model("california_4_pre_1",
            new(Dusty, "CL_TruckerText0", Mood.Worried, HandsUp),
            new(June, "CL_HeroText11", Mood.Smile, Thinking),
            new(Dusty, "CL_TruckerText1", Mood.Smile),
            new(June, "CL_HeroText12", Mood.Smirk, PointigUp),
            new(Dusty, "CL_TruckerText2", Mood.Calm, PointigUp),
            new(June, "CL_HeroText13", Mood.Smile),
            new(Dusty, "CL_TruckerText3", Mood.Worried, HandsUp),
            new(June, "CL_HeroText14", Mood.Starry, Surprising1) { Emoji = Emoji.InLove }) with { Blur = .2f }, token);

        // June has seen the puddle under him, and fetches a bucket.
        var fetching = Fetch();
        await Wait.Seconds(1, token);
        dusty.Feel(Mood.Smile);
        await Say(dusty, "CL_TruckerBubble1", token);
        await fetching;
        await Wait.Seconds(1, token);
        lily.RotateToPoint(kerb.At(-1.2f, 10));
        lily.Act(CoolPose);
        await Say(lily, "CL_GirlBubbleText2", token);
        // He walks off, and leaves most of his oil to her.
        await dusty.WalkTo(kerb.Mark(2.2f, -1.8f, 0), token);
        await dusty.Vanish(token);
        truck.DriveOff(to: 90, token, speed: 20).Detach();
        await Wait.Seconds(1.4, token);

        async Task Fetch()
        {
            await june.RunTo(kerb.Offstage(-3, .6f, -90), token);
            june.Carry(Pail.Empty);
            await june.GoTo(kerb.Mark(-.3f, .5f, 110), WalkStyle.Carry, token);
            june.Carry(Pail.Full);
            june.Act("Hold");
            june.Feel(Mood.Happy);
        }
    }
}
