namespace Events;

// Beyond the last level.
partial class UfoPass
{
    /// <summary>As many as there are in their shop; then it has to be filled again.</summary>
    public const int SouvenirsInStock = 10;

    static readonly TimeSpan Refilling = TimeSpan.FromHours(24);

    /// <summary>How many the player has, of this run.</summary>
    public int Souvenirs => PrefsManager.GetInt(UfoKeys.Souvenirs);

    /// <summary>Photos that no level needs any more.</summary>
    public int SparePhotos => Math.Max(0, (int)(Track.Score - Track.Steps[^1].From) - Souvenirs * Numbers.LevelPrice);

    /// <summary>How many souvenirs his photos suffice for.</summary>
    public int Gifts => Math.Min(SparePhotos / Numbers.LevelPrice, SouvenirsInStock - Souvenirs % SouvenirsInStock);

    /// <summary>Until there are souvenirs again.</summary>
    public TimeSpan SouvenirsRest => time.GetLeft(UfoKeys.Rest, Refilling);

    /// <summary>They are sold on the moon.</summary>
    public bool CanTakeSouvenir => IsComplete && Track.Has(1) && SparePhotos >= Numbers.LevelPrice && SouvenirsRest == TimeSpan.Zero;

    /// <summary>The next one: a card for the workshop. The best lies at the bottom of each box.</summary>
    public Reward Souvenir => SouvenirAfter(0);

    /// <param name="others">That come before it.</param>
    public Reward SouvenirAfter(int others) => new(
        ((Souvenirs + others) % SouvenirsInStock + 1) switch { SouvenirsInStock => RewardId.VaultCardRandomEpic, 4 or 7 => RewardId.VaultCardRandomRare, _ => RewardId.VaultCardRandomCommon },
        RewardType.VaultCard, 1, RewardSource.SpaceInvadersEvent);

    /// <returns>Ends with the show.</returns>
    public Task TakeSouvenir(Node? from)
    {
        if (!CanTakeSouvenir)
            return Task.CompletedTask;
        var show = Task.CompletedTask;
        PrefsManager.Together(() =>
        {
            var souvenir = SellSouvenir();
            facts.OnBattlePassEventLevelGot(Definition.Type, Track.Steps.Count + Souvenirs);
            ReportLevel(Track.Steps.Count + Souvenirs, isFree: true, "extra_reward");
            Event.NoteWon([souvenir]);
            show = Desk.Rewards.ApplyRewardsSimultaneously([souvenir], _ => from);
        });
        _changed.OnNext(default);
        return show;
    }

    /// <summary>With the last one, the shop closes until tomorrow.</summary>
    Reward SellSouvenir()
    {
        var souvenir = Souvenir;
        PrefsManager.SetInt(UfoKeys.Souvenirs, Souvenirs + 1);
        if (Souvenirs % SouvenirsInStock == 0)
            time.Begin(UfoKeys.Rest);
        return souvenir;
    }
}
