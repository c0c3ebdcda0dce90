using MessagePack;

namespace LiveOps;

/// <summary>What the backend answers to every call but the balance download. A member left empty means nothing new.</summary>
[MessagePackObject]
public sealed class ResponseDto : IMessagePackSerializationCallbackReceiver
{
    [Key(0)] public DateTime Timestamp { get; set; }
    [Key(1)] public UserDto? User { get; set; }
    [Key(2)] public List<ResponseError>? Errors { get; set; }

    /// <summary>Empty text: the player is in no server test. Null: nothing new.</summary>
    [Key(3)] public string? ServerAbTest { get; set; }

    [Key(4)] public LoginResultDto? LoginResult { get; set; }
    [Key(5)] public EventContainerDto? EventContainer { get; set; }
    [Key(6)] public LeaderboardContainerDto? LeaderboardContainer { get; set; }
    [Key(7)] public PublicProfileDto? PublicProfile { get; set; }
    [Key(8)] public IReadOnlyList<UserIdentifierDto>? UserIdentifiers { get; set; }
    [Key(9)] public JoinedEventDto? JoinedEvent { get; set; }

    /// <summary>The whole mailbox; replaces what the client has.</summary>
    [Key(10)] public List<MailboxItemDto>? ActiveMailboxItems { get; set; }

    /// <summary>Only the letters that the call changed.</summary>
    [Key(11)] public IReadOnlyList<MailboxItemDto>? UpdatedMailboxItems { get; set; }

    [Key(12)] public UserProfileDto? InitialUserProfile { get; set; }
    [Key(13)] public EventProfileDto? EventProfile { get; set; }
    [Key(15)] public AdSegmentContainerDto? AdSegmentContainer { get; set; }
    [Key(16)] public UserSegmentContainerDto? UserSegmentContainer { get; set; }
    [Key(17)] public StoreTransactionContainerDto? StoreTransactionContainer { get; set; }
    [Key(18)] public UserExperimentContainerDto? ExperimentContainer { get; set; }
    [Key(19)] public UserProfileDto? ForcedUserProfile { get; set; }
    [Key(20)] public SavedGameDto? SavedGame { get; set; }

    [IgnoreMember] public bool HasErrors => Errors is { Count: > 0 };

    public bool HasError(ResponseError error) => Errors?.Contains(error) ?? false;

    void IMessagePackSerializationCallbackReceiver.OnBeforeSerialize()
    {
        if (Timestamp == default)
            throw new InvalidOperationException("ResponseDto.Timestamp was not assigned");
    }

    void IMessagePackSerializationCallbackReceiver.OnAfterDeserialize() { }
}

/// <summary>Why the backend refused a call.</summary>
public enum ResponseError : byte
{
    None, MustBeNotEmpty, InvalidLength, InvalidCharacters, Duplicate, HasAlreadyChanged, NotAvailable,
    InvalidData, NotFound, InvalidCount, NotActive, Outdated,
}

/// <summary>Keeps its part of what the backend answers.</summary>
public interface IBackendRepository
{
    void Update(ResponseDto response);
}
