namespace Events;

/// <summary>Lets the player choose for how much to play.</summary>
sealed class MachineChoice : Component
{
    readonly EventMachine _machine;
    readonly (int Amount, Button Button, Image Back, Label Text)[] _choices;

    public MachineChoice(Kit kit, EventMachine machine)
    {
        _machine = machine;
        _choices = [.. machine.Choices.Select(amount =>
        {
            var (back, text) = (kit.Surface(Surfaces.ButtonFace(Look.Orange, 42)).Fill(), kit.Value($"x{amount}").Fill());
            return (amount, kit.TapArea().With(back, text), back, text);
        })];
    }

    public event Action? Chosen;

    public void Refresh(bool isFree)
    {
        foreach (var (amount, button, back, text) in _choices)
        {
            var isChosen = amount == _machine.Choice;
            button.Interactable = isFree && !isChosen;
            back.Node.ActiveSelf = isChosen;
            text.Style = isChosen ? Letters.Outlined(70, Look.Orange.Text) : Letters.Outlined(60) with { Color = Color.Hex(0x9CA8D0) };
        }
    }

    protected override void OnCreate()
    {
        const float edge = 10;
        var width = (Rect.Width - 2 * edge) / _choices.Length;
        Node.Add(new Image(Surfaces.Panel(new(0x141C38, 0x232F5A), 50, shadow: false)) { TakesTaps = false });
        foreach (var (i, (amount, button, _, _)) in _choices.Index())
        {
            button.Clicked += () => Choose(amount);
            Node.Add(button.Sized(width, Rect.Height - 2 * edge).At(Corner.Left, edge + i * width).Node);
        }
    }

    void Choose(int amount)
    {
        // What leads to the machine lies where the highest stake is.
        if (Runtime.Current.Pointers.Clicking is { IsHurried: true })
            return;
        _machine.Choice = amount;
        Chosen?.Invoke();
    }
}
