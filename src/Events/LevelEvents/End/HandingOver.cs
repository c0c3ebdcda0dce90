namespace Events;

/// <summary>What an event leaves the player.</summary>
/// <param name="Things">Each on a card of its own.</param>
public sealed record Leftovers(LevelEvent Event, IReadOnlyList<Reward> Things);

/// <summary>
/// The host of an event that is over hands the player one thing after the other, and all of it ends in the boot of his car. It only shows:
/// the things are his already.
/// </summary>
public sealed partial class HandingOver : StagedShow<Leftovers>
{
    /// <summary>The best thing isn't let go of at once.</summary>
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
        // With a single thing there is nothing to sum up.
        if (IsOver && Model.Things.Count == 1)
            Leave();
        else
            Show();
    }));

    protected override void Clear()
    {
    }
}
