using R3;

namespace Events;

/// <summary>Leads to the event's machine, and says how many turns the player has tokens for.</summary>
sealed class MachineButton(LevelEvents events, MachineDoor door) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.EventMachine;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(events.Here?.Machine?.Coin ?? Icon.Coin, Tones.Gold);
        button.Node.ActiveSelf = door.Machine is not null;
        button.Clicked += door.Open;
        if (door.Machine is { } machine)
            button.Own(machine.Tokens.Balance.Subscribe(tokens => (button.Text, button.Badge.Count) = ($"{tokens}", tokens >= machine.Price ? 1 : 0)));
        return button;
    }
}
