using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Lurks with only its eyes above the water. Now and then it rises and looks around, to the fright of bushes and fireflies.</summary>
/// <param name="eyes">Both pupils. At rest they are in the middle of their node, as body and brows are.</param>
sealed class UICrocodileAnimation(Rect body, Rect eyes, Rect brows, IReadOnlyList<Node> bushes, UIFirefliesAnimation fireflies) : Component
{
    internal const float RaiseHeight = 84;
    const float RaiseDuration = 3, LookDuration = 3, HideDuration = 3;

    /// <summary>How far pupils and brows move.</summary>
    const float Glance = 11, Frown = -6, Wonder = 14;

    int _side;

    static Randomness Random => Runtime.Current.Random;

    public void StartRaiseAnimation()
    {
        Stop();
        fireflies.ScareAllMove(body);
        foreach (var bush in bushes)
            Play(bush.Transform.ShakeRotation(new(0, 0, 10), 1, vibrato: 20));
        Play(brows.SlideYTo(Wonder, .4f));
        Play(eyes.SlideXTo(-Glance, 1)).OnComplete(() => Play(eyes.SlideXTo(Glance, 1)).Forever(Loop.BackAndForth));
        Play(new Sequence()
            .Join(body.SlideYTo(RaiseHeight, RaiseDuration).Ease(Ease.OutElastic))
            .Insert(RaiseDuration + LookDuration, body.SlideYTo(0, HideDuration))).OnComplete(Lurk);
    }

    protected override void OnEnable() => Lurk();

    protected override void OnDisable()
    {
        Stop();
        body.AnchoredPosition = eyes.AnchoredPosition = brows.AnchoredPosition = default;
        _side = 0;
    }

    void Lurk()
    {
        Stop();
        fireflies.ResetScare();
        LookElsewhere();
        MoveBrows();
        Play(Tween.After(Random.Range(20f, 80), StartRaiseAnimation));
    }

    void LookElsewhere()
    {
        // Left, ahead or right, as -1 to 1, but not the same again.
        _side = (_side + 1 + Random.Range(1, 3)) % 3 - 1;
        Play(eyes.SlideXTo(_side * Glance, Random.Range(.5f, 2))).Delay(Random.Range(5f, 10)).OnComplete(LookElsewhere);
    }

    void MoveBrows() => Play(brows.SlideYTo(Random.Range(Frown, -Frown), 1.5f)).OnComplete(MoveBrows);

    void Stop()
    {
        Runtime.Current.Tweens.Kill(this);
        foreach (var bush in bushes)
            bush.Transform.LocalRotation = Quaternion.Identity;
    }

    T Play<T>(T tween) where T : Tween => tween.For(this).Unscaled();
}

partial class Evening
{
    /// <summary>The crocodile without pupils and brows. A metre of it is a hundred units of the picture.</summary>
    static readonly Trinket Lurker = new("lurking crocodile", mesh =>
    {
        Finish back = Satin(0x4CB040), light = Satin(0x8FDB50), pale = Satin(0xE4E890), dark = 0x1F5A2C;
        mesh.Box(new(0, 0, -.3f), new(1.7f, 1.2f, 1), back, .3f).Ball(new(0, 1.36f, -.1f), new(.98f, .62f, .7f), back, 3)
            .Ball(new(0, .78f, .5f), new(1.08f, .36f, .8f), pale, 3).Ball(new(0, .96f, .56f), new(1.12f, .3f, .82f), Satin(0x7A1E38), 3).Ball(new(0, 1.22f, .56f), new(1.24f, .34f, .9f), light, 3);
        foreach (var side in Physique.Sides)
        {
            mesh.Ball(new(side * .46f, 1.9f, .1f), new(.4f, .4f, .36f), light, 3).Ball(new(side * .46f, 1.9f, .3f), new(.27f, .27f, .22f), Satin(0xFFF6C8), 3)
                .Ball(new(side * .34f, 1.46f, 1.14f), new(.16f, .12f, .14f), light, 2).Ball(new(side * .34f, 1.49f, 1.25f), new(.07f, .05f, .05f), dark, 2);
            for (var tooth = 0; tooth < 3; tooth++)
                using (mesh.At(side * (.2f + tooth * .32f), 1.04f, 1.34f - tooth * tooth * .1f, roll: 180))
                    mesh.Lathe(default, [(.1f, 0), (.01f, .22f)], [Satin(0xFFFFFF)], 12);
        }
    }, Yaw: 0, Pitch: 4) { Stands = true, Lighting = Moonlight };

    /// <summary>The crocodile with pupils and brows that move. Put something before its lower half.</summary>
    public static UICrocodileAnimation Crocodile(UIFirefliesAnimation fireflies, params Node[] bushes)
    {
        var (eyes, brows) = (Drawn(SwampArt.Pupils), Drawn(SwampArt.Brows));
        var body = Node.Ui("Crocodile").Sized(280, 240).With(new Kit().Photo(Lurker, 250).At(Corner.Bottom), eyes.At(Corner.Center), brows.At(Corner.Center));
        return Make("crocodile", new UICrocodileAnimation(body.Rect, eyes.Rect, brows.Rect, bushes, fireflies), 0, 0)
            .With(Node.Ui("afloat").With(body).Stirring(new Bob(3, 1.5f, 10)));
    }
}
