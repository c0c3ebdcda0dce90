namespace Events;

// The souvenirs, which the player can take after the last level.
partial class UfoPass
{
    /// <summary>How many souvenirs can be taken until the shop has to be filled again.</summary>
    public const int SouvenirsInStock = 10;

    static readonly TimeSpan Refilling = TimeSpan.FromHours(24);

    /// <summary>How many souvenirs the player has taken in this run.</summary>
    public int Souvenirs => PrefsManager.GetInt(UfoKeys.Souvenirs);

    /// <summary>How many he will have taken when the shop has to be filled again.</summary>
    public int SouvenirsUntilRest => (Souvenirs / SouvenirsInStock + 1) * SouvenirsInStock;

    /// <summary>How many photos are left for souvenirs.</summary>
    public int SparePhotos => Math.Max(0, (int)(Track.Score - Track.Steps[^1].From) - Souvenirs * Numbers.LevelPrice);

    /// <summary>How many souvenirs the player can take now with his photos.</summary>
    public int Gifts => Math.Min(SparePhotos / Numbers.LevelPrice, SouvenirsUntilRest - Souvenirs);

    /// <summary>The time until the shop is filled again.</summary>
    public TimeSpan SouvenirsRest => time.GetLeft(UfoKeys.Rest, Refilling);

    /// <summary>Whether the player can take a souvenir. He needs the moon ticket, since the shop is on the moon.</summary>
    public bool CanTakeSouvenir => IsComplete && Track.Has(1) && SparePhotos >= Numbers.LevelPrice && SouvenirsRest == TimeSpan.Zero;

    /// <summary>The next souvenir: a card for the workshop. The last one before the shop is filled again is the best.</summary>
    public Reward Souvenir => SouvenirAfter(0);

    /// <param name="others">How many other souvenirs are taken before it.</param>
    public Reward SouvenirAfter(int others) => new(
        ((Souvenirs + others) % SouvenirsInStock + 1) switch { SouvenirsInStock => RewardId.VaultCardRandomEpic, 4 or 7 => RewardId.VaultCardRandomRare, _ => RewardId.VaultCardRandomCommon },
        RewardType.VaultCard, 1, RewardSource.SpaceInvadersEvent);

    /// <returns>The task ends with the souvenir's flight.</returns>
    public Task TakeSouvenir(Node? from)
    {
        if (!CanTakeSouvenir)
            return Task.CompletedTask;
        var show = PrefsManager.Together(() =>
        {
            var souvenir = SellSouvenir();
            facts.OnBattlePassEventLevelGot(Definition.Type, Track.Steps.Count + Souvenirs);
            ReportLevel(Track.Steps.Count + Souvenirs, isFree: true, "extra_reward");
            Event.NoteWon([souvenir]);
            return Desk.Rewards.ApplyRewardsSimultaneously([souvenir], _ => from);
        });
        _changed.OnNext(default);
        return show;
    }

    /// <summary>Takes a souvenir. After the last one, the shop is closed for a day.</summary>
    Reward SellSouvenir()
    {
        var souvenir = Souvenir;
        PrefsManager.SetInt(UfoKeys.Souvenirs, Souvenirs + 1);
        if (Souvenirs % SouvenirsInStock == 0)
            time.Begin(UfoKeys.Rest);
        return souvenir;
    }
}
