using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Sabrina shows a rubbish dump with a view, and the fish whose head was in Nevada.</summary>
public sealed class OregonLevel2DumpTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel2DumpTutorialEnded, new(StateName.Oregon, Level: 1, Business: 0, BusinessLevel: 0))
{
    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, sabrina, jack) = (stage.Hero, stage.Girl, stage.Add(Sabrina), stage.Add(Jack));
        var (camper, truck) = (stage.AddJunesCamper(), stage.AddSabrinasTruck());
        ClearRoad();
        // The lot behind the fish has signs, and its first customers.
        Clear(thing => thing.Name is "junk" or "cubes" || thing.Get<BuildingView>()?.Site.Number == 1);

        // As the prospectus has it: a painted sea, and nothing else in the picture. Then comes the fish.
        var view = stage.Vista(-8.4f, 15.2f, yaw: 6);
        var fish = view.Put(Wildlife.HeadlessFish.Standing(), 3.2f, -.4f, 10, 1.15f);
        fish.Add(Timber.Tag("$850", .16f).Standing().At(.1f, .95f, .42f));
        fish.Add(Fx.Stench().Always().At(0, 2.2f, 0));
        view.Put(Wildlife.Gull.Standing(), -1.9f, -2.4f, 24, 1.3f);
        truck.Park(view.Mark(3.7f, -7, 176));
        sabrina.TeleportTo(view.Mark(-.9f, .2f, 172));
        jack.TeleportTo(view.Mark(4.1f, -.2f, -90));
        Film(view.Point(.1f, 0, 1.5f), view.Shot(15, 9), seconds: 0);
        await Wait.Seconds(1.2f, token);
        jack.Carry(null);
        _ = fish.MoveTo(view.At(.7f, -.8f), 2.6f).Ease(Ease.InOutSine).Link(fish);
        await jack.WalkTo(view.Mark(1.7f, -.5f, 180), token);
        await Talk("oregon_2_dump_1", token,
            new(Sabrina, "OL2_SabrinaText0", Mood.Smirk, PointigUp),
            new(Sabrina, "OL2_SabrinaText1", Mood.Grin));
        await jack.WalkTo(view.Mark(5.6f, -2.4f, 90), token);
        jack.Hide();

        Film(view.Point(.6f, 1.2f, 1.5f), view.Shot(18, 11));
        await camper.ArriveAt(stage.Road.Kerb(3, flow: 1), from: -50, token);
        await stage.GetOut(camper.Transform, token, june, lily);
        await Task.WhenAll(june.WalkTo(view.Mark(2.5f, .8f, 222), token), lily.WalkTo(view.Mark(1.6f, 0, 236), token));
        lily.Act(Inspect);
        await Talk(Model("oregon_2_dump_2",
            new(Sabrina, "OL2_SabrinaText2", Mood.Smile, HandsUp),
            new(June, "OL2_HeroText0", Mood.Worried, Thinking) { Emoji = Emoji.Wow },
            new(Lily, "OL2_GirlText0", Mood.Surprised, TakeNotes),
            new(Sabrina, "OL2_SabrinaText3", Mood.Grin, CoolPose) { Object = Icon.Money }) with { Blur = .2f }, token);

        await sabrina.WalkTo(view.Mark(.5f, 1.5f, 130), token);
        await Say(sabrina, "OL2_SabrinaBubbleText0", token);
        await stage.GetIn(truck.Transform, WalkStyle.Walk, token, sabrina);
        truck.DriveOff(to: 60, token).Detach();
        await Wait.Seconds(1, token);
        june.RotateToPoint(view.At(0, 20));
        await Talk("oregon_2_dump_3", token, new DialogueLine(June, "OL2_HeroText1", Mood.Worried, Thinking) { Emoji = Emoji.AngryLow });
        await stage.GetIn(camper.Transform, WalkStyle.Run, token, june, lily);
        await camper.DriveOff(to: 60, token);
    }
}
