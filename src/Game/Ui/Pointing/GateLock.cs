using R3;

namespace Game;

/// <summary>Keeps a button locked until its feature opens. Who taps it meanwhile hears when that will be.</summary>
sealed class GateLock(Button button, FeatureGate gate, Func<string>? tip, Action<bool> showLocked) : Component
{
    void Construct(TipController tips) => button.Pressed += () =>
    {
        if (!gate.IsOpen)
            tips.Refuse(tip?.Invoke() ?? gate.WhenItOpens(), button.Rect);
    };

    protected override void OnCreate() => Own(gate.State.Subscribe(_ =>
    {
        button.Interactable = gate.IsOpen;
        showLocked(!gate.IsOpen);
    }));
}

public static class GateLocks
{
    /// <param name="tip">Says when the feature opens, as a key or as the text itself. Null leaves that to the gate.</param>
    public static RoundButton Behind(this RoundButton button, FeatureGate gate, Func<string>? tip = null)
    {
        button.Node.Add(new GateLock(button, gate, tip, isLocked => button.IsLocked = isLocked));
        return button;
    }

    /// <inheritdoc cref="Behind(RoundButton, FeatureGate, Func{string}?)"/>
    public static BottomTab Behind(this BottomTab tab, FeatureGate gate, Func<string>? tip = null)
    {
        tab.Node.Add(new GateLock(tab, gate, tip, isLocked => tab.IsLocked = isLocked));
        return tab;
    }

    public static string WhenItOpens(this FeatureGate gate) => gate.Business is { } business
        ? "opens_with_business".Localized(gate.Opening!.BusinessLevel, $"{business.Type}".Localized())
        : "opens_later".Localized();
}
