using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>June brings Sabrina a bill for one forest. It adds up, and Sabrina signs.</summary>
public sealed class OregonLevel6MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel6MainTutorialEnded, new(StateName.Oregon, Level: 5, Business: 7, BusinessLevel: 170) { IsPlanned = true })
{
    static readonly TitleCard Later = new("OL6_Label0", () => Squirrel.Number(0, holds: true).Standing()), Closed = new("OL6_Label1", () => Timber.Stump().Standing());

    static readonly PlayerDialogueConfig Bare = June with { Look = JunesHat.BareHeaded };

    IDisposable? _light;

    protected override bool ShowsAll => true;

    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, sabrina) = (stage.Hero, stage.Girl, stage.Add(Sabrina));
        var terrace = stage.Vista(-11.6f, -5, yaw: -80);
        await Show(Later, () =>
        {
            ClearRoad();
            // Sabrina sits with her back to the sun, so the light is turned to her face.
            _light = Run.Hold(new SceneLight(Studio, noon => noon with { ToSun = new(.8f, .9f, .35f) }));
            Clear(thing => thing.Name == PriceOnRequestSights.Chair.Name);
            Set(terrace);
            sabrina.TeleportTo(new(terrace.At(0, -2.5f, 1.04f), terrace.Mark(0, 0).Rotation));
            sabrina.Act("Sit");
            lily.TeleportTo(terrace.Mark(-1.7f, .8f, 164));
            june.TeleportTo(terrace.Mark(1.6f, .5f, 190));
            june.ChangeInto(JunesHat.BareHeaded);
            june.Act(CoolPose);
            Film(terrace.Point(0, 3.6f, .2f), terrace.Shot(14, 42), seconds: 0);
        }, token);

        // The camera moves from the last line to the hands that hold the first.
        await Wait.Seconds(.8, token);
        Film(terrace.Point(0, .2f, 1.1f), terrace.Shot(17, 24), seconds: 3);
        await Wait.Seconds(2.8, token);
        await Talk(Model("oregon_6_main_1",
            new(Bare, "OL6_HeroText9", Mood.Smirk, CoolPose),
            new(Bare, "OL6_HeroText10", Mood.Cool) { Object = Icon.Folder },
            new(Sabrina, "OL6_SabrinaText2", Mood.Smirk, Inspect) { ApplyToScene = false },
            new(Sabrina, "OL6_SabrinaText3", Mood.Surprised, Inspect) { ApplyToScene = false },
            new(Sabrina, "OL6_SabrinaText4", Mood.InLove, TakeNotes) { ApplyToScene = false, Emoji = Icon.Heart },
            new(Lily, "OL6_GirlText2", Mood.Smile, CoolPose) { Interlude = Leave },
            new(Sabrina, "OL6_SabrinaText5", Mood.Cool) { ApplyToScene = false }) with { Blur = .15f }, token);
        await Wait.Seconds(1, token);
        june.ChangeInto(Cast.June);

        // Sabrina walks off, and says her last words over her shoulder.
        async Task Leave(CancellationToken phase)
        {
            sabrina.TeleportTo(terrace.Mark(.3f, 1.2f));
            Film(terrace.Point(.2f, 1.6f, 1.5f), terrace.Shot(13, 14), seconds: 0);
            await sabrina.WalkTo(terrace.Mark(.5f, 3.2f), phase);
        }
    }

    protected override Task Curtain(CancellationToken token) => Show(Closed, () =>
    {
        _light?.Dispose();
        Studio.Camera.SetMainCamera();
    }, token);

    /// <summary>The bill runs down the stairs and over the lawn. The animals of the forest have come to see it paid.</summary>
    static void Set(Vista terrace)
    {
        terrace.Put(PriceOnRequestSights.Throne.Standing(), 0, -3.6f, size: .5f);
        terrace.Put(LongBill.Paper.Standing(), 0, 0);
        foreach (var (number, (x, z, turn)) in new[] { (-1, 3, 30f), (1.05f, 2.3f, -40f), (.8f, 3.6f, -24f), (-1.7f, 2.5f, 20), (1.6f, 3.1f, -20) }.Index())
            terrace.Put(Squirrel.Number(number + 1, number % 2 == 1).Standing(), x, z, turn, 1.3f);
    }
}
