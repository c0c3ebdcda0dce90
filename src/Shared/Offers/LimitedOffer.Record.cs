using System.Globalization;

namespace Shared;

/// <summary>A limited offer that keeps a record of each run: what was bought, what was taken.</summary>
/// <param name="key">Of the record. A key of its own for each offer.</param>
public abstract class LimitedOffer<TRecord>(string name, string key, OfferDesk desk) : LimitedOffer where TRecord : OfferRecord, new()
{
    /// <summary>Runs whose payments may still come.</summary>
    const int MostPast = 4;

    TRecord? _current;

    public override string Name => name;

    protected OfferDesk Desk => desk;

    /// <summary>Of the run that is on, or of the last one. To change it, use <see cref="Note"/> or <see cref="Give"/>.</summary>
    protected TRecord Record { get; private set; } = PrefsManager.GetRecord<TRecord>(key);

    public override TimeSpan Left => HasBegun && desk.Clock.Correct(new(Record.Begun, DateTimeKind.Utc)) + TimeSpan.FromSeconds(Record.Seconds) - desk.Clock.Now is var left
        && left > TimeSpan.Zero ? left : TimeSpan.Zero;

    public override bool WantsAttention => IsOnSale && !Record.WasShown;

    protected bool HasBegun => Record.Begun > 0;

    /// <summary>How long a run lasts that begins now.</summary>
    protected abstract TimeSpan Length { get; }

    public override void Begin()
    {
        var (last, past) = (Record, Record.Past);
        last.Past = [];
        Record = Renew(last);
        Note(record =>
        {
            (record.Begun, record.Seconds) = (desk.Clock.Now.Ticks, Length.TotalSeconds);
            record.Past = last.Begun == 0 ? [] : [.. past.TakeLast(MostPast - 1), Records.ToText(last)];
        });
    }

    internal override void End() => Note(record => record.Seconds = 0);
    internal override void OnShown() => Note(record => record.WasShown = true);

    /// <summary>The record with which the next run begins.</summary>
    protected virtual TRecord Renew(TRecord last) => new();

    /// <summary>The player has paid for something that was on sale in this run, though its time may be over by now.</summary>
    protected abstract void OnBought(TRecord record, Deal deal);

    /// <summary>Goods as the player gets them: for the vault, or for his cars.</summary>
    protected Reward[] Pack(IEnumerable<PackedReward> goods) => Goods.Of(goods, name).For(desk.Collection);

    /// <summary>Something to buy. It remembers its goods and its run, so that a late payment finds both.</summary>
    /// <param name="bundle">Tells it from all else that this offer sells.</param>
    protected Deal Sell(string product, string bundle, Reward[] goods) => new(product, name)
    {
        Seller = name, Offer = name, Bundle = bundle, Rewards = goods, Details = RunOf(Record),
    };

    /// <summary>Gives something for nothing. It is on record before it is seen, and comes whatever becomes of the window.</summary>
    /// <param name="from">Where the goods fly from, one for each.</param>
    /// <param name="note">Notes that it was taken.</param>
    /// <returns>Ends when the player has seen it all.</returns>
    protected Task Give(IReadOnlyList<Reward> goods, IReadOnlyList<Node> from, Action<TRecord> note)
    {
        PrefsManager.Together(() =>
        {
            Giving = Task.WhenAll(Giving.Settle(), desk.Rewards.ApplyRewardsSimultaneously(goods, index => from.ElementAtOrDefault(index) ?? from.LastOrDefault()));
            Note(note);
        });
        return Giving;
    }

    /// <summary>Writes him a letter with what was left over, under the keys of the offer's name.</summary>
    /// <param name="note">Notes that nothing is left.</param>
    protected void Send(IReadOnlyList<Reward> goods, Action<TRecord> note) => PrefsManager.Together(() =>
    {
        if (desk.Letters.Only()?.TryAdd(new($"{name}_{RunOf(Record)}_{Record.Letters + 1}", $"{name}_rest_title", $"{name}_rest_text", goods) { Kind = name }) == true)
            Note(record =>
            {
                record.Letters++;
                note(record);
            });
    });

    protected void Note(Action<TRecord> note)
    {
        note(Record);
        // A past run is saved with the one that is on.
        if (_current is not null)
            return;
        PrefsManager.SetRecord(key, Record);
        TellChanged();
    }

    /// <summary>A late payment counts in the run in which the player said yes, and changes nothing in this one.</summary>
    protected sealed override void OnSold(Deal deal)
    {
        if (deal.Details == RunOf(Record))
            Note(record => OnBought(record, deal));
        else if (Record.Past.FindIndex(past => RunOf(Records.FromText<TRecord>(past)) == deal.Details) is >= 0 and var run)
            Reopen(run, () => OnBought(Record, deal));
    }

    /// <summary>What an earlier run owes after this comes by letter.</summary>
    void Reopen(int run, Action change)
    {
        _current = Record;
        try
        {
            Record = Records.FromText<TRecord>(_current.Past[run]);
            change();
            Settle();
            _current.Past[run] = Records.ToText(Record);
        }
        finally
        {
            (Record, _current) = (_current, null);
        }
        Note(_ => { });
    }

    static string RunOf(TRecord record) => record.Begun.ToString(CultureInfo.InvariantCulture);
}

/// <summary>What every offer remembers of a run.</summary>
public abstract class OfferRecord
{
    /// <summary>In universal time, in ticks. None: there never was one.</summary>
    public long Begun;

    public double Seconds;
    public bool WasShown;

    /// <summary>Written about what was left over.</summary>
    public int Letters;

    /// <summary>The records of the runs before, the latest last.</summary>
    public List<string> Past = [];
}

/// <summary>What every offer needs.</summary>
public sealed record OfferDesk(FairClock Clock, RewardService Rewards, MRemoteConfig Remote, CollectionChoice Collection, IEnumerable<ILocalLetters> Letters);
