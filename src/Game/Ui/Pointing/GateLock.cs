using Engine;
using R3;

namespace Game;

/// <summary>Keeps a button locked until its feature opens. Who taps it meanwhile hears when that will be.</summary>
sealed class GateLock(Button button, Image picture, AnimatableLock padlock, FeatureGate gate, Func<string>? tip) : Component
{
    void Construct(TipController tips) => button.Pressed += () =>
    {
        if (!gate.IsOpen)
            tips.ShowTip(tip?.Invoke() ?? gate.WhenItOpens(), button.Rect);
    };

    protected override void OnCreate() => Own(gate.State.Subscribe(state =>
    {
        (button.Interactable, picture.Alpha) = (gate.IsOpen, gate.IsOpen ? 1 : .45f);
        if (!gate.IsOpen)
            padlock.Show();
        else if (padlock.Node.ActiveSelf)
            padlock.AnimateUnlock();
    }));
}

public static class GateLocks
{
    /// <param name="tip">Says when it opens, by its key or as it stands, where the gate doesn't know.</param>
    public static RoundButton Behind(this RoundButton button, FeatureGate gate, Func<string>? tip = null) => Lock(button, button.Picture, new Kit().AnimatableLock(80), gate, tip);

    /// <inheritdoc cref="Behind(RoundButton, FeatureGate, Func{string}?)"/>
    public static BottomTab Behind(this BottomTab tab, FeatureGate gate, Func<string>? tip = null) =>
        Lock(tab, tab.Picture, new Kit().AnimatableLock(70).At(Corner.Center, 46, 8), gate, tip);

    public static string WhenItOpens(this FeatureGate gate) => gate.Business is { } business
        ? "opens_with_business".Localized(gate.Opening!.BusinessLevel, $"{business.Type}".Localized())
        : "opens_later".Localized();

    static T Lock<T>(T button, Image picture, AnimatableLock padlock, FeatureGate gate, Func<string>? tip) where T : Button
    {
        padlock.Node.ActiveSelf = false;
        button.With(padlock).Node.Add(new GateLock(button, picture, padlock, gate, tip));
        return button;
    }
}
