namespace Events;

/// <summary>How the machine of the event works.</summary>
public sealed class MachineRules : Window
{
    LevelEvent _event;
    EventMachine _machine;

    public override string WindowType => $"{_event.Reported}SlotMachineInfoScreen";
    public override bool Temporary => true;

    void Construct(LevelEvents events, MachineDoor door) => (_event, _machine) = (events.Here!, door.Machine!);

    protected override Node Build(Kit kit) => kit.Explanation("machine_rules",
        kit.Tip(_event.Machine!.Coin, "machine_rules_tokens"),
        kit.Tip(Icon.Gift, _machine is SuctionMachine ? "machine_rules_nose" : "machine_rules_reels"),
        kit.Tip(Icon.Star, _machine is SuctionMachine ? "machine_rules_floor" : "machine_rules_stage"));
}
