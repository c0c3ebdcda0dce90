namespace Events;

/// <summary>How the machine of the event works.</summary>
public sealed class MachineRules : Window
{
    EventMachine _machine;

    public override bool Temporary => true;

    void Construct(MachineDoor door) => _machine = door.Machine!;

    protected override Node Build(Kit kit) => kit.Explanation("machine_rules",
        kit.Tip(Icon.Coin, "machine_rules_tokens"),
        kit.Tip(Icon.Gift, _machine is SuctionMachine ? "machine_rules_nose" : "machine_rules_reels"),
        kit.Tip(Icon.Star, _machine is SuctionMachine ? "machine_rules_floor" : "machine_rules_stage"));
}
