using System.Numerics;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>June searches the trailer for hats until it rocks. Then it leaves, and she doesn't.</summary>
public sealed class CaliforniaLevel2PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel2PreTutorialEnded, new(StateName.California, Level: 1, Business: 0, BusinessLevel: 20))
{
    protected override SoundRecipe Theme => Songs.Conrad;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, truck, cliff) = (stage.Hero, stage.Girl, stage.Add(new(Cars.Truck), new CarPaint(Color.Hex(0x2E8BFF), Color.White)), stage.Cliff());
        ClearRoad();
        Clear(CliffTop.IsInTheWay);
        cliff.PutWhatStays();
        var trailer = cliff.Put(RoadCompany.Trailer.Moving(), 1.1f, -2.2f, 6, .88f, .35f);
        Film(cliff.Point(.2f, 0, 2.2f), cliff.Shot(20, 12), seconds: 0);
        await Task.WhenAll(lily.WalkFromTo(cliff.Mark(-6, 2.4f), cliff.Mark(-1.3f, 2.6f, 78), token), june.WalkFromTo(cliff.Mark(-7, 1.6f), cliff.Mark(.5f, 1.6f, 40), token));
        await Talk(Model("california_2_pre_1",
            new(Lily, "CL_GirlText0", Mood.Surprised, Inspect),
            new(June, "CL_HeroText1", Mood.Happy, PointigUp)) with { Blur = .2f }, token);

        await june.WalkTo(cliff.Mark(1.9f, .2f, 0), token);
        june.OpenDoor();
        await june.Vanish(token);
        using (Rock(stage, trailer))
        {
            await Wait.Seconds(3, token);
            await Studio.Bubbles.SayAsync(stage.Point(cliff.At(1.4f, -1, 3.4f)), "CL_HeroBubbleText3", token);
            lily.PointFinger();
            lily.Feel(Mood.Surprised);
            stage.Sounds.Play(Effects.Horn, lily.Transform.Position);
            await Say(lily, "CL_GirlBubbleText0", token);
        }

        truck.Park(cliff.Mark(-14, -3.4f, -90));
        var arrival = truck.Drive(new PathPen(cliff.At(-14, -3.4f), Ahead()).To(cliff.At(-4.4f, -3), Ahead()).Done(), 17, Ease.InQuad, token);
        lily.TeleportTo(cliff.Mark(-1.3f, 2.8f, 140));
        lily.Carry(Pillow.Mesh);
        lily.Act("Hold");
        await arrival;
        Crash(stage, cliff, trailer);
        var photo = cliff.Put(Clues.OldPhoto.ToModel(), 1.4f, -.3f, 4, .5f, 2.6f);
        _ = photo.MoveTo(cliff.At(-.8f, 3.5f, 1.5f), 1.8f).Ease(Ease.InQuad).Link(photo);
        june.TeleportTo(cliff.Mark(1.7f, -.2f, 200));
        await june.HeroDiveFall(cliff.At(1.3f, 3), token);
        await Talk(Model("california_2_pre_2",
            new(Lily, "CL_GirlText1", Mood.Worried, HandsUp) { ApplyToScene = false },
            new(June, "CL_HeroText2", Mood.Starry, PointigUp) { Interlude = phase => Look(stage, photo, phase) },
            new(June, "CL_HeroText3", Mood.Worried, Thinking),
            new(Lily, "CL_GirlText2", Mood.Calm, TakeNotes)) with { Blur = .2f }, token);

        Vector3 Ahead() => cliff.At(1, 0) - cliff.At(0, 0);
    }

    /// <summary>For as long as June is in there.</summary>
    static IDisposable Rock(Stage stage, Node trailer)
    {
        var rocking = new Sequence().Link(trailer).Forever()
            .Call(() => stage.Sounds.Play(Effects.Box, trailer.Transform.Position))
            .Append(trailer.PunchRotation(new Vector3(3, 0, 5), .9f, 5));
        return R3.Disposable.Create(() => rocking.Kill());
    }

    /// <summary>It has never been anywhere before.</summary>
    static void Crash(Stage stage, Vista cliff, Node trailer)
    {
        stage.Sounds.Play(Effects.Boom, trailer.Transform.Position);
        var burst = cliff.Put(RoadCompany.Burst.Moving(), -1.35f, -1.2f, size: .1f, height: 2.2f);
        _ = new Sequence(burst).Link(burst).Append(burst.ScaleTo(1.25f, .14f).Ease(Ease.OutBack)).Interval(.45f).Append(burst.ScaleTo(.01f, .2f)).Call(burst.Destroy);
        Fx.Play(stage.Node, Fx.Dust(new(4, 1, 2), Color.White), cliff.At(0, -1.4f, .6f));
        var papers = cliff.Put(RoadCompany.Papers.Moving(), 0, 0);
        _ = papers.MoveTo(cliff.At(.4f, .6f, -1.1f), 4).Ease(Ease.OutQuad).Link(papers);
        var wheel = cliff.Put(RoadCompany.Wheel.Moving(), .8f, -1, 60, height: .5f);
        _ = wheel.MoveTo(cliff.At(4.6f, 5.4f, .5f), 1.9f).Ease(Ease.OutQuad).Link(wheel);
        _ = trailer.MoveTo(cliff.At(16, -4.4f, -4), 2.6f).Ease(Ease.InQuad).Link(trailer);
        _ = trailer.RotateTo(trailer.Transform.Rotation * Rotations.Euler(0, 0, 24), 2.4f).Ease(Ease.InSine).Link(trailer);
    }

    /// <summary>It is unhurt.</summary>
    async Task Look(Stage stage, Node photo, CancellationToken token)
    {
        Film(stage.Point(photo.Transform.Position), new(18, 15, -102), seconds: 1);
        await Wait.Seconds(2.4, token);
    }
}
