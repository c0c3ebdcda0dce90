using System.Numerics;

namespace Game;

/// <summary>What can be done with a business next. The numbers are those of the windows that belong to it.</summary>
public enum BuildingUIType { None, Unlock, Upgrade, Renovate, ObjectUnlock, UnlockChest, Hire }

/// <summary>The button over a business that shows what can be done with it next, and what it costs.</summary>
public sealed class BuildingUI : Component
{
    const float PopTime = .3f;

    readonly Dictionary<BuildingUIType, Button> _buttons = [];

    public event Action? Clicked;

    /// <summary>What the button shows now; none while it is hidden.</summary>
    public BuildingUIType Type { get; private set; }

    /// <summary>The button that is shown now.</summary>
    public Button? Button => _buttons.GetValueOrDefault(Type);

    /// <param name="trade">The picture that stands for the business until it is built.</param>
    public static BuildingUI Make(Kit kit, Sprite trade)
    {
        var ui = new BuildingUI();
        ui._buttons[BuildingUIType.Unlock] = kit.RoundEventButton(trade, Tones.Green, " ");
        ui._buttons[BuildingUIType.Hire] = kit.RoundEventButton(Icon.Worker, Tones.Sky, " ");
        ui._buttons[BuildingUIType.Renovate] = kit.RoundEventButton(Icon.Hammer, Tones.Gold, " ");
        ui._buttons[BuildingUIType.Upgrade] = kit.UpgradeMark(92);
        var sign = WorldSign.Of(WorldObjectRenderType.StationUpgradeRed);
        foreach (var button in ui._buttons.Values)
        {
            sign.Node.Add(button);
            button.Node.ActiveSelf = false;
            button.Clicked += () => ui.Clicked?.Invoke();
        }
        sign.Node.Add(ui);
        return ui;
    }

    /// <param name="price">Shown where a price helps to plan ahead.</param>
    public void Show(BuildingUIType type, Vector3 place, string price = "")
    {
        Node.Require<WorldSign>().Place = place;
        if (_buttons.GetValueOrDefault(type) is RoundButton priced)
            priced.Text = price;
        if (type == Type)
            return;
        if (_buttons.TryGetValue(Type, out var old))
            old.Node.ActiveSelf = false;
        Type = type;
        if (!_buttons.TryGetValue(type, out var button))
            return;
        button.Node.ActiveSelf = true;
        button.Transform.LocalScale = Vector3.Zero;
        _ = button.ScaleTo(1, PopTime).Ease(Ease.OutBack).Link(button.Node);
    }

    public void Hide() => Show(BuildingUIType.None, Vector3.Zero);
}
