using System.Globalization;

namespace Shared;

/// <summary>A limited offer that keeps a record of each run: what was bought, what was taken.</summary>
/// <param name="key">Where the record is saved. Each offer has a key of its own.</param>
public abstract class LimitedOffer<TRecord>(string name, string key, OfferDesk desk) : LimitedOffer where TRecord : OfferRecord, new()
{
    /// <summary>How many earlier runs are kept, as their payments may still come.</summary>
    const int MostPast = 4;

    TRecord? _current;

    public override string Name => name;

    protected OfferDesk Desk => desk;

    /// <summary>The record of the current run, or of the last one. To change it, use <see cref="Note"/> or <see cref="Give"/>.</summary>
    protected TRecord Record { get; private set; } = PrefsManager.GetRecord<TRecord>(key);

    public override TimeSpan Left => HasBegun ? desk.Clock.GetLeft(Record.Begun, Record.Seconds.ToLength()) : TimeSpan.Zero;
    public override bool WantsAttention => IsOnSale && !Record.WasShown;

    /// <summary>On sale, and the player knows its window.</summary>
    protected bool IsSeen => IsOnSale && Record.WasShown;

    protected bool HasBegun => Record.Begun > 0;

    /// <summary>The key of the title in the offer's window. Without one, the store says what the product is.</summary>
    protected virtual string Title => "";

    /// <summary>How long a run lasts if it begins now.</summary>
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

    /// <summary>Makes rewards of goods, in the form in which the player uses them: cards for the vault, or parts for his cars.</summary>
    protected Reward[] Pack(IEnumerable<PackedReward> goods) => Goods.Of(goods, name).For(desk.Collection);

    /// <summary>Makes a deal for one of the offer's bundles. It remembers its goods and its run, so that a late payment finds both.</summary>
    /// <param name="bundle">A name that no other bundle of this offer has.</param>
    protected Deal Sell(string product, string bundle, Reward[] goods) => new(product, name)
    {
        Seller = name, Offer = name, Title = Title, Bundle = bundle, Rewards = goods, Details = RunOf(Record),
    };

    /// <summary>Gives the player something for nothing. It is saved before he sees it, and is his even if the window closes.</summary>
    /// <param name="from">Where the goods fly from, one for each.</param>
    /// <param name="note">Writes into the record that it was taken.</param>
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

    /// <summary>Sends the player a letter with what he has earned and not taken. Its texts have keys that begin with the offer's name.</summary>
    /// <param name="note">Writes into the record that nothing is left.</param>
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
        // An earlier run is saved together with the current one, once its change is complete.
        if (_current is not null)
            return;
        PrefsManager.SetRecord(key, Record);
        TellChanged();
    }

    /// <summary>A late payment counts in the run in which the player said yes, and doesn't touch the current one.</summary>
    protected sealed override void OnSold(Deal deal)
    {
        if (deal.Details == RunOf(Record))
            Note(record => OnBought(record, deal));
        else if (Record.Past.FindIndex(past => RunOf(Records.FromText<TRecord>(past)) == deal.Details) is >= 0 and var run)
            Reopen(run, () => OnBought(Record, deal));
    }

    /// <summary>Changes the record of an earlier run. What the player gets for that comes by letter.</summary>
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

/// <summary>What every offer saves about a run.</summary>
public abstract class OfferRecord
{
    /// <summary>When the run began, in universal time and in ticks. 0: the offer never ran.</summary>
    public long Begun;

    public double Seconds;
    public bool WasShown;

    /// <summary>How many letters were written in this run.</summary>
    public int Letters;

    /// <summary>The records of earlier runs, the latest last.</summary>
    public List<string> Past = [];
}

/// <summary>The services that every offer needs.</summary>
public sealed record OfferDesk(
    FairClock Clock, RewardService Rewards, MRemoteConfig Remote, MIAPManager Store, CollectionChoice Collection, IEnumerable<ILocalLetters> Letters);
