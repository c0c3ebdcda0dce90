using R3;

namespace Events;

/// <summary>Leads to the event's machine, whose face looks over it, and says what a turn costs.</summary>
sealed class MachineButton(LevelEvents events, MachineDoor door) : IMainButton
{
    public KitButton? Button { get; private set; }

    public KitButton? Build(Kit kit)
    {
        if (door.Machine is not { } machine || events.Here is not { Machine: { } look } here)
            return null;
        var news = kit.Badge(size: 66).At(Corner.TopRight, Corner.Center, -16, -16);
        // In an upright window, the face looks over the quests, and not over this button.
        var face = Kit.Make("face", look.Face?.Invoke() ?? here.Pass.Face(), 330, 281).At(Corner.Right, Corner.Left, -30, 20);
        face.Rect.LocalScale = default;
        face.Lies(face => face.Rect.LocalScale = System.Numerics.Vector3.One);
        var price = kit.Amount(look.Coin, "");
        Button = kit.Button(Look.Orange, $"{look.Name}_play", price).Sized(359, 200).With(face, news);
        Button.Clicked += door.Open;
        Button.Own(machine.Tokens.Balance.AsUnitObservable().Merge(machine.Changed).Subscribe(_ =>
        {
            price.Text = $"{machine.Price}";
            // The choice may cost more than the player has. A smaller one is still possible.
            (news.Text, Button.Look) = machine.Tokens.CurrentAmount >= machine.LowestPrice ? ("!", Look.Orange) : ("", Look.Quiet);
        }));
        return Button;
    }
}
