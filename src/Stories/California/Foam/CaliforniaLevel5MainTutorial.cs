using System.Numerics;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>The Friends come with torches to carry the hat home. The crew has been waiting for this since the fire drill.</summary>
public sealed class CaliforniaLevel5MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel5MainTutorialEnded, new(StateName.California, Level: 4, Business: 4, BusinessLevel: 100))
{
    /// <summary>Where each of the Friends stops, and is welcomed with foam.</summary>
    static readonly (float X, float Z)[] Places = [(.1f, 1.3f), (-1.5f, .7f), (1.7f, .6f), (-.7f, -.5f), (.9f, -.6f)];

    protected override SoundRecipe Theme => Songs.Cult;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily) = (stage.Hero, stage.Girl);
        SceneCharacter[] friends = [stage.Add(Friend), .. Enumerable.Range(1, Places.Length - 1).Select(number => stage.Add(Friend with { Look = Friends.Member(number) }))];
        var uniforms = Crowd.Workers(Color.Hex(0xE8392F));
        SceneCharacter[] crew = [stage.Add(uniforms[0]), stage.Add(uniforms[2])];
        ClearRoad();
        HideCrew();
        Run.Hold(new SceneLight(Studio, PicnicTable.Evening));

        // They march very slowly, past the largest letters on the road.
        Clear(thing => thing.Name == "closed place");
        var pumps = new Vista(stage, stage.Site.At(0, 7.4f), yaw: -8);
        Film(pumps.Point(-1, .3f, 1.7f), pumps.Shot(17, 18, -66), seconds: 0);
        var march = Task.WhenAll(friends.Select(async (friend, place) =>
        {
            friend.TeleportTo(pumps.Mark(Places[place].X - 3.6f, Places[place].Z, 90));
            await friend.GoTo(pumps.Mark(Places[place].X, Places[place].Z, 180), WalkStyle.Torch, token);
            friend.Act("HoldTorch");
        }));
        await Wait.Seconds(1.2, token);
        await Say(friends[0], "CL_CultistBubbleText2", token);
        await march;
        Film(pumps.Point(.15f, 0, 2.6f), pumps.Shot(20, 13), seconds: 0);
        await june.RunFromTo(pumps.Mark(4.6f, 2.6f), pumps.Mark(2.1f, 2.6f, 250), token);
        june.Feel(Mood.Worried);
        await Say(june, "CL_HeroBubbleText6", token);
        await Wait.Seconds(.8, token);
        june.Feel(Mood.Surprised);
        june.Act(Stress);
        await Say(june, "CL_HeroBubbleText7", token);

        // Two workers in red caps come with fire extinguishers.
        await Task.WhenAll(crew.Select((worker, side) => worker.RunFromTo(pumps.Offstage(side == 0 ? -4.5f : 4.5f, 4), pumps.Mark(side == 0 ? -2.2f : 1.6f, 4, side == 0 ? 24 : -24), token)));
        foreach (var worker in crew)
            worker.Act("Extinguish");
        stage.Sounds.Play(Effects.Water, june.Transform.Position);
        Node[] foam = [.. FoamHill.All.Select(part => pumps.Put(part.Hill.Moving(), part.X, part.Z + 1.7f, size: .05f, height: .1f))];
        foreach (var hill in foam)
            _ = hill.ScaleTo(1, 2.6f).Ease(Ease.OutBack).Link(hill);
        using (Spray(stage, pumps))
            await Wait.Seconds(1.8, token);
        foreach (var friend in friends)
            friend.CoverInFoam();
        await Wait.Seconds(1, token);
        foreach (var worker in crew)
            worker.Act(CoolPose);
        await Talk(Model("california_5_main_1",
            new(June, "CL_HeroText21", Mood.Worried, Thinking),
            new(Friend with { Look = friends[0].Look }, "CL_CultistText0", Mood.Happy, HandsUp) { ApplyToScene = false },
            new(June, "CL_HeroText22", Mood.Smirk, CoolPose)) with { Blur = .15f }, token);

        foreach (var worker in crew)
            GoIn(worker).Detach();
        // The camera looks past the foam at what June holds.
        Film(pumps.Point(1.3f, 2.9f, 1.8f), pumps.Shot(13.5f, 11, 30), seconds: 1);
        await june.WalkTo(pumps.Mark(2, 3.9f, 285), token);
        june.ActivateShotGun(true);
        await Wait.Seconds(.8, token);
        june.AimShotgun(true);
        await Say(june, "CL_HeroBubbleText8", token);
        Film(pumps.Point(0, 0, 2.7f), pumps.Shot(20, 13));
        await Wait.Seconds(.8, token);
        // There is only one way out, so they go in a row: those at the back first.
        foreach (var (turn, place) in Enumerable.Range(0, friends.Length).OrderBy(place => Places[place].Z).Index())
            GoHome(friends[place], turn).Detach();
        foreach (var hill in foam)
            _ = hill.ScaleTo(new Vector3(1, .01f, 1), 6).Ease(Ease.InSine).Link(hill);
        await Say(friends[0], "CL_CultistBubbleText3", token);
        june.ActivateShotGun(false);
        await Task.WhenAll(june.WalkTo(pumps.Mark(1.7f, 2.6f, 230), token), lily.RunFromTo(pumps.Offstage(-4.6f, 2.6f), pumps.Mark(.3f, 2.4f, 130), token));
        june.RotateToPoint(lily.Transform.Position);
        await Talk(Model("california_5_main_2",
            new(Lily, "CL_GirlText17", Mood.Surprised, TakeNotes) { Object = Picture(Clues.OldPhoto) },
            new(June, "CL_HeroText23", Mood.Surprised, Stress) { Emoji = Emoji.Wow }) with { Blur = .2f }, token);

        var head = pumps.Put(Foam.Loose(), -1.05f, 3.2f, 180, Physique.Scale, .6f);
        Film(pumps.Point(.3f, 2.4f, 1.7f), pumps.Shot(14.5f, 12), seconds: 1.2f);
        june.RotateToPoint(head.Transform.Position);
        await Wait.Seconds(1.4, token);
        await Say(june, "CL_HeroBubbleText9", token);
        await Wait.Seconds(.6, token);
        stage.Leave(june, lily);

        async Task GoHome(SceneCharacter friend, int turn)
        {
            await Wait.Seconds(.9 * turn, token);
            await friend.WalkTo(pumps.Mark(-7.5f, turn - 28, 0), token);
        }

        async Task GoIn(SceneCharacter worker)
        {
            await worker.RunTo(stage.Door, token);
            await worker.Vanish(token);
        }
    }

    /// <summary>Sprays foam from both sides, until the result is disposed.</summary>
    static IDisposable Spray(Stage stage, Vista pumps)
    {
        var clouds = new[] { -1, 1 }.Select(side => stage.Add(Fx.Bustle(new(1.4f, 1, 1.2f)), pumps.At(side * 1.1f, 2, 1.2f))).ToArray();
        Array.ForEach(clouds, cloud => cloud.Play());
        return R3.Disposable.Create(() => Array.ForEach(clouds, cloud => cloud.Stop()));
    }
}
