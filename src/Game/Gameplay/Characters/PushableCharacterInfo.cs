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

    /// <summary>Lets the player tap somebody.</summary>
    public static void Add(CharacterInfo character)
    {
        var pushable = new PushableCharacterInfo(character);
        var clickable = new MouseClickableObject(RaycastPriority.Employee);
        clickable.PointerUpped += pushable.InvokePush;
        // Wider than the person, so that fingers hit it.
        foreach (var component in new Component[] { pushable, clickable, new BoxCollider { Center = new(0, .8f, 0), Size = new(1.3f, 1.8f, 1.3f) } })
            character.Node.Add(component);
    }

    /// <summary>The worker throws up his arms in any case. He gets faster only if he walks and doesn't hurry yet.</summary>
    public void InvokePush()
    {
        _pushing.OnNext(this);
        if (character.State.CurrentValue == CharacterState.Sleeping)
            character.Rest();
        Node.Require<Animator>().SetTrigger("Push");
        if (!_isActive && character.State.CurrentValue == CharacterState.Walking)
            Hurry().Detach();
        _events.OnCharacterPushed();
    }

    async Task Hurry()
    {
        character.IsRushing = _isActive = true;
        character.TapSpeedMultiplier.Value = Speed;
        try
        {
            await Wait.Seconds(Duration, Lifetime.Token);
        }
        finally
        {
            character.TapSpeedMultiplier.Value = 1;
            character.IsRushing = _isActive = false;
        }
    }
}
