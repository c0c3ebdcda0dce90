using LiveOps;
using R3;

namespace Game;

/// <summary>
/// Who the player is to others: his name, his face, and what he is proud of. What he changes counts once the backend has taken it;
/// what it took last is kept, for days on which it doesn't answer.
/// </summary>
public sealed class UserProfileService : IDisposable
{
    readonly GameStats _stats;
    readonly Runtime _game;
    readonly MAnalytics _analytics;
    readonly ReactiveProperty<string> _nick = new(PrefsManager.GetString(PrefKeys.NickName));
    readonly ReactiveProperty<PublicProfile> _public = new(PrefsManager.GetRecord<PublicProfile>(PrefKeys.PublicProfile));
    readonly ReactiveProperty<bool> _isNickChosen = new();
    readonly SemaphoreSlim _turn = new(1, 1);
    LiveOpsProvider? _client;

    public UserProfileService(GameStats stats, Runtime game, MAnalytics analytics, Linker run)
    {
        (_stats, _game, _analytics) = (stats, game, analytics);
        run.Own(stats.LevelIndexChanged.Subscribe(_ => Sync()));
    }

    /// <summary>Empty until the backend has given him one.</summary>
    public ReadOnlyReactiveProperty<string> Nick => _nick;

    public ReadOnlyReactiveProperty<PublicProfile> PublicProfile => _public;

    /// <summary>The backend answers for the player. Without it, nothing of all this can be changed.</summary>
    public bool IsActive => _client is { IsDisposed: false };

    /// <summary>The name is known to be the player's own choice, and not one that the backend made up.</summary>
    public ReadOnlyReactiveProperty<bool> IsNickChosen => _isNickChosen;

    /// <summary>A name can be chosen once.</summary>
    public async Task<NickNameChangeResult> ChangeNickAsync(string nick)
    {
        if (!IsActive)
            return new(ResponseError.NotAvailable);
        var answer = await _client!.Profile.ChangeNickAsync(nick);
        _analytics.OnLiveOpsInteraction("nick", "change", answer.IsSuccess ? "success" : $"{answer.Error}");
        return new(answer.IsSuccess ? ResponseError.None : answer.Error, answer.ErrorDetail ?? "");
    }

    public Task<bool> TryChangeAvatarAsync(string id) => TryChange(profile => profile with { _avt = id });
    public Task<bool> TryChangeFrameAsync(string id) => TryChange(profile => profile with { _frm = id });

    /// <summary>Tells others which badges the player has. The backend hears of them now, or when it answers again.</summary>
    public void SaveEventProfile(EventProfile profile)
    {
        PrefsManager.SetRecord(PrefKeys.EventProfile, profile);
        SendEventProfile();
    }

    /// <summary>The badges of another player. Null when the backend doesn't tell.</summary>
    public async Task<EventProfile?> GetEventProfileAsync(int usrId) =>
        IsActive && await _client!.Profile.GetEventProfileAsync(usrId) is { } profile ? EventProfile.From(profile.Data) : null;

    public void Dispose() => _client?.Users.Changed -= Take;

    internal void Start(LiveOpsProvider client)
    {
        _client = client;
        client.Users.Changed += Take;
        Take();
        Sync();
        SendEventProfile();
    }

    void SendEventProfile()
    {
        if (IsActive && PrefsManager.HasKey(PrefKeys.EventProfile))
            _client!.Profile.SaveEventProfileAsync(Profiles.ToBytes(PrefsManager.GetRecord<EventProfile>(PrefKeys.EventProfile))).Detach();
    }

    void Take()
    {
        var users = _client!.Users;
        if (users.User is { Nick.Length: > 0 } user && user.Nick != _nick.Value)
        {
            PrefsManager.SetString(PrefKeys.NickName, user.Nick);
            _nick.Value = user.Nick;
        }
        _isNickChosen.Value = users.User is { IsNickSet: true };
        if (users.PublicProfileData is { } data)
            Keep(Game.PublicProfile.From(data));
    }

    /// <summary>Level and country follow the player by themselves.</summary>
    void Sync() => TryChange(profile => profile with { _lvl = _stats.LevelNumber, _ctr = _game.Host.Country }).Detach();

    /// <summary>One after the other, lest a change sends back what the one before it has replaced.</summary>
    async Task<bool> TryChange(Func<PublicProfile, PublicProfile> change)
    {
        await _turn.WaitAsync();
        try
        {
            if (!IsActive)
                return false;
            var changed = change(_client!.Users.PublicProfileData is { } data ? Game.PublicProfile.From(data) : _public.Value);
            if (!await _client!.Profile.SavePublicProfileAsync(Profiles.ToBytes(changed)))
                return false;
            Keep(changed);
            return true;
        }
        finally
        {
            _turn.Release();
        }
    }

    void Keep(PublicProfile profile)
    {
        if (profile == _public.Value)
            return;
        PrefsManager.SetRecord(PrefKeys.PublicProfile, profile);
        _public.Value = profile;
    }
}

/// <param name="Result">None: the name is the player's from now on.</param>
/// <param name="Detail">How long a name may be, where that is the trouble.</param>
public sealed record NickNameChangeResult(ResponseError Result, string Detail = "")
{
    public bool IsSuccess => Result == ResponseError.None;
}
