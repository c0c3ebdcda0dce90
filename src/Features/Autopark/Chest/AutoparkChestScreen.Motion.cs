using System.Numerics;

namespace Features;

// All that moves.
partial class AutoparkChestScreen
{
    const float FallSeconds = .66f, KnockEvery = .62f, KnockSeconds = .55f, OpenSeconds = .4f, FlashSeconds = 1.1f;
    const float WordsAt = .7f, WordStep = .09f, FlyDelay = .08f, FlySeconds = .55f, FlipDelay = .26f;
    const int Knocks = 2;

    /// <summary>Seconds of falling in <see cref="Effects.ChestArrives"/>.</summary>
    const float Thud = .22f;

    static readonly Ease Falling = Ease.Bezier(.45, 0, .4, 1), Knocking = Ease.Bezier(.3, .7, .4, 1), Swinging = Ease.Bezier(.3, 1.5, .5, 1), Sinking = Ease.Bezier(.5, 0, .8, .5),
        Out = Ease.Bezier(0, 0, .58, 1), Springing = Ease.Bezier(.2, 1.6, .4, 1);

    Node Box => _box.Node;

    /// <summary>The box drops out of the sky, and stands at once.</summary>
    Sequence Fall()
    {
        const float landed = FallSeconds * .7f;
        return new Sequence(this)
            .Insert(0, Box.MoveLocalYTo(0, landed).FromAtStart(9).Ease(Falling))
            .Insert(0, _lock.SlideYTo(40, landed).FromAtStart(1900).Ease(Falling))
            .Insert(0, Box.ScaleTo(new Vector3(1.05f, .92f, 1.05f), landed).FromAtStart(new(.9f, 1.1f, .9f)).Ease(Falling))
            .Call(landed - Thud, () => Ring(Effects.ChestArrives))
            .Call(landed, () => Vibration.PlayVibro(HapticType.LightImpact))
            .Insert(landed, Box.ScaleTo(1, FallSeconds - landed).Ease(Falling))
            .Call(FallSeconds, AwaitTap);
    }

    /// <summary>Something inside starts its engine.</summary>
    Sequence Knock()
    {
        const float up = KnockSeconds * .4f, down = KnockSeconds * .35f, rest = KnockSeconds - up - down;
        var motion = new Sequence(this).Call(0, () => _hint.Node.ActiveSelf = false).Insert(0, Tween.Between(0, 1, KnockEvery * Knocks, heat => _box.Heat = heat))
            .Insert(0, _glow.FadeTo(.75f, KnockEvery * Knocks));
        for (var knock = 0; knock < Knocks; knock++)
        {
            var (at, side) = (knock * KnockEvery, knock % 2 == 0 ? 1 : -1);
            motion.Call(at, () => Ring(Effects.Rev))
                .Insert(at, Box.MoveLocalYTo(.4f, up).Ease(Knocking)).Insert(at, Box.TurnTo(new(0, 0, side * 6), up).Ease(Knocking))
                .Insert(at, _lock.TurnTo(new(0, 0, side * -24), up).Ease(Knocking))
                .Insert(at + up, Box.MoveLocalYTo(0, down).Ease(Knocking)).Insert(at + up, Box.TurnTo(default, down).Ease(Knocking))
                .Insert(at + up, Box.ScaleTo(new Vector3(1.06f, .95f, 1.06f), down).Ease(Knocking))
                .Insert(at + up + down, Box.ScaleTo(1, rest).Ease(Knocking));
        }
        return motion.Call(KnockEvery * Knocks + .08f, Reveal);
    }

    /// <summary>The lock flies off, the doors swing wide, and there is light.</summary>
    Sequence Burst()
    {
        const float peak = FlashSeconds * .3f;
        var motion = new Sequence(this);
        if (Model.Chests == 0)
            return motion;
        motion.Call(0, ThrowBolts)
            .Insert(0, _stage.GlowLike(Model.Cars[0].Car.Rarity.Look, .4f))
            .Insert(0, Tween.Between(0, 1, OpenSeconds, opened => _box.Opened = opened).Ease(Swinging))
            .Insert(0, _lock.SlideTo(new(430, 560), .6f).Ease(Out)).Insert(0, _lock.TurnTo(new(0, 0, -386), .6f).Ease(Out)).Insert(.4, _lock.FadeTo(0, .4f))
            .Insert(0, _flash.FadeTo(1, peak).Ease(Out)).Insert(peak, _flash.FadeTo(0, FlashSeconds - peak).Ease(Out));
        // The picture shakes.
        foreach (var (step, (x, y)) in new (float, float)[] { (-1, .75f), (1, -.75f), (-.75f, -.5f), (.5f, .5f), (0, 0) }.Index())
            motion.Insert(step * .068f, _view.SlideTo(new Vector2(x, y) * 13.5f + new Vector2(0, StageAt), .068f).Ease(Out));
        return motion;
    }

