using System.Numerics;

namespace Events;

/// <summary>Lurks with only its eyes above the water. Now and then it rises and looks around, to the fright of bushes and fireflies.</summary>
/// <param name="eyes">Both pupils, at rest in the middle of their node. So are body and brows.</param>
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
        // One of the two other sides, from -1 to 1.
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
    /// <summary>Something has to hide its lower half.</summary>
    public static UICrocodileAnimation Crocodile(UIFirefliesAnimation fireflies, params Node[] bushes)
    {
        var (eyes, brows) = (Drawn(SwampArt.Pupils), Drawn(SwampArt.Brows));
        var body = Drawn(SwampArt.Crocodile).With(eyes, brows);
        return Make("crocodile", new UICrocodileAnimation(body.Rect, eyes.Rect, brows.Rect, bushes, fireflies), 0, 0)
            .With(Node.Ui("afloat").With(body).Stirring(new Bob(3, 1.5f, 10)));
    }
}
