using LiveOps;

namespace Backend;

/// <summary>
/// Lets a player go on with a game that he saved elsewhere. A login proves that the other account is his, and gives
/// his machine a permit for a few minutes to look at its saved game and to take it over.
/// </summary>
sealed class Logins(Database database, Accounts accounts, Devices devices, Profiles profiles, LinkCodes codes, bool trustsMachineNames)
{
    const int MaxNameLength = 50;
    static readonly TimeSpan PermitLifetime = TimeSpan.FromMinutes(15);

    /// <summary>The caller sends his saved game along, so that the other machine gets the newest.</summary>
    public string CreateLinkCode(Call call, UserProfileDto profile) =>
        profiles.TrySave(call, profile) ? codes.Create(call) : throw new InvalidDataException("A code needs a saved game");

    /// <summary>Other kinds of login would need a service to ask.</summary>
    public void Login(Call call, LoginDataDto? login, UserProfileDto? profile)
    {
        call.Response.LoginResult = new();
        if (login?.Type == LoginType.Code && accounts.Find(codes.Redeem(call, login.CodeCredential?.ServerAuthCode)) is { } owner)
            Offer(call, owner);
        else if (login is { Type: LoginType.Device, SocialId.Length: > 0 and <= MaxNameLength } && trustsMachineNames)
            LoginByName(call, login, profile);
    }

    public void Logout(Call call, LoginDataDto login)
    {
        database.Execute($"DELETE FROM login WHERE type = {login.Type} AND social_id = {login.SocialId} AND usr_id = {call.UsrId}");
        call.Response.UserIdentifiers = GetIdentifiers(call.UsrId);
    }

    public void GetProfile(Call call, Guid externalId)
    {
        call.Response.LoginResult = FindReadable(call, externalId) is { } player ? Hand(player) : new();
        // A player who keeps his own game after that replaces this revision knowingly.
        call.Response.SavedGame = profiles.Describe(call);
    }

    /// <summary>The machine joins the account that was offered. Or the player keeps his game, and the login leads there from now on.</summary>
    public void Restore(Call call, Guid externalId, LoginDataDto? login, OpenGameDto? machine)
    {
        call.Response.LoginResult = new();
        if (FindPermitted(call, externalId) is { } chosen)
        {
            if (accounts.StopOlderGame(call, chosen.UsrId, machine?.BuildVersion))
                return;
            (call.Player, call.Device) = (chosen, devices.Add(chosen.UsrId, machine?.DeviceSecret));
            devices.KeepSignedIn(call);
            call.Response.LoginResult = Hand(chosen);
        }
        else if (externalId == call.Player!.ExternalId)
        {
            database.Execute($"""
                UPDATE login SET usr_id = {call.UsrId} WHERE type = {login?.Type} AND social_id = {login?.SocialId}
                AND usr_id IN (SELECT usr_id FROM permit WHERE device_id = {call.Device.Id} AND expires > {call.Now})
                """);
            call.Response.LoginResult = new() { IsSuccess = true, RestoredUser = new() { ExternalId = externalId } };
        }
        call.Response.User = call.Player.ToDto();
        call.Response.UserIdentifiers = GetIdentifiers(call.UsrId);
    }

    /// <summary>Ends the permit. Until then, a restore whose answer got lost can be made again.</summary>
    public void CompleteRestore(Call call)
    {
        database.Execute($"""
            DELETE FROM permit WHERE usr_id = {call.UsrId} AND device_id IN
                (SELECT device_id FROM device WHERE secret_hash = (SELECT secret_hash FROM device WHERE device_id = {call.Device.Id}))
            """);
        profiles.Take(call);
    }

    public IReadOnlyList<UserIdentifierDto> GetIdentifiers(int usrId) => database.Query(
        $"SELECT type, social_id FROM login WHERE usr_id = {usrId}", row =>
            new UserIdentifierDto { Type = (LoginType)row.GetInt(0), SocialId = row.GetText(1) });

    void LoginByName(Call call, LoginDataDto login, UserProfileDto? profile)
    {
        if (profile is not null && !profiles.TrySave(call, profile))
            return;
        database.Execute($"INSERT OR IGNORE INTO login VALUES ({login.Type}, {login.SocialId}, {call.UsrId})");
        var usrId = database.Find($"SELECT usr_id FROM login WHERE type = {login.Type} AND social_id = {login.SocialId}", row => row.GetInt(0));
        if (usrId == call.UsrId)
            call.Response.LoginResult = new() { IsSuccess = true };
        else
            Offer(call, accounts.Find(usrId)!);
        call.Response.UserIdentifiers = GetIdentifiers(call.UsrId);
    }

    /// <summary>The other account first, then the caller's own.</summary>
    void Offer(Call call, Player other)
    {
        database.Execute($"REPLACE INTO permit VALUES ({call.Device.Id}, {other.UsrId}, {call.Now + PermitLifetime})");
        call.Response.LoginResult = new() { RestorableUsers = [.. new[] { other, call.Player! }.Distinct().Select(Describe)] };
    }

    /// <summary>The account whose game the caller may read: his own, or one for which he has a permit.</summary>
    Player? FindReadable(Call call, Guid externalId) => externalId == call.Player!.ExternalId ? call.Player : FindPermitted(call, externalId);

    Player? FindPermitted(Call call, Guid externalId) =>
        accounts.Find(externalId) is { } player
        && database.Has($"SELECT 1 FROM permit WHERE device_id = {call.Device.Id} AND usr_id = {player.UsrId} AND expires > {call.Now}")
            ? player
            : null;

    LoginResultDto Hand(Player player) => new()
    {
        IsSuccess = true,
        RestoredUser = new()
        {
            ExternalId = player.ExternalId, Profile = profiles.GetSavedGame(player.UsrId),
        },
    };

    RestorableUserDto Describe(Player player) =>
        new() { ExternalId = player.ExternalId, Nick = player.Nick, PublicProfile = profiles.GetPublic(player.UsrId) };
}
