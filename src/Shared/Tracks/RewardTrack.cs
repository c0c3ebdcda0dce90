using R3;

namespace Shared;

/// <summary>
/// A way of steps that pay when a score reaches them: something for everybody, and more for those who have bought a further row. It belongs
/// to one run of an event; whatever it pays is the player's before he sees it.
/// </summary>
/// <param name="key">Where the track is saved. The track of the next run begins anew under the same key.</param>
/// <param name="run">The number that the backend gave the run. 0: there is only one.</param>
public sealed class RewardTrack(string key, int run, IReadOnlyList<TrackStep> steps, RewardService rewards)
{
    readonly Subject<Unit> _changed = new();
    readonly TrackRecord _record = PrefsManager.GetRecord<TrackRecord>(key) is var saved && saved.Run == run ? saved : new() { Run = run };

    /// <summary>Fires when the score has grown, and when something was taken or bought.</summary>
    public Observable<Unit> Changed => _changed;

    public IReadOnlyList<TrackStep> Steps => steps;

    /// <summary>All points that were ever earned, also those that were spent elsewhere.</summary>
    public double Score => _record.Score;

    /// <summary>How many steps the score has reached.</summary>
    public int Reached => steps.Count(step => step.From <= Score);

    /// <summary>The score that the next step takes. After the last one, the player's own score.</summary>
    public double Next => steps.ElementAtOrDefault(Reached)?.From ?? Score;

    public IEnumerable<TrackPlace> Places => steps.SelectMany((step, number) => step.Rewards.Select((_, row) => new TrackPlace(number, row)));
    public IEnumerable<TrackPlace> Ready => Places.Where(place => this[place] == TrackPlaceState.Ready);

    public TrackPlaceState this[TrackPlace place] =>
        _record.Taken.Contains(Code(place)) ? TrackPlaceState.Taken
        : steps[place.Step].From > Score ? TrackPlaceState.Closed
        : !Has(place.Row) ? TrackPlaceState.Locked
        : TrackPlaceState.Ready;

    /// <summary>Whether the player gets the rewards of a row: the first is for everybody, others have to be bought.</summary>
    public bool Has(int row) => row == 0 || _record.Bought.Contains(row);

    public Reward GetReward(TrackPlace place) => steps[place.Step].Rewards[place.Row];

    public void Earn(double amount) => Save(() => _record.Score += amount);

    /// <summary>Keeps the player on the step that he has reached, and as far beyond it, if the steps have other prices than at his last visit.</summary>
    public void KeepStep()
    {
        if (GetStart(_record.Reached) != _record.From)
            Earn(GetStart(_record.Reached) - _record.From);
    }

    /// <summary>Gives the player a further row, with all steps that he has reached and will reach.</summary>
    public void Buy(int row) => Save(() => _record.Bought.Add(row));

    /// <summary>Pays those of the rewards that are ready.</summary>
    /// <param name="from">Where each reward flies from.</param>
    /// <returns>Ends when the player has seen them all.</returns>
    public Task Claim(IEnumerable<TrackPlace> places, Func<TrackPlace, Node?> from)
    {
        TrackPlace[] ready = [.. places.Where(place => this[place] == TrackPlaceState.Ready).Distinct()];
        var show = Task.CompletedTask;
        Save(() =>
        {
            _record.Taken.UnionWith(ready.Select(Code));
            show = rewards.ApplyRewardsSimultaneously([.. ready.Select(GetReward)], index => from(ready[index]));
        });
        return show;
    }

    /// <summary>Marks rewards as taken that the player got in another way, such as with the purchase of their row.</summary>
    public void Note(IEnumerable<TrackPlace> paid) => Save(() => _record.Taken.UnionWith(paid.Select(Code)));

    void Save(Action change)
    {
        PrefsManager.Together(() =>
        {
            change();
            (_record.Reached, _record.From) = (Reached, GetStart(Reached));
            PrefsManager.SetRecord(key, _record);
        });
        _changed.OnNext(default);
    }

    /// <summary>The score that so many steps take.</summary>
    double GetStart(int reached) => steps.Take(reached).LastOrDefault()?.From ?? 0;

    static string Code(TrackPlace place) => $"{place.Step}/{place.Row}";

    sealed class TrackRecord
    {
        public int Run;
        public double Score;

        /// <summary>How many steps the player has reached, and what they took then.</summary>
        public int Reached;
        public double From;
        public HashSet<int> Bought = [];
        public HashSet<string> Taken = [];
    }
}
