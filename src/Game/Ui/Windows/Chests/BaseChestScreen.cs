using Engine;

namespace Game;

/// <summary>Shows a chest and asks whether the player wants it. Whoever asked closes the screen.</summary>
public abstract class BaseChestScreen<TModel> : ModeledWindow<TModel>
{
    readonly Signal<bool> _result = new();

    protected abstract void ShowChest();
    protected abstract void HideChest();

    /// <summary>The next answer. Closing the screen means no.</summary>
    public Task<bool> OnResultAsync(CancellationToken token) => _result.Wait(token);

    protected void SetResult(bool wantsIt) => _result.Fire(wantsIt);

    protected override void CloseClicked() => SetResult(false);

    protected override void OnOpened()
    {
        base.OnOpened();
        ShowChest();
    }

    protected override void OnClosed()
    {
        HideChest();
        SetResult(false);
    }
}
