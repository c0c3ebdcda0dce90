using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Somebody has told Sabrina who is coming. June and Lily arrive among 40,000 pines, and not one pump.</summary>
public sealed class OregonLevel1Tutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel1TutorialEnded, new(StateName.Oregon, Level: 0, Business: 0, BusinessLevel: 0))
{
    static readonly PlayerDialogueConfig Landlady = Sabrina with { Align = DialogueAlign.Left };

    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        ClearRoad();
        // None of the businesses is built yet, so their lots aren't shown either.
        Clear(thing => thing.Get<BuildingView>() is not null || thing.Name is "route" || thing.Name == SunnySideSights.SunSpot.Name);
        await SellSunshine(stage, token);
        await Arrive(stage, token);
    }

    /// <summary>Behind Sabrina is the only sunshine in the state.</summary>
    async Task SellSunshine(Stage stage, CancellationToken token)
    {
        var sun = stage.Vista(11.2f, -3.6f, yaw: -8);
        sun.Put(SunnySideSights.SunSet.Standing(), 0, 0, 8);
        sun.Put(RentedUmbrella.Open.Standing(), -1.5f, 6);
        sun.Put(RentedUmbrella.Sunshine.Standing(), 1.15f, 6.4f, -4);
        var sabrina = stage.Add(Sabrina);
        sabrina.TeleportTo(sun.Mark(-1, 8.3f, 168));
        sabrina.Act("TalkOnPhone");
        using (Run.Hold(new SceneLight(Studio, rain => rain with { ToSun = new(-.4f, .8f, 1), Sun = new System.Numerics.Vector3(1, .92f, .74f) * 1.9f })))
        {
            Film(sun.Point(.2f, 8, 2.1f), sun.Shot(15, 9), seconds: 0);
            await Wait.Seconds(2, token);
            await Talk(Model("oregon_1_1",
                new(Nobody, "OL1_AnonText0", null, UsePhone) { Emoji = Icon.Music },
                new(Nobody, "OL1_AnonText1", null, UsePhone),
                new(Landlady, "OL1_SabrinaText0", Mood.Smirk, UsePhone),
                new(Nobody, "OL1_AnonText2", null, UsePhone),
                new(Landlady, "OL1_SabrinaText1", Mood.Smile, UsePhone) { Object = Icon.Money }) with { Blur = .3f }, token);
        }
        sabrina.Hide();
    }

    /// <summary>June and Lily get out, and a deer is interested in the hat.</summary>
    async Task Arrive(Stage stage, CancellationToken token)
    {
        var (june, lily, camper) = (stage.Hero, stage.Girl, stage.AddJunesCamper());
        var clearing = stage.Vista(-9.5f, 8, yaw: -22);
        var deer = clearing.Put(Deer.Make(), -1, -1.5f, size: .95f);
        deer.Transform.Rotation = clearing.Mark(0, 0, 100).Rotation;
        clearing.Put(Deer.Make(), -2.6f, -6, size: 1.05f).Transform.Rotation = clearing.Mark(0, 0, 130).Rotation;
        // Brings light to faces between the trees.
        Run.Hold(new SceneLight(Studio, rain => rain with { ToSun = new(-.4f, .8f, 1), Sun = rain.Sun * 1.5f }));
        Film(clearing.Point(1, -1, 2.4f), clearing.Shot(23, 13), seconds: 0);
        // June's coyote has come along from Nevada.
        var coyote = AnimalAI.Make(Coyote.Make());
        clearing.Put(coyote.Node, 3.2f, 1.7f, turn: 90);
        coyote.Move(clearing.At(-5, 2.4f)).Detach();
        var place = clearing.Mark(2.9f, -3.4f, 200);
        await camper.ArriveAt(place, from: place.Position.Z - stage.Site.Center.Z - 18, token);
        Film(clearing.Point(-.1f, 0, 2.2f), clearing.Shot(16, 9), seconds: 0);
        stage.Sounds.Play(Effects.Door, camper.Transform.Position);
        june.TeleportTo(clearing.Mark(1.15f, .1f, 186));
        lily.TeleportTo(clearing.Mark(-1.3f, .6f, 168));
        june.Act("ExitingCar");
        lily.Act("ExitingCar");
        deer.Sniff();
        await Wait.Seconds(1.6, token);
        await Talk(Model("oregon_1_2",
            new(June, "OL1_HeroText0", Mood.Happy, HandsUp) { Emoji = Emoji.Happy },
            new(Lily, "OL1_GirdText0", Mood.Smile, PointigUp),
            new(Lily, "OL1_GirdText1", Mood.Happy),
            new(June, "OL1_HeroText1", Mood.Starry, SurprisingIdle) { Emoji = Emoji.InLove }) with { Blur = .3f }, token);
        Film(clearing.Point(.8f, 0, 1.8f), clearing.Shot(10, 8), seconds: .8f);
        await Wait.Seconds(2.4, token);
    }
}
