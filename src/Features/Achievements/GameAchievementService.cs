using R3;

namespace Features;

/// <summary>Gives badges for what the player does, and keeps those that he shows off. Nothing is ever taken back.</summary>
public sealed class GameAchievementService(UserProfileService profile, MAnalytics analytics, BadgeCounts counts, CollectionChoice collection)
{
    readonly Dictionary<Badge, BadgeCount> _counts = [];
    readonly Progress _progress = PrefsManager.GetRecord<Progress>(AchievementKeys.GameAchievementProgress);
    readonly Subject<Unit> _changed = new();
    readonly Subject<Badge> _earned = new();
    readonly ReactiveProperty<bool> _hasNews = new();

    /// <summary>A badge was earned or looked at, or others are shown off.</summary>
    public Observable<Unit> Changed => _changed;

    /// <summary>A badge was earned just now. Those that turn out to be earned when the game starts aren't reported, unless a finished level has brought them.</summary>
    public Observable<Badge> Earned => _earned;

    /// <summary>There are badges that the player hasn't looked at.</summary>
    public ReadOnlyReactiveProperty<bool> HasNews => _hasNews;

    /// <summary>What other players see of the badges.</summary>
    public EventProfile Profile => new() { _ids = [.. _progress._cmp], _fav = [.. Favorites.Select(badge => badge?.IdOf(TierOf(badge)) ?? 0)] };

    /// <summary>The badges that the player shows off, one of each kind. Null where he has chosen none.</summary>
    public IReadOnlyList<Badge?> Favorites => Badges.InFront(_progress._fav);

    /// <summary>0 for none.</summary>
    public int TierOf(Badge badge) => badge.TierIn(_progress._cmp);

    /// <summary>How far the player has come towards the next tier.</summary>
    public int AmountOf(Badge badge) => _counts[badge].Value();

    /// <summary>The badge has a tier that the player hasn't looked at.</summary>
    public bool IsNew(Badge badge) => _progress._nSn.Exists(badge.Owns);

    public void OnAwake()
    {
        var isFirstTime = !PrefsManager.HasKey(AchievementKeys.GameAchievementProgress);
        foreach (var badge in Badges.All)
        {
            var count = _counts[badge] = badge.Count(counts);
            // What the last level has brought is news, but only once the player can see it.
            if (count.Changes is null && !isFirstTime)
            {
                counts.Events.GameplayStarted.Subscribe(_ => Check(badge, isNews: true));
                continue;
            }
            Check(badge, isNews: false);
            count.Changes?.Subscribe(_ => Check(badge, isNews: true));
        }
        profile.SaveEventProfile(Profile);
        TellNews();
    }

    public void OnSeen(Badge badge)
    {
        if (_progress._nSn.RemoveAll(badge.Owns) > 0)
            Save();
    }

    /// <summary>Shows a badge off in the profile. It takes the place of the other one of its kind.</summary>
    public void ShowOff(Badge badge)
    {
        if (TierOf(badge) == 0 || Favorites.Contains(badge))
            return;
        _progress._fav = [.. Badges.InFront([.. _progress._fav, badge.IdOf(1)]).Select(shown => shown?.IdOf(1) ?? 0)];
        Save();
        profile.SaveEventProfile(Profile);
    }

    /// <summary>Gives all tiers up to this one: a single step of the count can be enough for several.</summary>
    internal void Give(Badge badge, int tier, bool isNews = true)
    {
        var had = TierOf(badge);
        if (tier <= had)
            return;
        for (var next = had + 1; next <= tier; next++)
        {
            _progress._cmp.Add(badge.IdOf(next));
            _progress._nSn.Add(badge.IdOf(next));
            analytics.Send("achievement_unlocked", ("type", $"{badge.Kind}"), ("name", badge.Name), ("level", next), ("runtime", isNews));
        }
        Save();
        if (!isNews)
            return;
        profile.SaveEventProfile(Profile);
        for (var next = had + 1; next <= tier; next++)
            counts.Events.OnAchievementReceived(badge.IdOf(next));
        _earned.OnNext(badge);
    }

    void Check(Badge badge, bool isNews)
    {
        if (!badge.NeedsVault || !collection.IsCars)
            Give(badge, badge.TierAt(AmountOf(badge)), isNews);
    }

    void Save()
    {
        PrefsManager.SetRecord(AchievementKeys.GameAchievementProgress, _progress);
        TellNews();
        _changed.OnNext(Unit.Default);
    }

    void TellNews() => _hasNews.Value = Badges.All.Any(IsNew);

    /// <summary>The tiers that were earned, those among them that are news, and those shown off.</summary>
    sealed class Progress
    {
        public List<int> _cmp = [], _nSn = [], _fav = [];
    }
}
