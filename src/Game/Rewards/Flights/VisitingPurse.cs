namespace Game;

/// <summary>
/// For a window that hides the player's counters: those that it has none of its own for come down from its upper edge when something arrives,
/// one for each currency, and leave again.
/// </summary>
public sealed class VisitingPurse : Component
{
    public const float CounterWidth = 262;

    const float Shown = -29, Hidden = 180, Width = 1120, Gap = 24;

    /// <summary>Seconds that the counters stay after the last reward: long enough for it to land and be read.</summary>
    const double Stay = 3;

    readonly Dictionary<RewardId, BalanceTarget> _counters = [];
    BalanceUIController _targets;
    RowLayout _row;
    double _leaves;

    /// <summary>What is written where the counters hang. It makes room for them until they leave.</summary>
    public IReadOnlyList<Group> Behind { private get; init; } = [];

    void Construct(BalanceUIController targets) => _targets = targets;

    /// <param name="make">Makes the counter of what isn't a currency.</param>
    internal BalanceTarget Bring(RewardId currency, Func<CurrencyPanel>? make = null)
    {
        if (_leaves == 0)
            Come();
        _leaves = Clock.UnscaledTime + Stay;
        if (_counters.TryGetValue(currency, out var counter))
            return counter;
        var panel = make?.Invoke() ?? new Kit().Balance(currency, canBuy: false, width: CounterWidth);
        _row.With(panel);
        _counters.Add(currency, counter = panel.Node.Require<BalanceTarget>());
        // Five or more are smaller, so that all of them are on the screen.
        _row.Transform.LocalScale = new(Math.Min(1, Width / (_counters.Count * (CounterWidth + Gap) - Gap)));
        return counter;
    }

    protected override void OnCreate() => Node.Add(_row = new Kit().Row(Gap).Sized(Width, 92).At(Corner.Top, -60, Hidden));

    protected override void OnEnable() => _targets.Add(this);

    protected override void OnDisable()
    {
        _targets.Remove(this);
        Empty();
        foreach (var text in Behind)
        {
            text.KillTweens();
            text.Alpha = 1;
        }
    }

    protected override void OnUpdate()
    {
        if (_leaves == 0 || Clock.UnscaledTime < _leaves)
            return;
        _leaves = 0;
        _row.SlideYTo(Hidden, .25f).Ease(Ease.InBack).Unscaled().OnComplete(Empty);
        FadeBehind(1);
    }

    void Come()
    {
        _row.Transform.KillTweens();
        Empty();
        _row.SlideYTo(Shown, .3f).From(Hidden).Ease(Ease.OutBack).Unscaled();
        FadeBehind(0);
    }

    void FadeBehind(float alpha)
    {
        foreach (var text in Behind)
        {
            text.KillTweens();
            text.FadeTo(alpha, .25f).Unscaled();
        }
    }

    void Empty()
    {
        _leaves = 0;
        _counters.Clear();
        _row.Node.DestroyChildren();
    }
}

partial class Kit
{
    /// <summary>For a game's page, whose own counters and buttons stay above it.</summary>
    public Node VisitingPurse() => Lying.Framed(Node.Ui("below the head").With(Make("purse", new VisitingPurse()).Fill(new(0, 110, 0, 0))));
}
