using System.Numerics;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>June searches the trailer for hats until it rocks. Then it leaves, and she doesn't.</summary>
public sealed class CaliforniaLevel2PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel2PreTutorialEnded, new(StateName.California, Level: 1, Business: 0, BusinessLevel: 20))
{
    protected override SoundRecipe Theme => Songs.Cult;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, truck, cliff) = (stage.Hero, stage.Girl, stage.Add(new(Cars.Truck), new CarPaint(Color.Hex(0x2E8BFF), Color.White)), stage.Cliff());
        ClearRoad();
        Clear(CliffTop.IsInTheWay);
        cliff.PutWhatStays();
        var trailer = cliff.Put(RoadCompany.Trailer.Moving(), 1.1f, -2.2f, 6, .88f, .35f);
        cliff.Put(RoadCompany.Steps.Standing(), 1.35f, -.7f, 4);
        Film(cliff.Point(.7f, 0, 2.1f), cliff.Shot(17, 11), seconds: 0);
        await Task.WhenAll(lily.WalkFromTo(cliff.Mark(-2.4f, 2.6f), cliff.Mark(-.8f, 1.6f, 130), token), june.WalkFromTo(cliff.Mark(-3, 1.6f), cliff.Mark(.9f, 1.4f, 200), token));
        await Talk(Model("california_2_pre_1",
            new(Lily, "CL_GirlText0", Mood.Surprised, Inspect),
            new(June, "CL_HeroText1", Mood.Happy, PointigUp)) with { Blur = .2f }, token);

        await june.WalkTo(cliff.Mark(1.7f, .2f, 0), token);
        june.OpenDoor();
        await june.Vanish(token);
        var photo = cliff.Put(Clues.OldPhoto.ToModel(), 1.3f, -.1f, 4, .4f, 1.65f);
        photo.ActiveSelf = false;
        using (Rock(stage, trailer))
        {
            await Wait.Seconds(2.4, token);
            june.TeleportTo(new(cliff.At(1.35f, -.7f, .5f), cliff.Mark(0, 0).Rotation));
            june.Feel(Mood.Starry);
            june.Act("Hold");
            photo.ActiveSelf = true;
            await Say(june, "CL_HeroBubbleText3", token);
        }
        Studio.Ui.GetWindow<CinematicEffectWindow>().ShowCautionImage(token).Detach();
        stage.Sounds.Play(Effects.Horn, lily.Transform.Position);
        lily.PointFinger();
        lily.Feel(Mood.Surprised);
        june.Feel(Mood.Surprised);
        await Say(lily, "CL_GirlBubbleText0", token);

        // June's truck comes from the road, over the grass.
        truck.Park(cliff.Mark(17, -3, -90));
        var arrival = truck.Drive(new PathPen(cliff.At(17, -3), Ahead()).To(cliff.At(6.6f, -2.8f), Ahead()).Done(), 15, Ease.InQuad, token);
        lily.Carry(Pillow.Mesh);
        lily.Act("Hold");
        await arrival;
        Crash(stage, cliff, trailer);
        _ = truck.MoveTo(cliff.At(3.8f, -2.8f), .8f).Ease(Ease.OutQuad).Link(truck.Node);
        _ = new Sequence(photo).Link(photo)
            .Append(photo.MoveTo(cliff.At(-.9f, 1.4f, 3.7f), .7f).Ease(Ease.OutQuad))
            .Append(photo.MoveTo(cliff.At(.5f, 1.9f, .86f), 2).Ease(Ease.InOutSine));
        _ = photo.ScaleTo(.56f, 2).Link(photo);
        june.TeleportTo(cliff.Mark(1.7f, -.2f, 200));
        var falling = june.HeroDiveFall(cliff.At(1.85f, 1.3f), token);
        await Wait.Seconds(1.6, token);
        // The pillow that Lily holds falls softly. June doesn't.
        lily.Act(Idle);
        cliff.Put(new("pillow") { new MeshRenderer { Mesh = Pillow.Mesh } }, .5f, 2, size: 1.5f, height: .12f);
        await falling;
        june.RotateToPoint(cliff.At(0, 12));
        await Talk(Model("california_2_pre_2",
            new(Lily, "CL_GirlText1", Mood.Worried, HandsUp) { Interlude = phase => Look(cliff, phase) },
            new(June, "CL_HeroText2", Mood.Starry, PointigUp),
            new(June, "CL_HeroText3", Mood.Worried, Thinking),
            new(Lily, "CL_GirlText2", Mood.Calm, TakeNotes)) with { Blur = .2f }, token);

        Vector3 Ahead() => cliff.At(-1, 0) - cliff.At(0, 0);
    }

    /// <summary>Rocks the trailer as long as June is in there.</summary>
    static IDisposable Rock(Stage stage, Node trailer)
    {
        var rocking = new Sequence().Link(trailer).Forever()
            .Call(() => stage.Sounds.Play(Effects.Box, trailer.Transform.Position))
            .Append(trailer.PunchRotation(new Vector3(3, 0, 5), .9f, 5));
        return R3.Disposable.Create(() => rocking.Kill());
    }

    /// <summary>The trailer breaks loose, rolls off, and falls over the cliff.</summary>
    static void Crash(Stage stage, Vista cliff, Node trailer)
    {
        stage.Sounds.Play(Effects.Boom, trailer.Transform.Position);
        var burst = cliff.Put(RoadCompany.Burst.Moving(), 2.9f, -1.2f, size: .1f, height: 2.2f);
        _ = new Sequence(burst).Link(burst).Append(burst.ScaleTo(1.25f, .14f).Ease(Ease.OutBack)).Interval(.45f).Append(burst.ScaleTo(.01f, .2f)).Call(burst.Destroy);
        Fx.Play(stage.Node, Fx.Dust(new(4, 1, 2), Color.White), cliff.At(0, -1.4f, .6f));
        foreach (var (x, z, height, turn) in new[] { (2.9f, -1.4f, 3.7f, 20f), (-.6f, -2.4f, 4.4f, 12), (3.1f, 1.4f, 2.3f, -16), (-2.3f, -1, 3.7f, 30), (.9f, 2.6f, 1.2f, 8) })
        {
            // Paper takes its time, and then it lies there.
            var paper = cliff.Put(RoadCompany.Paper.Moving(), x, z, turn, height: height);
            var flat = paper.Transform.Rotation * Rotations.Euler(-90, 0);
            paper.Transform.Rotation *= Rotations.Euler(30, 0, turn);
            _ = paper.MoveTo(cliff.At(x + .4f, z + .6f, .05f), 1.5f + height).Ease(Ease.InOutSine).Link(paper);
            _ = paper.RotateTo(flat, 1.5f + height).Ease(Ease.InOutSine).Link(paper);
        }
        var wheel = cliff.Put(RoadCompany.Wheel.Moving(), .8f, -1, 60, height: .5f);
        _ = wheel.MoveTo(cliff.At(-4.6f, 5.4f, .5f), 1.9f).Ease(Ease.OutQuad).Link(wheel);
        // The trailer rolls over the edge.
        _ = new Sequence(trailer).Link(trailer)
            .Append(trailer.MoveTo(cliff.At(-5.5f, -2.6f, .35f), .9f).Ease(Ease.OutQuad))
            .Append(trailer.MoveTo(cliff.At(-9, -2.6f, -12), 1.3f).Ease(Ease.InQuad))
            .Call(trailer.Destroy);
        _ = new Sequence(trailer).Link(trailer).Interval(.8f).Append(trailer.RotateTo(trailer.Transform.Rotation * Rotations.Euler(0, 0, 50), 1.4f).Ease(Ease.InSine));
    }

    /// <summary>The camera looks at the photograph that has come out of the trailer, unhurt.</summary>
    async Task Look(Vista cliff, CancellationToken token)
    {
        Film(cliff.Point(.75f, 1.9f, 1.5f), cliff.Shot(13, 15), seconds: .8f);
        await Wait.Seconds(2.2, token);
        Film(cliff.Point(.75f, 1.9f, .9f), cliff.Shot(13, 15).AboveTalk, seconds: .6f);
    }
}
