using LiveOps;

namespace Backend;

/// <summary>Ties logins to accounts, and lets a player go on with a game that he saved on another machine.</summary>
sealed class Logins(Database database, Accounts accounts, Profiles profiles, bool trustsMachineNames)
{
    public void Login(Call call, LoginDataDto login, UserProfileDto? profile)
    {
        var owner = FindOwner(login);
        var isMistyped = login.CodeCredential != null && owner == null;
        if (!IsTrusted(login) || isMistyped)
        {
            call.Response.LoginResult = new();
            return;
        }
        if (profile?.Data is { Length: > 0 } data) profiles.Store(call.UsrId, data);
        if (owner == null) database.Execute($"INSERT INTO login VALUES ({login.Type}, {login.SocialId}, {call.UsrId})");
        call.Response.LoginResult = owner == null || owner.UsrId == call.UsrId
            ? new() { IsSuccess = true }
            : new() { RestorableUsers = [Describe(owner), Describe(call.Player!)] };
        call.Response.UserIdentifiers = GetIdentifiers(call.UsrId);
    }

    public void Logout(Call call, LoginDataDto login)
    {
        database.Execute($"DELETE FROM login WHERE type = {login.Type} AND social_id = {login.SocialId} AND usr_id = {call.UsrId}");
        call.Response.UserIdentifiers = GetIdentifiers(call.UsrId);
    }

    /// <summary>The login decides: it leads to one of its accounts, or is moved to the caller's own.</summary>
    public void Restore(Call call, Guid externalId, LoginDataDto login)
    {
        if (accounts.Find(externalId) is not { } chosen || !IsAllowed(call, chosen, login))
        {
            call.Response.LoginResult = new();
            return;
        }
        database.Execute($"UPDATE login SET usr_id = {chosen.UsrId} WHERE type = {login.Type} AND social_id = {login.SocialId}");
        var savedGame = chosen.UsrId == call.UsrId ? null : profiles.GetSavedGame(chosen.UsrId);
        if (savedGame != null) profiles.Force(chosen.UsrId);
        call.Player = chosen;
        call.Announce(HeaderName.UserToken, accounts.CreateToken(chosen.UsrId, call.Now));
        call.Response.User = chosen.ToDto();
        call.Response.UserIdentifiers = GetIdentifiers(chosen.UsrId);
        call.Response.LoginResult = new()
        {
            IsSuccess = true,
            RestoredUser = new() { ExternalId = externalId, Profile = savedGame == null ? null : new() { Data = savedGame } },
        };
    }

    /// <summary>Only a login tells the external id of an account, and whoever knows it could open the account as well.</summary>
    public void GetProfile(Call call, Guid externalId)
    {
        var savedGame = accounts.Find(externalId) is { } player ? profiles.GetSavedGame(player.UsrId) : null;
        call.Response.LoginResult = savedGame == null
            ? new()
            : new() { IsSuccess = true, RestoredUser = new() { ExternalId = externalId, Profile = new() { Data = savedGame } } };
    }

    public IReadOnlyList<UserIdentifierDto> GetIdentifiers(int usrId) => database.Query(
        $"SELECT type, social_id FROM login WHERE usr_id = {usrId}", row =>
            new UserIdentifierDto { Type = (LoginType)row.GetInt(0), SocialId = row.GetText(1) });

    bool IsAllowed(Call call, Player chosen, LoginDataDto login) =>
        IsTrusted(login) && (chosen.UsrId == call.UsrId || FindOwner(login)?.UsrId == chosen.UsrId);

    /// <summary>A code proves itself, for nobody can guess one. Other kinds of login would need a service to ask.</summary>
    bool IsTrusted(LoginDataDto login) => login.Type switch
    {
        LoginType.Code => LinkCode.IsValid(login.SocialId ?? ""),
        LoginType.Device => trustsMachineNames && !string.IsNullOrEmpty(login.SocialId),
        _ => false,
    };

    Player? FindOwner(LoginDataDto login) => accounts.Find(database.Find(
        $"SELECT usr_id FROM login WHERE type = {login.Type} AND social_id = {login.SocialId}", row => row.GetInt(0)));

    RestorableUserDto Describe(Player player) =>
        new() { ExternalId = player.ExternalId, Nick = player.Nick, PublicProfile = profiles.GetPublic(player.UsrId) };
}
