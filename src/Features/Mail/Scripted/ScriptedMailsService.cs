using R3;

namespace Features;

/// <summary>Writes the letters that remote values describe: each once in the player's life, as soon as its triggers have fired.</summary>
sealed class ScriptedMailsService(
    MRemoteConfig remote, IEnumerable<ITriggers> triggers, LocalLetters mailbox, CollectionChoice collection, AutoparkBalance autopark, Linker level)
{
    readonly Delivered _delivered = PrefsManager.GetRecord<Delivered>(MailKeys.ScriptedMailsDelivered);

    /// <summary>Letters that wait for the next start, whatever happens meanwhile.</summary>
    readonly HashSet<string> _deferred = [];

    public IReadOnlyList<ScriptedMail> AllMails { get; private set; } = [];

    public void Initialize()
    {
        var config = ScriptedMailsConfig.From(remote);
        AllMails = config.Mails;
        mailbox.Revise(ScriptedMail.Kind, id => AllMails.FirstOrDefault(mail => mail.Id == id)?.ToLetter());
        var room = config.DelayedBatchSize > 0 ? config.DelayedBatchSize : int.MaxValue;
        foreach (var mail in DueMails())
            if (mail.DelayedBatch && room-- <= 0)
                _deferred.Add(mail.Id);
            else
                Deliver(mail);
        foreach (var source in triggers)
            level.Own(source.Activated.Subscribe(_ => DeliverDueMails()));
    }

    /// <summary>The letter and the note that it was written are saved in one step.</summary>
    public void Deliver(ScriptedMail mail) => PrefsManager.Together(() =>
    {
        mailbox.TryAdd(mail.ToLetter());
        if (_delivered.Ids.Contains(mail.Id))
            return;
        _delivered.Ids.Add(mail.Id);
        PrefsManager.SetRecord(MailKeys.ScriptedMailsDelivered, _delivered);
    });

    void DeliverDueMails()
    {
        foreach (var mail in DueMails())
            Deliver(mail);
    }

    ScriptedMail[] DueMails() => [.. AllMails.Where(mail => !_delivered.Ids.Contains(mail.Id) && !_deferred.Contains(mail.Id) && mail.IsDue(IsFired))];

    bool IsFired(string trigger) => !(collection.IsCars && autopark.WorkshopMailTriggers.Contains(trigger)) && triggers.Any(source => source.IsTriggered(trigger));

    sealed class Delivered
    {
        public List<string> Ids = [];
    }
}
