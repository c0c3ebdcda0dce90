using System.Numerics;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>The pipe goes into woods where the map says "nothing". Nothing waves, and a letter falls out of the sky.</summary>
public sealed class CaliforniaLevel3PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel3PreTutorialEnded, new(StateName.California, Level: 2, Business: 0, BusinessLevel: 0))
{
    protected override SoundRecipe Theme => Songs.Cult;

    /// <summary>Seconds for which the player looks at the <see cref="SignOfNothing"/>.</summary>
    protected override int Calm => 4;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, camper, woods) = (stage.Hero, stage.Girl, stage.AddJunesCamper(), stage.Vista(6.2f, -30, yaw: 28));
        ClearRoad();
        Run.Hold(new SceneLight(Studio, SceneLight.ByTorches));
        // No business stands in these woods yet.
        Clear(thing => thing.Get<BuildingView>() is { } lot && Vector3.Distance(lot.Site.Center, woods.At(0, 0)) < 18);
        foreach (var (x, z, period) in new[] { (-.4f, -10.5f, 1.5f), (1.9f, -11.5f, 1.7f) })
            woods.Put(Shadow.Waving(period), x, z);
        woods.Put(Friends.Pipe.Standing(), .7f, -8.2f, 20, .8f);
        FilmCar();
        Studio.Camera.GoHome();
        var here = -30 - stage.Site.Center.Z;
        await camper.ArriveAt(stage.Road.Kerb(here, flow: -1), from: here + 7, token, speed: 5);
        camper.Park(stage.Road.Kerb(here - 7, flow: -1));
        FilmBoth();
        await Wait.Seconds(1, token);
        // The two see shadows, which are shown over their heads. They themselves step behind the camera.
        june.TeleportTo(woods.Mark(0, 16));
        lily.TeleportTo(woods.Mark(-1.5f, 16));
        Film(woods.Point(.95f, -10.5f, 1.5f), woods.Shot(17, 8).AboveTalk, seconds: 0);
        await Talk(Model("california_3_pre_1",
            new(Lily, "CL_GirlText7", Mood.Worried, Inspect) { Object = Icon.Map },
            new(June, "CL_HeroText6", Mood.Happy, Waving),
            new(Lily, "CL_GirlText8", Mood.Grumpy, PointigUp)) with { Blur = .15f }, token);

        FilmBoth();
        // The letter takes its time, as everything does that comes from Larry.
        var letter = woods.Put(new("letter") { Clues.LarrysLetter.ToModel().Swaying(Vector3.UnitZ, 11, 2.4f) }, 1.35f, 2, 4, .75f, 8);
        june.RotateToPoint(letter.Transform.Position);
        lily.RotateToPoint(letter.Transform.Position);
        await letter.MoveTo(woods.At(1.2f, 2.4f, 1.4f), 3.4f).Ease(Ease.OutSine).Link(letter).Wait(token);
        letter.Destroy();
        june.ActivateMap(true);
        await Talk("california_3_pre_2", token, new DialogueLine(June, "CL_HeroText7", Mood.Surprised) { ApplyToScene = false, Object = Icon.Mail });
        june.Hide();
        lily.Hide();
        FilmCar();
        camper.Park(stage.Road.Kerb(here, flow: -1));
        camper.DriveOff(to: here - 60, token, speed: 14).Detach();
        await Wait.Seconds(2, token);

        void FilmBoth()
        {
            june.TeleportTo(woods.Mark(-.2f, .6f, 230));
            lily.TeleportTo(woods.Mark(-1.5f, .5f, 130));
            Film(woods.Point(.1f, 0, 2.1f), woods.Shot(16.6f, 10), seconds: 0);
        }

        void FilmCar() => Film(woods.Point(-3, 0, 2), woods.Shot(18, 11), seconds: 0);
    }
}
