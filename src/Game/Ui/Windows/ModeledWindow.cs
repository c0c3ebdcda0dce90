namespace Game;

/// <summary>A window about something that is said at its opening.</summary>
public abstract class ModeledWindow<TModel> : Window
{
    /// <summary>Belongs to the opening that took place: one that was refused or still waits changes nothing.</summary>
    public TModel Model { get; protected set; }

    public void Open(TModel model) => Ask(model, ContinueOpen);
    public void OpenByFade(TModel model) => Ask(model, ContinueOpenByFade);

    void Ask(TModel model, Action open) => Ask(() =>
    {
        if (!IsOpened.CurrentValue)
            Model = model;
        open();
    });
}
