using Grpc.Core;
using LiveOps;

namespace Backend;

/// <summary>Answers a player who opens the game, with all that concerns him.</summary>
sealed class Opening(
    Accounts accounts, Devices devices, Profiles profiles, Logins logins, Events events, Letters letters, BalanceCalendar balance)
{
    readonly Callers _newPlayers = new(mostAnHour: 30);

    public void Open(Call call, OpenGameDto request)
    {
        if (request.NetworkVersion != ClientBalanceRaw.NetworkVersion)
            throw new RpcException(new(StatusCode.FailedPrecondition, ""));
        if (accounts.Find(request.ExternalUserId) is not { } player)
        {
            if (!_newPlayers.MayBring(1, call.Caller, call.Now))
                throw new RpcException(new(StatusCode.ResourceExhausted, ""));
            player = accounts.Create(request.ExternalUserId, call.Now);
            devices.Add(player.UsrId, request.DeviceSecret);
        }
        if (devices.Find(player.UsrId, request.DeviceSecret) is not { } device)
        {
            call.Refuse(ResponseError.Duplicate);
            return;
        }

        // A game that only looks in again leaves nothing to write.
        if (request.HasFlag(OpenGameFlags.UpdateLastLogin))
        {
            letters.KeepPrizes(player, call.Now);
            player = accounts.CountLogin(player, call.Now);
        }
        (call.Player, call.Device) = (player, device);
        devices.KeepSignedIn(call);
        devices.SetLanguage(call, request.Localization);

        var version = balance.GetVersion(call.Now);
        var isCurrent = request.BalanceVersion == version.BalanceVersion && request.BalanceHash.AsSpan().SequenceEqual(version.BalanceHash);
        if (!isCurrent)
            call.Announce(HeaderName.UpdatedBalanceVersion, $"{version.BalanceVersion}");
        // A backend within the game has the documents that were there when it was built. Nobody could open such a game again.
        if (call.Caller is not null && version.Platforms?.GetValueOrDefault(request.Platform) is { } needs)
            AnnounceClosing(call, needs, request.BuildVersion);
        accounts.StopOlderGame(call, player.UsrId, request.BuildVersion);

        var response = call.Response;
        events.Finish(call);
        response.EventContainer = events.List(call);
        response.User = call.Player.ToDto();
        response.UserIdentifiers = logins.GetIdentifiers(player.UsrId);
        response.PublicProfile = new() { Data = profiles.GetPublic(player.UsrId) };
        response.EventProfile = new() { UsrId = player.UsrId, Data = profiles.FindEvent(player.UsrId) };
        response.ServerAbTest = "";
        letters.Deliver(call);
        letters.List(call);
        response.UserSegmentContainer = new() { CreatedDateTime = player.Created, PreviousLoginDays = (byte)player.PreviousLoginDays };
        response.StoreTransactionContainer = accounts.GetTransactions(player.UsrId);
        response.ExperimentContainer = accounts.GetExperiments(player.UsrId);
        response.SavedGame = profiles.Describe(call);
        if (request.IsInitial && request.IsNewUser)
            response.InitialUserProfile = profiles.GetSavedGame(player.UsrId);
    }

    /// <summary>Each game that hears of it stops until its next start, and then asks anew.</summary>
    static void AnnounceClosing(Call call, PlatformVersionDetail needs, Version? build)
    {
        if (build < needs.MinBuildVersion)
            call.Announce(HeaderName.ForcedApplicationUpdate, $"{needs.MinBuildVersion}");
        if (needs.IsTechWorks)
            call.Announce(HeaderName.TechWorks, "True");
        if (needs.IsGameLocked)
            call.Announce(HeaderName.GameLocked, "True");
    }
}
