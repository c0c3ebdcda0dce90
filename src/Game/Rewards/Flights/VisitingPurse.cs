using Engine;

namespace Game;

/// <summary>
/// For a window that hides the player's counters and has none of its own: they come down from its upper edge for whatever arrives, one for
/// each currency, and leave again.
/// </summary>
public sealed class VisitingPurse : Component
{
    const float Shown = -29, Hidden = 180;

    /// <summary>After the last that was asked for: by then it has landed, and was read.</summary>
    const double Stay = 3;

    readonly Dictionary<RewardId, BalanceTarget> _counters = [];
    BalanceUIController _targets;
    RowLayout _row;
    double _leaves;

    void Construct(BalanceUIController targets) => _targets = targets;

    internal BalanceTarget Bring(RewardId currency)
    {
        if (_leaves == 0)
            Come();
        _leaves = Clock.UnscaledTime + Stay;
        if (_counters.TryGetValue(currency, out var counter))
            return counter;
        var panel = new Kit().Balance(currency, canBuy: false, width: 262);
        _row.With(panel);
        return _counters[currency] = panel.Node.Require<BalanceTarget>();
    }

    protected override void OnCreate() => Node.Add(_row = new Kit().Row(24).Sized(1120, 92).At(Corner.Top, -60, Hidden));

    protected override void OnEnable() => _targets.Add(this);

    protected override void OnDisable()
    {
        _targets.Remove(this);
        Empty();
    }

    protected override void OnUpdate()
    {
        if (_leaves == 0 || Clock.UnscaledTime < _leaves)
            return;
        _leaves = 0;
        _row.SlideYTo(Hidden, .25f).Ease(Ease.InBack).Unscaled().OnComplete(Empty);
    }

    void Come()
    {
        Runtime.Current.Tweens.Kill(_row);
        Empty();
        _row.SlideYTo(Shown, .3f).From(Hidden).Ease(Ease.OutBack).Unscaled();
    }

    void Empty()
    {
        _leaves = 0;
        _counters.Clear();
        _row.Node.DestroyChildren();
    }
}
