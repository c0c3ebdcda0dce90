namespace Game;

/// <summary>Slides in from the edge of the screen while an investor waits, with what he offers and how long he will stay.</summary>
public sealed partial class InvestorNotificationPopup(Func<string> amount, Func<float>? patience) : Component
{
    const float ShowAnimationDuration = 1, YellowTimeBarPercent = .5f, RedTimeBarPercent = .2f;

    /// <summary>Seconds after which the notice of an investor who never leaves steps aside, because it covers the level.</summary>
    const float Manners = 8;

    /// <summary>Seconds after which the amount is worked out anew.</summary>
    const double AmountInterval = .25;

    public void Show()
    {
        Node.ActiveSelf = true;
        _timeBar.Node.ActiveSelf = patience is not null;
        var arrival = SlideTo(ShownX);
        if (patience is null)
            arrival.OnComplete(() => SlideTo(AsideX).Delay(Manners));
    }

    public void Hide()
    {
        if (Node.ActiveSelf)
            SlideTo(HiddenX).OnComplete(() => Node.ActiveSelf = false);
    }

    protected override void OnEnable() => StartRoutine(FollowAmount());

    protected override void OnUpdate()
    {
        if (patience is null)
            return;
        _timeBar.Value = patience();
        _timeBar.Tones = _timeBar.Value < RedTimeBarPercent ? Tones.Red : _timeBar.Value < YellowTimeBarPercent ? Tones.Gold : Tones.Green;
    }

    /// <summary>Slides the notice from where it is. This ends a slide that is under way, together with what was to follow it.</summary>
    Tween SlideTo(float x)
    {
        Transform.KillTweens();
        return this.SlideXTo(x, ShowAnimationDuration).Ease(Ease.OutBack);
    }

    IEnumerator<Until> FollowAmount()
    {
        while (true)
        {
            _amount.Text = amount();
            yield return Until.Seconds(AmountInterval);
        }
    }
}
