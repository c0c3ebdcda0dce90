namespace LiveOps;

public sealed partial class LoginService
{
    /// <summary>A code with which one other machine can soon go on with this game. Null when the backend doesn't answer.</summary>
    public async Task<string?> CreateLinkCodeAsync(byte[] profile) =>
        await api.CreateLinkCodeAsync(profiles.Pack(profile)) is { } code ? LinkCode.Format(code) : null;

    /// <summary>A code that brings the player's game to any machine, until he has the next one. Null when the backend doesn't answer.</summary>
    public async Task<string?> CreateLastingCodeAsync() => await api.CreateLastingCodeAsync() is { } code ? LinkCode.Format(code) : null;

    /// <summary>The player has his new code, so the last one may end. An older backend has ended it already, and refuses this call.</summary>
    public Task ConfirmLastingCodeAsync(string text) => api.ConfirmLastingCodeAsync(LinkCode.Parse(text));

    /// <summary>Spends a code from another machine. With a good one, the first game that the result offers is that machine's.</summary>
    public Task<LoginResultDto> EnterLinkCodeAsync(string text) => RunAsync(() =>
        LinkAsync(new() { Type = LoginType.Code, CodeCredential = new() { ServerAuthCode = LinkCode.Parse(text) } }, profile: null));
}
