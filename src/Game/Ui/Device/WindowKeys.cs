namespace Game;

/// <summary>
/// Keys for the topmost window. Escape, the mouse's back button and the gamepad's right one do what its close button does, Enter does what its main
/// button does, and Space is a tap anywhere, where a window waits for one.
/// </summary>
sealed class WindowKeys(BaseUI ui) : Component
{
    /// <summary>From this order on, a canvas covers all windows.</summary>
    const int Covers = 800;

    /// <summary>What lies over all windows: a commercial, a payment, or what hides the loading of a level.</summary>
    static Canvas? Cover => Runtime.Current.Ui.TopmostAt(Runtime.Current.Screen.Size / 2)?.Node.GetInParents<Canvas>()?.Root is { Order: >= Covers } cover ? cover : null;

    protected override void OnUpdate()
    {
        if (Runtime.Current.Pointers.IsLooking)
            return;
        var input = Runtime.Current.Input;
        if (input.IsPressed(Key.Escape) || input.IsPressed(MouseButton.Back) || input.IsPressed(GamepadButton.East))
            GoBack();
        else if (input.IsPressed(Key.Enter) && Cover is null)
            ui.Confirm();
        else if (input.IsPressed(Key.Space) && Cover is null)
            ui.TapAnywhere();
    }

    void GoBack()
    {
        if (Cover is { } cover)
            cover.Node.All<KitButton>(includeInactive: false).LastOrDefault(static button => button.Node.Name == "Close")?.Click();
        else
            ui.GoBack();
    }
}
