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
        var (june, lily, sabrina, camper) = (stage.Hero, stage.Girl, stage.Add(Sabrina), stage.AddJunesCamper());
        ClearRoad();
        // Sabrina stands behind the signs of an empty lot.
        Clear(thing => thing.Get<BuildingView>()?.Site.Number == 1);

        // Behind her is the only sunshine in the state. She only sells it.
        var sun = stage.Vista(11.2f, -3.6f, yaw: -8);
        sun.Put(RentedUmbrella.Open.Standing(), -.2f, 7.4f);
        sabrina.TeleportTo(sun.Mark(-.6f, 7.9f, 172));
        sabrina.Act("TalkOnPhone");
        Film(sun.Point(-.2f, 7.4f, 2), sun.Shot(17, 10), seconds: 0);
        await Wait.Seconds(2.4, token);
        await Talk("oregon_1_1", token,
            new(Nobody, "OL1_AnonText0", null, UsePhone) { Emoji = Icon.Music },
            new(Nobody, "OL1_AnonText1", null, UsePhone),
            new(Landlady, "OL1_SabrinaText0", Mood.Smirk, UsePhone),
            new(Nobody, "OL1_AnonText2", null, UsePhone),
            new(Landlady, "OL1_SabrinaText1", Mood.Smile, UsePhone) { Object = Icon.Money });

        var (near, kerb) = (stage.Mark(5.4f, 9.4f, 4, 20), stage.Road.Kerb(6, flow: 1));
        Node[] deer = [Herd(2.2f, 6.4f, -40), Herd(.4f, 9.2f, 20), Herd(-1.4f, 7, 70)];
        Film(stage.Point(4.6f, 7.4f, 1.4f), new(32, 17, -14), seconds: 0);
        await camper.ArriveAt(kerb, from: -50, token);
        await stage.GetOut(camper.Transform, token, june, lily);
        await Task.WhenAll(june.WalkTo(near, token), lily.WalkTo(stage.Mark(3.6f, 9, 4.6f, 20), token));
        Array.ForEach(deer, one => one.Watch(june.Transform.Position));
        await Wait.Seconds(.8, token);
        await Talk("oregon_1_2", token,
            new(June, "OL1_HeroText0", Mood.Happy, HandsUp) { Emoji = Emoji.Happy },
            new(Lily, "OL1_GirdText0", Mood.Smile, PointigUp),
            new(Lily, "OL1_GirdText1", Mood.Happy),
            new(June, "OL1_HeroText1", Mood.Starry, SurprisingIdle) { Emoji = Emoji.InLove });
        await stage.GetIn(camper.Transform, WalkStyle.Run, token, june, lily);
        await camper.DriveOff(to: 60, token);

        Node Herd(float x, float z, float turn) => stage.Put(Deer.Make(), new(stage.Site.At(x, z), Rotations.Yaw(turn)), 1.15f);
    }
}
