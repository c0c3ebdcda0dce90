using System.Numerics;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>The pipe goes into woods where the map says "nothing". Nothing waves, and a letter falls out of the sky.</summary>
public sealed class CaliforniaLevel3PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel3PreTutorialEnded, new(StateName.California, Level: 2, Business: 0, BusinessLevel: 0))
{
    protected override SoundRecipe Theme => Songs.Cult;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, camper, woods) = (stage.Hero, stage.Girl, stage.AddJunesCamper(), stage.Vista(6.2f, -30, yaw: 28));
        SceneCharacter[] wavers = [stage.Add(Friends.Member(3)), stage.Add(Friends.Member(4))];
        ClearRoad();
        Run.Hold(new SceneLight(Studio, SceneLight.ByTorches));
        // Where the last business will stand, there are only trees yet.
        Clear(thing => thing.Get<BuildingView>()?.Site.Number == 6);
        foreach (var (place, waver) in wavers.Index())
        {
            waver.TeleportTo(woods.Mark(-2.4f + place * 4.6f, -9.5f - place, 180));
            waver.Act("HoldTorch");
        }
        Film(woods.Point(0, -1.4f, 2.2f), woods.Shot(23, 11), seconds: 0);
        camper.Park(stage.Road.Kerb(-55, flow: -1));
        await stage.GetOut(camper.Transform, token, june, lily);
        await Task.WhenAll(june.WalkTo(woods.Mark(1, .6f, 300), token), lily.WalkTo(woods.Mark(-1.1f, .5f, 60), token));
        await Talk(Model("california_3_pre_1",
            new(Lily, "CL_GirlText7", Mood.Worried, Inspect) { Object = Icon.Map },
            new(June, "CL_HeroText6", Mood.Happy, Waving),
            new(Lily, "CL_GirlText8", Mood.Grumpy, PointigUp)) with { Blur = .15f }, token);

        // It takes its time, as everything does that comes from Larry.
        var letter = woods.Put(new("letter") { Clues.LarrysLetter.ToModel().Swaying(Vector3.UnitZ, 11, 2.4f) }, .6f, 1.4f, 10, 1.1f, 9);
        june.RotateToPoint(letter.Transform.Position);
        lily.RotateToPoint(letter.Transform.Position);
        await letter.MoveTo(woods.At(0, 1.5f, 1.7f), 4.2f).Ease(Ease.OutSine).Link(letter).Wait(token);
        letter.Destroy();
        june.ActivateMap(true);
        await Talk("california_3_pre_2", token, new DialogueLine(June, "CL_HeroText7", Mood.Surprised) { ApplyToScene = false, Object = Icon.Mail });
        stage.GetIn(camper.Transform, WalkStyle.Walk, token, june, lily).Detach();
        await Wait.Seconds(2.2, token);
    }
}
