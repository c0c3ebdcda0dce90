namespace Events;

/// <summary>What the player gets when an event is over.</summary>
/// <param name="Things">The rewards, which are handed over one by one.</param>
public sealed record Leftovers(LevelEvent Event, IReadOnlyList<Reward> Things);

/// <summary>
/// When an event is over, its host hands the player one reward after the other, and all of it ends up in the boot of his car. This is only a show:
/// the rewards are already the player's.
/// </summary>
public sealed partial class HandingOver : StagedShow<Leftovers>
{
    public override string WindowType => "LevelEventRewardSequenceScreen";

    /// <summary>How many seconds the host holds on to the best reward.</summary>
    const float Reluctance = .45f;

    int _taken, _best;

    protected override bool IsOver => _taken == Model.Things.Count;

    protected override void OnAwakeInner()
    {
        base.OnAwakeInner();
        _skip.Clicked += Skip;
    }

    protected override void Begin()
    {
        (_taken, _best) = (0, Model.Things.Index().MaxBy(thing => (RewardLooks.Of(thing.Item).Rarity.Rank, thing.Index)).Index);
        Show();
    }

    protected override void ShowNext() => Play(LetGo().Delay(_taken == _best ? Reluctance : 0).OnComplete(() =>
    {
        Audio.Play(Effects.Card);
        _taken++;
        // With a single reward, the sum at the end is left out.
        if (IsOver && Model.Things.Count == 1)
            Leave();
        else
            Show();
    }));

    protected override void Clear()
    {
    }
}
