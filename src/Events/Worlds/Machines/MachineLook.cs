namespace Events;

/// <summary>The machine of an event, as the player knows it.</summary>
/// <param name="Name">With "_play" it's the key of what its button says.</param>
/// <param name="Token">What is played for.</param>
/// <param name="Save">The key under which it is saved, marked as <see cref="LevelEventPrefKeyAttribute"/>: it begins anew with the event.</param>
public sealed record MachineLook(string Name, RewardId Token, string Save)
{
    /// <summary>The icon of a token.</summary>
    public Sprite Coin => RewardLooks.Of(Token).Icon;

    /// <summary>It has three of them. All others suck up what lies in them.</summary>
    public bool HasReels { get; init; }

    /// <summary>Acts out what happens.</summary>
    public required Func<EventMachine, MachineStage> Stage { get; init; }

    /// <summary>Looks over the way there. None: it's the face of the event's pass.</summary>
    public Func<ModelView>? Face { get; init; }

    /// <summary>Begins its event's song when it has paid.</summary>
    public required SoundRecipe Tune { get; init; }

    /// <summary>Behind the machine.</summary>
    public required MachineBackdrop Backdrop { get; init; }

    /// <summary>Of what lies before it.</summary>
    public required Tones Panel { get; init; }

    public Tones Bar { get; init; } = Tones.Gold;
}
