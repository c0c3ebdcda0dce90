using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>It is very quiet without trees. Lily weighs two hats that are the same, and they aren't.</summary>
public sealed class OregonLevel5PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel5PreTutorialEnded, new(StateName.Oregon, Level: 4, Business: 0, BusinessLevel: 35))
{
    /// <summary>June without her hat, as it is on the scale.</summary>
    static readonly PlayerDialogueConfig Weighed = June with { Look = JunesHat.BareHeaded };

    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, scale) = (stage.Hero, stage.Girl, HatScale.Make());
        ClearRoad();
        HideCrew();
        var lane = stage.Foreground();
        var (left, right) = (lane.Mark(-1.62f, -.1f, 168), lane.Mark(1.62f, -.1f, 192));
        var table = lane.Put(KitchenTable.Model.Standing(), 0, 0);
        lane.Put(scale.Node, 0, 0, height: KitchenTable.Height);
        june.ChangeInto(JunesHat.BareHeaded);
        Film(lane.Point(0, 0, 2), lane.Shot(15.5f, 8), seconds: 0);
        await ComeOut(stage, left, right, token);
        lily.Act(Inspect);
        await Wait.Seconds(1, token);
        await Talk(Model("oregon_5_pre_1",
            new(Weighed, "OL5_HeroText0", Mood.Worried, Thinking),
            new(Lily, "OL5_GirlText0", Mood.Calm) { Interlude = ShowPine },
            new(Weighed, "OL5_HeroText1", Mood.Happy, PointigUp),
            new(Lily, "OL5_GirlText1", Mood.Smirk) { Interlude = ShowScale },
            new(Weighed, "OL5_HeroText2", Mood.Grumpy, Thinking),
            new(Lily, "OL5_GirlText2", Mood.Calm, TakeNotes) { Interlude = Weigh },
            new(Lily, "OL5_GirlText3", Mood.Surprised, Inspect),
            new(Weighed, "OL5_HeroText3", Mood.Starry, SurprisingIdle) { Emoji = Emoji.Wow }) with { Blur = .1f }, token);
        june.ChangeInto(Cast.June);
        table.Destroy();
        scale.Node.Destroy();
        june.TeleportTo(left);
        lily.TeleportTo(right);
        stage.Leave(june, lily);

        async Task ShowPine(CancellationToken phase)
        {
            var pine = stage.Vista(-11.8f, -23.5f, yaw: 10);
            Film(pine.Point(0, 0, 5.5f), pine.Shot(30, 8).AboveTalk, seconds: 0);
            await Wait.Seconds(.5, phase);
        }

        async Task ShowScale(CancellationToken phase)
        {
            Film(lane.Point(0, 0, 2), lane.Shot(15.5f, 8), seconds: 0);
            await Wait.Seconds(.3, phase);
        }

        // June's sinks before their eyes. Then the hats move up, to be seen over the heads of those who talk about them.
        async Task Weigh(CancellationToken phase)
        {
            Film(lane.Point(0, 0, 1.6f), lane.Shot(8.2f, 5), seconds: .9f);
            await Wait.Seconds(.8, phase);
            stage.Sounds.Play(Effects.Switch, scale.Transform.Position);
            await scale.Weigh(phase);
            await Wait.Seconds(.7, phase);
            // They step behind the camera, as the dialogue shows them in front of it.
            june.TeleportTo(lane.Mark(-1, 16));
            lily.TeleportTo(lane.Mark(1, 16));
            Film(lane.Point(0, 0, 1.85f), lane.Shot(8.8f, 5).AboveTalk, seconds: 0);
        }
    }
}
