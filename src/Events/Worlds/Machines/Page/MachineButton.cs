using R3;

namespace Events;

/// <summary>Leads to the event's machine, and says how many tokens the player has.</summary>
sealed class MachineButton(LevelEvents events, MachineDoor door) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.EventMachine;

    public RoundButton Button { get; private set; }

    public RoundButton Build(Kit kit)
    {
        Button = kit.RoundEventButton(events.Here?.Machine?.Coin ?? Icon.Coin, Tones.Gold);
        Button.Node.ActiveSelf = door.Machine is not null;
        Button.Clicked += door.Open;
        if (door.Machine is { } machine)
            Button.Own(machine.Tokens.Balance.Subscribe(tokens => (Button.Text, Button.Badge.Count) = ($"{tokens}", tokens >= machine.Price ? 1 : 0)));
        return Button;
    }
}
