namespace Game;

/// <summary>A window that needs a model with its content when it opens.</summary>
public abstract class ModeledWindow<TModel> : Window
{
    /// <summary>The content of the open window. The model of an opening that was refused or still waits isn't here.</summary>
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
