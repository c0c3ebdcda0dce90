using System.Numerics;

namespace Game;

partial class LootBoxScreen
{
    /// <summary>Where the closed chest waits for its tap: large, and turned a little.</summary>
    const float ClosedHeight = 190, ClosedScale = 1.3f, ClosedYaw = 20;

    const float ShakeAmplitude = 20, ShakeDuration = .5f;

    static readonly float[] Angles = [180, 315, 90];

    /// <summary>The stage lights up, and the chest lands on it with its whole weight.</summary>
    Sequence Appear(bool isFirst)
    {
        var motion = new Sequence()
            .Insert(0, _backdrop.FadeTo(1, CoverDelay).Ease(Ease.Linear).From(isFirst ? 0 : 1));
        var landing = Model.AnimationMode.WorldPosition is { } icon ? FlyIn(motion, icon) : FallIn(motion);
        return motion
            .Insert(0, Tween.Between(-25, ClosedYaw, landing + .35f, _chest.Turn).Ease(Ease.OutBack))
            .Insert(landing - .1, _chest.Shadow.FadeTo(.6f, .1f).From(0))
            .Insert(landing, _chestBody.ScaleTo(new Vector3(1.16f, .78f, 1), .07f).Ease(Ease.OutQuad))
            .Insert(landing + .07, _chestBody.ScaleTo(1, .4f).Ease(Ease.OutElasticBy(1, .25)))
            .Insert(landing + .03, Tween.Between(0, MathF.PI, .22f, way => _chest.LiftLid(MathF.Sin(way) * 14)).Ease(Ease.Linear))
            .Call(landing, () => _chest.Sparks.Emit(8))
            .Insert(landing, _head.FadeTo(1, .2f))
            .Insert(landing, _head.ScaleTo(1, .35f).From(new(.6f)).Ease(Ease.OutBack))
            .Insert(landing + .2, _hintGroup.FadeTo(1, .2f));
    }

    /// <returns>When it lands.</returns>
    float FallIn(Sequence motion)
    {
        const float fall = .26f;
        _chestPlace.Transform.LocalScale = new(ClosedScale);
        motion.Insert(0, _chestPlace.SlideTo(new(0, ClosedHeight), fall).From(new(0, 1900)).Ease(Ease.InQuad));
        return fall;
    }

    /// <inheritdoc cref="FallIn"/>
    float FlyIn(Sequence motion, Vector3 icon)
    {
        const float flight = .5f;
        _chestPlace.Transform.Position = icon;
        motion.Insert(0, _chestPlace.SlideXTo(0, flight).Ease(Ease.OutSine))
            .Insert(0, _chestPlace.SlideYTo(ClosedHeight, flight).Ease(Ease.InBack))
            .Insert(0, _chestPlace.ScaleTo(ClosedScale, flight).From(new(.16f)).Ease(Ease.InOutSine));
        return flight;
    }