    /// <summary>What is skipped isn't heard, or all would sound at once.</summary>
    void Ring(SoundRecipe sound, int step = 0)
    {
        if (!_isSkipping)
            Audio.Play(sound, step);
    }

    void ThrowBolts()
    {
        Audio.Play(Effects.Chest);
        Vibration.PlayVibro(HapticType.HeavyImpact);
        var bolts = new Kit().Effect(Glints.Burst());
        _bolts.Add(bolts.Node);
        bolts.Emit(40);
    }

    /// <summary>The car shoots out, slides, and stops a nose before the player.</summary>
    Sequence DriveOut(CarLootEntry loot)
    {
        Park(loot.Car);
        Write(loot);
        var motion = Burst()
            .Call(.06f, () =>
            {
                _car.ActiveSelf = true;
                Ring(Effects.Engine);
            })
            .Insert(.06f, _car.MoveLocalTo(Parked, FlySeconds).FromAtStart(new(0, .1f, -2.6f)).Ease(Ease.OutBackBy(1.1)))
            .Insert(.06f, _shade.SlideYTo(ShadeOfCar, FlySeconds).Ease(Out))
            .Insert(.06f, _car.TurnTo(new(7, 207, -3), FlySeconds).FromAtStart(new(-4, 176, 0)).Ease(Out))
            .Insert(.06f, _car.ScaleTo(1, FlySeconds).FromAtStart(new(.62f)).Ease(Out))
            .Call(.45f, () =>
            {
                _leftSmoke.ActiveSelf = _rightSmoke.ActiveSelf = true;
                Ring(Effects.Horn);
            });
        foreach (var smoke in new[] { _leftSmoke, _rightSmoke })
            motion.Insert(.45f, smoke.ScaleTo(1, .5f).FromAtStart(new(.05f)).Ease(Ease.OutBack));
        motion.Call(WordsAt, () => _title.SetText(GetNews()))
            .Insert(WordsAt, _title.ScaleTo(1, .34f).FromAtStart(new(1.8f)).Ease(Springing));
        foreach (var (number, word) in Words.Index())
            motion.Call(WordsAt + number * WordStep, () => word.ActiveSelf = true)
                .Insert(WordsAt + number * WordStep, word.ScaleTo(1, .34f).FromAtStart(new(.4f)).Ease(Springing));
        return OfferParking(motion, WordsAt + FlipDelay + .2f);
    }

    /// <summary>Several cars fly out as cards, and turn over one by one.</summary>
    Sequence ThrowOut()
    {
        Deal();
        var from = _view.Rect.ToWorld(new(_view.Rect.Center, 0));
        var motion = Burst();
        if (Model.Chests > 0)
            motion.Insert(.22f, Box.MoveLocalYTo(-2, .42f).Ease(Sinking)).Insert(.22f, Box.ScaleTo(.72f, .42f).Ease(Sinking))
                .Insert(.22f, _view.FadeTo(0, .42f).Ease(Sinking)).Insert(.22f, _shade.FadeTo(0, .42f));
        foreach (var (number, card) in _cards.Index())
            motion.Insert(number * FlyDelay, card.Fly(from, 61, FlySeconds))
                .Call(WordsAt + number * FlipDelay, () => Ring(Effects.Card, number))
                .Insert(WordsAt + number * FlipDelay, card.Flip());
        motion.Call(WordsAt, () => _title.SetText(GetNews()));
        return OfferParking(motion, WordsAt + FlipDelay * _cards.Count + .2f);
    }

    Sequence OfferParking(Sequence motion, float at) => motion
        .Call(at, () => _park.Node.ActiveSelf = true)
        .Insert(at, _park.ScaleTo(1, .34f).FromAtStart(new(.4f)).Ease(Springing))
        .Call(Finish);

    /// <summary>Lays the cards side by side, however many there are.</summary>
    void Deal()
    {
        var kit = new Kit();
        foreach (var loot in Model.Cars)
        {
            var card = kit.CarCard(loot);
            card.Hide();
            _cards.Add(card);
            _grid.With(card);
        }
        _grid.Columns = Math.Min(3, _cards.Count);
        var rows = (_cards.Count + 2) / 3;
        _grid.Sized(1300, rows * (CarCard.Height + Kit.Gap)).At(Corner.Center, 0, 60);
        _grid.Transform.LocalScale = new(Math.Min(1, 3.4f / rows));
        _grid.Node.ActiveSelf = true;
        Runtime.Current.Ui.LayOut(Rect);
    }
}
