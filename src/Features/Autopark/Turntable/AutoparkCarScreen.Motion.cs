namespace Features;

// What moves on the sheet. The cars move by themselves.
partial class AutoparkCarScreen
{
    const float RowStep = .055f;

    /// <summary>The sheet stands lower when it has no buttons, and shows more of the car.</summary>
    float SheetRest => _car.IsUnlocked || _toShop.Node.ActiveSelf ? -120 : -360;

    IEnumerable<(Node Row, float Height)> Rows => [(_starsCard.Node, StarsRow), (_silverCard.Node, StarsRow), (_incomeCard.Node, IncomeRowAt), (_actions, ActionsRow)];

    /// <summary>Name and ribbon drop on their beat, the sheet comes up, and the stars pop in one by one.</summary>
    void PlayOpening()
    {
        ShowSheet(true, at: 0);
        _sheet.Transform.KillTweens();
        _sheet.SlideYTo(SheetRest, .35f).From(SheetRest - 160).Ease(Ease.OutBack).Unscaled().Link(Node);
        _head.Transform.KillTweens();
        _head.SlideYTo(0, .35f).From(420).Ease(Ease.OutBack).Unscaled().Link(Node);
        PlayRows();
        PopStars(.6f, .12f, .045f);
    }

    /// <summary>Shows how a car is turned, until the player does it.</summary>
    void WaveHand()
    {
        const float seconds = .75f;
        _hand.SlideXTo(24, seconds).From(-24).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Unscaled().Link(_hand.Node);
        _hand.TurnTo(new(0, 0, -8), seconds).From(new(0, 0, 8)).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Unscaled().Link(_hand.Node);
    }

    void PlayArriving()
    {
        _name.Transform.KillTweens();
        _sheet.SlideYTo(SheetRest, .35f).Ease(Ease.OutBack).Unscaled().Link(Node);
        _name.ScaleTo(1, .4f).From(new(.7f)).Ease(Ease.OutBack).Unscaled().Link(Node);
        PlayRows();
        PopStars(0, 0, .1f);
    }

    /// <summary>The stars shrink, and are gone when the old car is.</summary>
    void PlayLeaving(float left)
    {
        var duration = Math.Clamp(left, .01f, .2f);
        foreach (var star in _starRow.Node.Children)
        {
            star.Transform.KillTweens();
            star.ScaleTo(0, duration).Ease(Ease.InBack).Delay(Math.Max(0, left - duration)).Unscaled().Link(star);
        }
    }

    void PlayUpgrade(string gain)
    {
        foreach (var bumped in new[] { _disc.Transform, _now.Transform })
        {
            bumped.KillTweens();
            new Sequence(bumped).Unscaled().Link(Node, completes: true)
                .Append(bumped.ScaleTo(1.28f, .135f).From(new(1)).Ease(Ease.OutQuad))
                .Append(bumped.ScaleTo(1, .315f).Ease(Ease.OutBack));
        }
        Light(_level, LevelLetters, Color.Hex(0xB8FF7A));
        Light(_now, IncomeLetters, Color.Hex(Letters.Green));
        const float seconds = .9f, height = 120;
        _gain.Transform.KillTweens();
        (_gain.Text, _gain.Node.ActiveSelf, _gain.Alpha) = (gain, true, 0);
        new Sequence(_gain.Transform).Unscaled().Link(Node, completes: true)
            .Insert(0, _gain.SlideYTo(height, seconds).From(-.2f * height).Ease(Ease.OutQuad))
            .Insert(0, _gain.FadeTo(1, .2f * seconds))
            .Insert(.6f * seconds, _gain.FadeTo(0, .4f * seconds))
            .Call(() => _gain.Node.ActiveSelf = false);
    }

    /// <summary>What has just grown is green for a moment.</summary>
    static void Light(Label value, TextStyle usual, Color green)
    {
        value.KillTweens();
        value.Style = usual with { Color = green };
        Tween.Between(0, 1, .45f, faded => value.Style = usual with { Color = Color.Lerp(green, usual.Color, faded) }, value).Delay(.3f).Unscaled().Link(value.Node, completes: true);
    }

    /// <summary>The button pulses when the player can add a star, and nothing else would make the car any better.</summary>
    void CallForStar(bool isCalling)
    {
        if (isCalling == _isCalling)
            return;
        _isCalling = isCalling;
        _addStar.Transform.KillTweens();
        _addStar.Transform.LocalScale = new(1);
        if (isCalling)
            _addStar.ScaleTo(1.14f, .5f).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Unscaled().Link(Node);
    }

    void PlayRows()
    {
        foreach (var (number, (row, rest)) in Rows.Where(row => row.Row.ActiveSelf).Index())
        {
            var (group, delay) = (row.GetOrAdd<Group>(), .04f + number * RowStep);
            row.Transform.KillTweens();
            group.Alpha = 0;
            new Sequence(row.Transform).Unscaled().Link(Node)
                .Insert(delay, group.FadeTo(1, .21f))
                .Insert(delay, row.SlideYTo(rest, .42f).From(rest - 47).Ease(Ease.OutBack))
                .Insert(delay, row.ScaleTo(1, .42f).From(new(.96f)).Ease(Ease.OutBack));
        }
    }

    void PopStars(float from, float delay, float step)
    {
        foreach (var (number, star) in _starRow.Node.Children.Index())
            star.ScaleTo(1, .38f).From(new(from)).Ease(Ease.OutBackBy(2.5)).Delay(delay + number * step).Unscaled().Link(star);
    }

    /// <summary>Lowers the car's sheet to make room for that of the stars, or brings it back.</summary>
    void ShowSheet(bool isShown, float at = .08f)
    {
        _sheetTaps.Interactable = isShown;
        _sheet.Transform.KillTweens();
        _sheet.SlideYTo(isShown ? SheetRest : -SheetHeight - 290, at > 0 ? .45f : 0).Ease(Ease.OutBackBy(1)).Delay(at).Unscaled().Link(Node);
        foreach (var part in new[] { _back.Node, _forth.Node, _hint.Node })
        {
            var group = part.GetOrAdd<Group>();
            group.KillTweens();
            group.Interactable = isShown;
            group.FadeTo(isShown ? 1 : 0, at > 0 ? .3f : 0).Delay(at).Unscaled().Link(Node);
        }
        if (isShown && IsOpened.CurrentValue)
            Refresh();
    }
}
