namespace LiveOps;

/// <summary>Who plays, in which language, and how the backend knows the game.</summary>
public interface ILiveOpsSettings
{
    string ApiKey { get; }

    /// <summary>The key by which both sides prove their messages.</summary>
    string SecretKey { get; }

    Guid UserId { get; }
    string Localization { get; }
}
