using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Larry sees a man at a phone booth. June sums up who did it all, and Lily hears what she has said.</summary>
public sealed class OregonLevel6MiddleTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel6MiddleTutorialEnded, new(StateName.Oregon, Level: 5, Business: 4, BusinessLevel: 70))
{
    static readonly PlayerDialogueConfig OnThePhone = PlayerDialogueConfig.HeroRight, OnTheAir = Larry with { Align = DialogueAlign.Left };

    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, ground) = (stage.Hero, stage.Girl, stage.Foreground());
        ClearRoad();
        HideCrew();
        Clear(thing => thing.Name == "topiary" || thing.Get<BuildingView>()?.Site.Number > 0);
        FilmBoth();
        await ComeOut(stage, ground.Mark(-.8f, 0, 172), ground.Mark(.85f, -.1f, 190), token);
        await Ring(june, token, halfSeconds: 4);
        await Spy(stage, token);

        FilmBoth();
        june.PickUpPhone(false);
        await stage.ShowFeeling(Icon.Question, token, june, lily);
        await Talk("oregon_6_middle_2", token,
            new(June, "OL6_HeroText3", Mood.Grumpy, FistShake),
            new(Lily, "OL6_GirlText0", Mood.Surprised, Idle) { Interlude = phase => Sink(stage, phase) },
            new(June, "OL6_HeroText4", Mood.Surprised, Stress) { Emoji = Emoji.Wow });

        await Ring(june, token);
        await Talk("oregon_6_middle_3", token,
            new(Sabrina, "OL6_SabrinaText0", Mood.Smirk, UsePhone),
            new(June, "OL6_HeroText5", Mood.Cool, UsePhone),
            new(Sabrina, "OL6_SabrinaText1", Mood.Smile, UsePhone) { Object = Icon.Money },
            new(June, "OL6_HeroText6", Mood.Smirk, UsePhone),
            new(June, "OL6_HeroText7", Mood.Cool, UsePhone));
        june.PickUpPhone(false);
        await Talk("oregon_6_middle_4", token,
            new(Lily, "OL6_GirlText1", Mood.Worried, TakeNotes),
            new(June, "OL6_HeroText8", Mood.Grin, PointigUp));
        stage.Leave(june, lily);

        void FilmBoth() => Film(ground.Point(0, 0, 2.1f), ground.Shot(14, 8), seconds: 0);
    }

    /// <summary>
    /// What Larry sees from his balloon: a phone booth, a hat, and on the other side of the hedge Sabrina, who jumps. All of it is shown over
    /// the heads of those who talk.
    /// </summary>
    async Task Spy(Stage stage, CancellationToken token)
    {
        var (nobody, sabrina) = (stage.Add(Nobody with { Look = Players.NobodyFromAbove }), stage.Add(Sabrina));
        var meadow = stage.Vista(20, -44, yaw: -20);
        meadow.Put(PhoneBooth.Street.Standing(), -1.9f, -.3f, 190);
        nobody.TeleportTo(meadow.Mark(-.55f, .75f, 150));
        nobody.Act("TalkOnPhone");
        meadow.Put(PriceOnRequestSights.Topiary(0).Standing(), .55f, -.2f, size: .62f);
        sabrina.TeleportTo(meadow.Mark(1.8f, 0, 190));
        sabrina.Act("TalkOnPhone");
        var (booth, hat) = (meadow.Point(-.15f, .1f, 1.1f), meadow.Point(-.4f, .75f, 1.9f));
        Film(booth, meadow.Shot(19.5f, 33), seconds: 0);
        using (Startle(sabrina))
        {
            await Wait.Seconds(1.8, token);
            Film(booth, meadow.Shot(21.5f, 33).AboveTalk, seconds: .8f);
            await Talk(Model("oregon_6_middle_1",
                new(OnTheAir, "OL6_LarryText3", Mood.Surprised, PointigUp),
                new(OnTheAir, "OL6_LarryText4", Mood.Grin),
                new(OnTheAir, "OL6_LarryText5", Mood.Happy, HandsUp),
                new(OnThePhone, "OL6_HeroText2", Mood.Worried, UsePhone) { ApplyToScene = false, Interlude = phase => Approach(phase) },
                new(OnTheAir, "OL6_LarryText6", Mood.Calm, Thinking),
                new(OnTheAir, "OL6_LarryText7", Mood.Happy, PointigUp)) with { Blur = 0, ShowVignette = false }, token);
        }
        sabrina.Hide();
        nobody.Hide();

        Task Approach(CancellationToken phase)
        {
            Film(hat, meadow.Shot(10, 40).AboveTalk, seconds: 1);
            return Wait.Seconds(1.3, phase);
        }
    }

    /// <summary>June and Lily remember the answers of two states.</summary>
    async Task Sink(Stage stage, CancellationToken token)
    {
        var ground = stage.Foreground();
        var (june, lily) = (stage.Hero, stage.Girl);
        Film(ground.Point(0, 0, 2.3f), ground.Shot(14, 19), seconds: .8f);
        june.Act(Idle);
        june.Feel(Mood.Surprised);
        lily.Feel(Mood.Surprised);
        await Wait.Seconds(.9, token);
        SceneCharacter[] witnesses = [stage.Add(RealWorker), stage.Add(Jack), stage.Add(SecondJack)];
        foreach (var (number, witness) in witnesses.Index())
        {
            var x = number == 2 ? 0 : number * 3.1f - 1.55f;
            witness.TeleportTo(new(ground.At(x, -3.6f, .13f), ground.Mark(x, -3.6f, 180 + x * 6).Rotation));
            _ = witness.ScaleTo(Physique.Scale, .3f).From(System.Numerics.Vector3.Zero).Ease(Ease.OutBack).Link(witness.Node);
            stage.Sounds.Play(Effects.Hop, witness.Transform.Position);
            witness.Act(HandsUp);
            await Say(witness, $"OL6_MemoryText{number}", token);
        }
        june.RotateToPoint(ground.At(.8f, 2));
        lily.RotateToPoint(ground.At(-.8f, 2));
        await Wait.Seconds(1, token);
        await Task.WhenAll(witnesses.Select(witness => witness.Vanish(token)));
    }

    /// <summary>Sabrina jumps whenever the man on the phone speaks, until the result is disposed.</summary>
    static IDisposable Startle(SceneCharacter sabrina)
    {
        var jumps = new Sequence().Link(sabrina.Node).Forever().Interval(1.7f).Call(() => sabrina.Act(Surprising1));
        return R3.Disposable.Create(() => jumps.Kill());
    }
}