    /// <summary>Something inside wants out. The chest jumps down to its place, and bursts open.</summary>
    Sequence Unlock()
    {
        const float jump = .3f, burst = ShakeDuration + jump;
        Audio.PlaySound(AudioEvent.BoxClick);
        var rest = new Vector2(0, ClosedHeight);
        var motion = new Sequence();
        foreach (var angle in Angles)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            motion.Append(_chestPlace.SlideTo(rest + ShakeAmplitude * new Vector2(cos, sin), ShakeDuration / (angle == Angles[0] ? 6 : 3)).Ease(Ease.Linear));
        }
        return motion.Append(_chestPlace.SlideTo(rest, ShakeDuration / 6).Ease(Ease.Linear))
            .Insert(0, Tween.Between(0, 1, ShakeDuration, Rattle).Ease(Ease.Linear))
            .Insert(0, _chest.Glow.FadeTo(.9f, ShakeDuration))
            .Insert(0, _hintGroup.FadeTo(0, .15f))
            .Insert(ShakeDuration, _chestPlace.SlideYTo(ChestHeight, jump).Ease(Ease.InBackBy(2.4)))
            .Insert(ShakeDuration, _chestPlace.ScaleTo(1, jump).Ease(Ease.InQuad))
            .Insert(ShakeDuration, Tween.Between(ClosedYaw, 0, jump, _chest.Turn))
            .Call(burst, () =>
            {
                Audio.Play(Effects.Chest);
                _chest.Sparks.Emit(40);
                _hint.SetText("tap_to_continue");
            })
            .Insert(burst, Tween.Between(0, TreasureChest.LidAngle, .26f, _chest.LiftLid).Ease(Ease.OutBackBy(1.6)))
            .Insert(burst, _flash.FadeTo(0, .26f).FromAtStart(.85f))
            .Insert(burst, _beam.FadeTo(1, .2f))
            .Insert(burst, _beam.ScaleTo(1, .26f).From(new(.5f, .2f, 1)).Ease(Ease.OutCubic))
            .Insert(burst, _chestBody.ScaleTo(1, .26f).FromAtStart(new(1.18f, .8f, 1)).Ease(Ease.OutBack))
            .Insert(burst, _dots.ScaleTo(Count > 1 ? 1 : 0, .26f).Ease(Ease.OutBack));
    }

    void Rattle(float way)
    {
        var swing = MathF.Sin(way * MathF.PI * 7);
        _chest.LiftLid(Math.Abs(swing) * 16 * way);
        _chestBody.Transform.LocalRotation = Rotations.Euler(0, 0, swing * 5 * way);
    }

    /// <summary>The chest spits out a card, back first. The rarer it is, the longer it keeps the player waiting before it turns.</summary>
    Sequence Reveal(int index)
    {
        const float rise = .34f, turn = .11f;
        var card = _cards[index];
        var rarity = card.Rarity;
        var suspense = rarity.Rank >= RarityLook.Epic.Rank && card.IsManager ? .25f * rarity.Rank : card.IsNew ? .25f : 0;
        var shown = rise + suspense + turn;
        var motion = new Sequence()
            .Call(0, () =>
            {
                card.Node.ActiveSelf = true;
                ShowProgress(index);
                Audio.PlaySound(AudioEvent.LootBoxShowNextLoot);
                Vibration.PlayVibro(HapticType.MediumImpact);
                _chest.Sparks.Emit(10);
            })
            .Insert(0, _chestBody.ScaleTo(1, .35f).FromAtStart(new(1.08f, .88f, 1)).Ease(Ease.OutBackBy(3)))
            .Insert(0, _left.FadeTo(index < Count - 1 ? 1 : 0, .2f))
            .Insert(0, card.SlideYTo(CardHeight, rise).From(ChestHeight).Ease(Ease.OutBackBy(1.2)))
            .Insert(0, card.ScaleTo(.86f, rise).From(new(.1f)).Ease(Ease.OutCubic))
            .Insert(0, card.TurnTo(default, rise).From(new(0, 0, index % 2 == 0 ? 40 : -40)).Ease(Ease.OutCubic))
            .Insert(rise + suspense, card.ScaleTo(new Vector3(0, 1, 1), turn).Ease(Ease.InQuad))
            .Call(shown, () => Turn(card, index, isGrand: suspense > 0))
            .Insert(shown, card.ScaleTo(1, .3f).Ease(Ease.OutBackBy(2.6)))
            .Insert(shown, card.TurnTo(new(0, 0, 2.5f), .3f))
            .Insert(shown, _ring.FadeTo(0, .45f).FromAtStart(1).Ease(Ease.InQuad))
            .Insert(shown, _ring.ScaleTo(1, .45f).FromAtStart(new(.35f)).Ease(Ease.OutCubic))
            .Insert(rise, _stage.GlowLike(rarity, suspense + .25f))
            .Insert(shown + .1, card.ShowGain())
            .Insert(shown + .2, _hintGroup.FadeTo(1, .2f));
        if (suspense > 0)
            motion.Insert(rise, card.Tremble(suspense))
                .Call(rise, () => Audio.Play(Effects.Suspense))
                .Insert(shown, _flash.FadeTo(0, .4f).FromAtStart(.9f));
        return index > 0 ? motion.Insert(0, Dismiss(_cards[index - 1])) : motion;
    }

    void Turn(LootCard card, int index, bool isGrand)
    {
        card.ShowFace();
        _burst.Emit(isGrand ? 90 : 22);
        Audio.Play(isGrand ? Effects.Reward : Effects.GemTouch, isGrand ? 0 : index);
    }

    /// <summary>Out of sight, however wide the window is.</summary>
    Sequence Dismiss(LootCard card) => new Sequence()
        .Insert(0, card.SlideTo(new(-Rect.Width / 2 - 740, CardHeight + 120), .26f).Ease(Ease.InQuad))
        .Insert(0, card.TurnTo(new(0, 0, 28), .26f).Ease(Ease.InQuad))
        .Call(() => card.Node.ActiveSelf = false);

    /// <summary>The chest sinks away, and everything that was in it pops up side by side.</summary>
    Sequence Summary()
    {
        const float clearing = .26f;
        _hint.SetText("tap_to_continue");
        _flash.Alpha = _ring.Alpha = 0;
        var motion = new Sequence()
            .Insert(0, _chestPlace.ScaleTo(0, clearing).Ease(Ease.InBack))
            .Insert(0, _dots.ScaleTo(0, clearing))
            .Insert(0, _beam.FadeTo(0, clearing))
            .Insert(0, _left.FadeTo(0, .15f))
            .Insert(0, _hintGroup.FadeTo(0, .15f))
            .Insert(0, _stage.GlowLike(RarityLook.Legendary, .4f))
            .Call(clearing, () =>
            {
                _title.SetText("all_yours");
                Audio.PlaySound(AudioEvent.ChestLoot);
            })
            .Insert(clearing, _head.ScaleTo(1.2f, .3f).Ease(Ease.OutBack))
            .Insert(clearing, PlaceSummary().PopIn(0, .08f));
        foreach (var card in _cards.Where(card => card.Node.ActiveSelf))
            motion.Insert(0, Dismiss(card));
        return motion.Append(_hintGroup.FadeTo(1, .1f));
    }
}
