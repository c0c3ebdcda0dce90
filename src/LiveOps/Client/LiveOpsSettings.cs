namespace LiveOps;

/// <summary>Who plays, in which language, and how the backend knows the game.</summary>
public sealed class LiveOpsSettings
{
    public LiveOpsSettings(string apiKey, string secretKey, Guid userId, string? localization = null)
    {
        ArgumentException.ThrowIfNullOrWhiteSpace(apiKey);
        ArgumentException.ThrowIfNullOrWhiteSpace(secretKey);
        if (userId == Guid.Empty)
            throw new ArgumentException("Invalid userId. Cannot be empty", nameof(userId));
        (ApiKey, SecretKey, UserId) = (apiKey, secretKey, userId);
        SetLocalization(localization);
    }

    public string ApiKey { get; }

    /// <summary>The key by which both sides prove their messages.</summary>
    public string SecretKey { get; }

    public Guid UserId { get; internal set; }
    public string Localization { get; private set; }

    /// <summary>Takes "en" or "en-US"; null is the default.</summary>
    internal void SetLocalization(string? localization)
    {
        localization ??= Languages.Default;
        if (localization.Length == 2)
            localization = localization.ToLowerInvariant();
        if (!Languages.IsValid(localization))
            throw new ArgumentException($"Invalid localization '{localization}'. Required formats: 'en' or 'en-US'", nameof(localization));
        Localization = localization;
    }
}
