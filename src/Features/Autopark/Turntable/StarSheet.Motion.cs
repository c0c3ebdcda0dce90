using System.Numerics;
using static System.MathF;

namespace Features;

// Copies fly, melt, and come back as a star.
partial class StarSheet
{
    const float CopySeconds = .24f, MeltSeconds = .34f, FlySeconds = .64f, LandSeconds = .24f, BiggestStar = 338;

    void Rise()
    {
        Frame.Node.ActiveSelf = true;
        Frame.Transform.KillTweens();
        Frame.SlideYTo(FrameRest, .46f).From(-Hidden).Ease(Ease.OutBackBy(1)).Unscaled().Link(Node);
    }

    void Sink()
    {
        Frame.Transform.KillTweens();
        Frame.SlideYTo(-Hidden, .24f).Ease(Ease.InCubic).Unscaled().Link(Node).OnComplete(() => Frame.Node.ActiveSelf = false);
    }

    /// <summary>Puts the sheet away at once, as it is when the window opens.</summary>
    public void Hide()
    {
        Frame.Transform.KillTweens();
        IsUp = Frame.Node.ActiveSelf = false;
    }

    void PlayPut(AutoparkCar car, int slot)
    {
        Runtime.Current.Ui.LayOut(Frame.Rect);
        var (from, to) = (_pool.Node.Children[PlaceOf(car)], _slotGrid.Node.Children[slot]);
        Fly(car, from, to);
        // The copy shows up in the slot as it lands.
        to.ScaleTo(1, .34f).From(Vector3.Zero).Ease(Ease.OutBackBy(2.5)).Delay(CopySeconds - .04f).Unscaled().Link(to);
        from.ScaleTo(1, .3f).From(new(.86f)).Ease(Ease.OutBack).Unscaled().Link(from);
        // The next star flares up: it has come nearer.
        _nextStar.KillTweens();
        new Sequence(_nextStar).Unscaled().Link(_nextStar.Node)
            .Insert(CopySeconds, _nextStar.FadeTo(1, .14f)).Insert(CopySeconds + .14f, _nextStar.FadeTo(.5f, .4f));
        _audio.Play(Effects.Card);
    }

    void PlayTakenBack(AutoparkCar car, int slot)
    {
        Runtime.Current.Ui.LayOut(Frame.Rect);
        var to = _pool.Node.Children[PlaceOf(car)];
        Fly(car, _slotGrid.Node.Children[slot], to);
        to.ScaleTo(1, .3f).From(new(1.12f)).Ease(Ease.OutBack).Delay(CopySeconds).Unscaled().Link(to);
        _audio.Play(Effects.Card);
    }

    int PlaceOf(AutoparkCar car) => Pool.Index().First(other => other.Item == car).Index;

    void Fly(AutoparkCar car, Node from, Node to)
    {
        var (start, end) = (On(from), On(to));
        var copy = CarTile.Picture(new(), car, SlotSize).At(Corner.Center);
        _flying.Add(copy.Node);
        Tween.Between(0, 1, CopySeconds, way => copy.Rect.AnchoredPosition = Vector2.Lerp(start, end, way) + new Vector2(0, 95 * Sin(way * PI)), copy)
            .Ease(Ease.InOutSine).Unscaled().Link(copy.Node).OnComplete(copy.Node.Destroy);
    }

    void Shake(Node refused)
    {
        refused.Transform.KillTweens(completes: true);
        refused.ShakePosition(new(10, 0, 0), .44f, vibrato: 18, randomness: 0).Unscaled().Link(refused);
        _audio.Play(Effects.Error);
    }

