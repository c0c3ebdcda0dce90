namespace Events;

/// <summary>The machine of an event, as the player knows it.</summary>
/// <param name="Name">With "_play", it's the key of the text on its button.</param>
/// <param name="Token">What is played for.</param>
/// <param name="Save">The key under which it is saved, marked as <see cref="LevelEventPrefKeyAttribute"/>: it begins anew with the event.</param>
public sealed record MachineLook(string Name, RewardId Token, string Save)
{
    /// <summary>The icon of a token.</summary>
    public Sprite Coin => RewardLooks.Of(Token).Icon;

    /// <summary>Whether the machine has three reels. All others suck up what lies in them.</summary>
    public bool HasReels { get; init; }

    /// <summary>Comes in place of an upgrade when the level has none left. None: the chest that the event's shop gives away.</summary>
    public LootBoxType? Consolation { get; init; }

    /// <summary>The commercial for tokens. In the log, machines that share one are told apart by their event.</summary>
    public RewardedPlacement Commercial { get; init; } = new("lte_slotmachinetokens", AdViewType.SlotMachineOffer);

    /// <summary>Makes the model that acts out the turns.</summary>
    public required Func<EventMachine, MachineStage> Stage { get; init; }

    /// <summary>Looks over the button that leads to the machine. None: the face of the event's pass.</summary>
    public Func<ModelView>? Face { get; init; }

    /// <summary>Played when the machine has paid: the first bar of the event's song.</summary>
    public required SoundRecipe Tune { get; init; }

    /// <summary>Behind the machine.</summary>
    public required MachineBackdrop Backdrop { get; init; }

    /// <summary>The colours of the controls before the machine.</summary>
    public required Tones Panel { get; init; }

    public Tones Bar { get; init; } = Tones.Gold;
}
