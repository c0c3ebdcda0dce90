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
        var (june, lily, sabrina, jack, second) = (stage.Hero, stage.Girl, stage.Add(Sabrina), stage.Add(Jack), stage.Add(SecondJack));
        var (camper, truck) = (stage.AddJunesCamper(), stage.AddSabrinasTruck());
        ClearRoad();
        // Hides what would distract from the fish: the lot behind it, and the banner that comes later.
        Clear(thing => thing.Name is "junk" or "cubes" or "route" || thing.All<UnlockableObjectComponent>().Any() || thing.Get<BuildingView>()?.Site.Number == 1);

        // First the picture shows only a painted sea, as in the brochure. Then the fish is seen.
        var view = stage.Vista(-8.4f, 15.2f, yaw: 6);
        var fish = view.Put(Wildlife.HeadlessFish.Standing(), 2.3f, -.9f, 10, 1.15f);
        fish.Add(Timber.Tag("$850", .16f).Standing().At(.1f, .95f, .42f));
        fish.Add(Fx.Stench().Always().At(0, 2.2f, 0));
        view.Put(Wildlife.Gull.Standing(), -.45f, .5f, 14, 1.1f);
        truck.Park(view.Mark(4.6f, -7, 176));
        sabrina.TeleportTo(view.Mark(-1.45f, .2f, 168));
        jack.TeleportTo(view.Mark(3.2f, -.7f, -90));
        second.TeleportTo(view.Mark(4.3f, -1, -90));
        Film(view.Point(.6f, 0, 2.4f), view.Shot(17.5f, 9), seconds: 0);
        jack.Carry(null);
        second.Carry(null);
        _ = fish.MoveTo(view.At(.3f, -1.2f), 2).Ease(Ease.InOutSine).Link(fish);
        await Task.WhenAll(jack.WalkTo(view.Mark(1.5f, -.7f, 186), token), second.WalkTo(view.Mark(2.6f, -.9f, 190), token));
        await Talk("oregon_2_dump_1", token,
            new(Sabrina, "OL2_SabrinaText0", Mood.Smirk, PointigUp),
            new(Sabrina, "OL2_SabrinaText1", Mood.Grin));

        // The lumberjacks make room for June and Lily, who are driving up.
        GoHome(jack, 1).Detach();
        GoHome(second, 0).Detach();
        await camper.ArriveAt(stage.Road.Kerb(4.5f, flow: 1), from: -22, token);
        await stage.GetOut(camper.Transform, token, june, lily);
        await Task.WhenAll(june.WalkTo(view.Mark(2.75f, .3f, 212), token), lily.WalkTo(view.Mark(1.6f, .2f, 200), token));
        lily.Act(Inspect);
        await Talk(Model("oregon_2_dump_2",
            new(Sabrina, "OL2_SabrinaText2", Mood.Smile, HandsUp),
            new(June, "OL2_HeroText0", Mood.Worried, Thinking) { Emoji = Emoji.Wow },
            new(Lily, "OL2_GirlText0", Mood.Surprised, TakeNotes),
            new(Sabrina, "OL2_SabrinaText3", Mood.Grin, CoolPose) { Object = Icon.Money }) with { Blur = .2f }, token);

        sabrina.RotateToPoint(june.Transform.Position + view.At(0, 1) - view.At(0, 0));
        await Say(sabrina, "OL2_SabrinaBubbleText0", token);
        Leave().Detach();
        june.Act(Thinking);
        await Wait.Seconds(1.2, token);
        await Talk("oregon_2_dump_3", token, new DialogueLine(June, "OL2_HeroText1", Mood.Worried, Thinking) { Emoji = Emoji.AngryLow });
        await Wait.Seconds(1.2, token);

        async Task GoHome(SceneCharacter one, float after)
        {
            await Wait.Seconds(after, token);
            await one.WalkTo(view.Mark(6.4f, -2.4f, 90), token);
            one.Hide();
        }

        async Task Leave()
        {
            await stage.GetIn(truck.Transform, WalkStyle.Walk, token, sabrina);
            await truck.DriveOff(to: 60, token);
        }
    }
}
