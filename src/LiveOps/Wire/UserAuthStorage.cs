namespace LiveOps;

/// <summary>The token by which the backend knows the player. Safe to use from any thread.</summary>
public sealed class UserAuthStorage
{
    volatile string? _token;

    public string? Token => _token;

    public void UpdateToken(string token)
    {
        ArgumentException.ThrowIfNullOrEmpty(token);
        _token = token;
    }

    public void ResetToken() => _token = null;
}
