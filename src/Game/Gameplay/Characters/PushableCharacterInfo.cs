using Engine;
using R3;

namespace Game;

/// <summary>Somebody who hurries for a while when the player taps him.</summary>
public sealed class PushableCharacterInfo(CharacterInfo character) : BaseInfo<PushableCharacterInfo>
{
    const float Speed = 1.5f, Duration = 5;

    readonly Subject<PushableCharacterInfo> _pushing = new();
    QuestEvents _events;
    bool _isActive;

    public CharacterInfo CharacterInfo => character;

    /// <summary>Every push, for sounds, sparks and all that count them.</summary>
    public Observable<PushableCharacterInfo> Pushing => _pushing;

    public void Construct(QuestEvents events) => _events = events;

    /// <summary>He throws up his arms in any case; he gets faster only if he walks and doesn't hurry yet.</summary>
    public void InvokePush()
    {
        _pushing.OnNext(this);
        character.Gesture("Push");
        if (!_isActive && character.State.CurrentValue == CharacterState.Walking)
            Hurry().Detach();
        _events.OnCharacterPushed();
    }

    async Task Hurry()
    {
        _isActive = true;
        character.TapSpeedMultiplier.Value = Speed;
        try
        {
            await Wait.Seconds(Duration, Lifetime.Token);
        }
        finally
        {
            character.TapSpeedMultiplier.Value = 1;
            _isActive = false;
        }
    }
}
