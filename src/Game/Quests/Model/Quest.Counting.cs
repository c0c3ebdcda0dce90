using R3;

namespace Game;

/// <summary>The ways in which a kind can count. Each lasts until the quest is stopped.</summary>
public abstract partial class Quest
{
    protected QuestEvents Events => Data.Events;

    protected LevelStats Stats => Data.MLevelStats.Stats;

    /// <summary>Inside an event's level, most things count only for quests that say so.</summary>
    protected bool CountsHere => Data.LevelKeys.IsCore || IncludeLevelEvents;

    protected bool IncludeLevelEvents => bool.TryParse(Definition.Subject, out var includes) && includes;

    protected T Subject<T>() where T : struct, Enum => Enum.Parse<T>(Definition.Subject);

    /// <summary>One for each fact, up to the goal.</summary>
    protected void Count<T>(Observable<T> facts) => AddUpToGoal(facts.Select(_ => 1d));

    protected void AddUpToGoal(Observable<double> amounts) =>
        Mirror(amounts.Select(amount => Math.Min(GainedAmount + amount, Math.Max(GainedAmount, RequiredAmount))));

    /// <summary>The last amount may pass the goal.</summary>
    protected void Add(Observable<double> amounts) => Mirror(amounts.Where(amount => amount > 0 && !CanCollectReward).Select(amount => GainedAmount + amount));

    /// <summary>Adds everything by which a number grows from now on.</summary>
    protected void AddRises(Observable<double> number) => Add(number.Pairwise().Select(change => change.Current - change.Previous));

    /// <inheritdoc cref="AddRises(Observable{double})"/>
    protected void AddRises(Observable<int> number) => AddRises(number.Select(value => (double)value));

    /// <summary>Adds everything by which a number shrinks from now on.</summary>
    protected void AddFalls(Observable<int> number) => AddRises(number.Select(value => -value));

    /// <summary>The progress is what the game says, whatever was saved.</summary>
    protected void Mirror(Observable<double> state) => _running!.Own(state.Where(_ => IsStarted).Subscribe(SetProgress));

    /// <inheritdoc cref="Mirror(Observable{double})"/>
    protected void Mirror(Observable<int> state) => Mirror(state.Select(value => (double)value));

    /// <summary>Done as soon as a state is true, even if it already is.</summary>
    protected void Await(Observable<bool> state) => Mirror(state.Where(isSo => isSo).Select(_ => RequiredAmount));
}