    /// <summary>The copies melt one after another, and a star leaves the button for its place in the row.</summary>
    void PlayStar(IReadOnlyDictionary<AutoparkCar, int> spent, int gain)
    {
        var copies = spent.Values.Sum();
        var step = copies < 2 ? 0 : Math.Min(.045f, .22f / (copies - 1));
        var start = Math.Max(0, MeltSeconds + step * (copies - 1) - .06f);
        var motion = new Sequence(this).Unscaled().Link(Node);
        foreach (var (number, slot) in _slotGrid.Node.Children.Index())
            motion.Insert(number * step, slot.ScaleTo(1.12f, MeltSeconds * .3f).Ease(Ease.InQuad))
                .Insert(number * step + MeltSeconds * .3f, slot.ScaleTo(.2f, MeltSeconds * .7f).Ease(Ease.InQuad))
                .Insert(number * step + MeltSeconds * .3f, slot.GetOrAdd<Group>().FadeTo(0, MeltSeconds * .7f));
        motion.Call(start, Soar)
            .Call(start + FlySeconds, Land)
            .Call(start + FlySeconds + LandSeconds, () => ShowResult(spent, gain));
        _audio.Play(Effects.Suspense);
    }

    /// <summary>The new star flies up, over the car, and down, growing and shrinking, with two that follow it.</summary>
    void Soar()
    {
        _add.Node.ActiveSelf = false;
        var (picture, place) = CarStars.GetLast(_car);
        var (from, to) = (On(_add.Node), On(_stars.Node.Children[place]));
        Vector3[] way = [new(from, 0), new(from + new Vector2(-237, 880), 0), new(to + new Vector2(135, 779), 0), new(to, 0)];
        foreach (var (lag, size, alpha) in new[] { (.07f, .82f, .4f), (.035f, .9f, .55f), (0, 1, 1) })
        {
            var star = new Kit().Icon(picture, BiggestStar * size).At(Corner.Center);
            star.Alpha = alpha;
            _flying.Add(star.Node);
            Tween.Between(0, 1, FlySeconds, Move, star).Ease(Ease.Linear).Delay(lag).Unscaled().Link(star.Node).OnComplete(star.Node.Destroy);
            Move(0);

            void Move(float time)
            {
                var at = Ease.InOutCubic.At(time);
                var place = Bezier.At(way, at);
                star.Rect.AnchoredPosition = new(place.X, place.Y);
                star.Transform.LocalScale = new(time < .45f ? float.Lerp(.4f, 1, Sin(time / .45f * PI / 2)) : 1 - Pow((time - .45f) / .55f, 1.6f) * .6f);
                star.Transform.LocalRotation = Rotations.Euler(0, 0, -360 * at);
            }
        }
        _audio.Play(Effects.Whoosh);
    }

    void Land()
    {
        ShowStars();
        Runtime.Current.Ui.LayOut(Frame.Rect);
        var star = _stars.Node.Children[CarStars.GetLast(_car).Place];
        star.ScaleTo(1, .45f).From(new(1.6f)).Ease(Ease.OutBack).Unscaled().Link(star);
        _stars.PunchPosition(new(0, -17, 0), .42f, vibrato: 4).Unscaled().Link(Node);
        var burst = new Kit().Effect(Glints.Burst()).At(Corner.Center);
        _flying.Add(burst.Node);
        burst.Rect.AnchoredPosition = On(star);
        burst.Node.All<ParticleSystem>().Single().Emit(34);
        _audio.Play(Effects.Star);
        Landed?.Invoke();
    }

    void ShowResult(IReadOnlyDictionary<AutoparkCar, int> spent, int gain)
    {
        (_work.ActiveSelf, _result.ActiveSelf) = (false, true);
        _gain.SetText("autopark_cap_gain", gain);
        _spent.Holding([.. spent.Select(car => CarTile.Picture(new(), car.Key, SpentSize).With(new Kit().Badge($"-{car.Value}", 54, Tones.Navy)).Node)]);
        foreach (var (number, part) in _result.Children.Index())
            part.ScaleTo(1, .4f).From(new(number == 0 ? 2.2f : 0)).Ease(Ease.OutBackBy(2.5)).Delay(.1f * number).Unscaled().Link(part);
    }

    Vector2 On(Node part)
    {
        var place = _flying.Transform.ToLocal(part.Rect.ToWorld(new(part.Rect.Center, 0)));
        return new(place.X, place.Y);
    }
}
