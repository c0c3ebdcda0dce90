namespace LiveOps;

public sealed partial class LoginService
{
    /// <summary>
    /// A code with which another machine can go on with this player's game, the same one until he logs out of it.
    /// Null when the backend doesn't answer.
    /// </summary>
    public async Task<string?> GetLinkCodeAsync(byte[] profile)
    {
        if (GetSocialId(LoginType.Code) is { } known) return LinkCode.Format(known);
        var login = new LoginDataDto { Type = LoginType.Code, SocialId = LinkCode.Create() };
        var result = await RunAsync(() => LinkAsync(login, profile));
        return result.IsSuccess ? LinkCode.Format(login.SocialId) : null;
    }

    /// <summary>Finds the saved game behind a code from another machine; the result offers it to take over.</summary>
    public Task<LoginResultDto> EnterLinkCodeAsync(string text, byte[] profile)
    {
        var code = LinkCode.Parse(text);
        var login = new LoginDataDto { Type = LoginType.Code, SocialId = code, CodeCredential = new() { ServerAuthCode = code } };
        return RunAsync(() => LinkAsync(login, profile));
    }
}
