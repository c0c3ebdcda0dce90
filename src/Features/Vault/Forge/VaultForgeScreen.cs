using R3;

namespace Features;

/// <summary>Melts several cards and a blueprint into one card of high rarity.</summary>
sealed partial class VaultForgeScreen : ModeledWindow<VaultBuff>
{
    VaultBuffsService _vault;
    VaultLootShow _loot;
    Portraits _pictures;
    TipController _tips;
    MAudio _audio;
    MUI _ui;
    bool _isForging;

    public override string WindowType => "VaultForgeScreen";
    public override bool IsFullScreen => true;

    public KitButton ForgeButton => _forge;

    void Construct(VaultBuffsService vault, VaultLootShow loot, Portraits pictures, TipController tips, MAudio audio, MUI ui) =>
        (_vault, _loot, _pictures, _tips, _audio, _ui) = (vault, loot, pictures, tips, audio, ui);

    protected override void OnAwakeInner()
    {
        _forge.Clicked += () => Forge().Detach();
        _info.Clicked += () => _ui.ShowModeledWindowByFade<VaultCardPopup, VaultBuff>(Model, WindowOpenSource.Manual);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _isForging = false;
        Show();
        Kindle();
    }

    /// <summary>The player may raise the card in its own window.</summary>
    protected override void SubscribeEvents() => WhileOpen(_vault.Changed.Where(_ => !_isForging).Subscribe(_ => Show()));

    async Task Forge()
    {
        if (_isForging)
            return;
        if (!_vault.CanForge(Model))
        {
            _tips.ShowTip(_vault.GetBlueprints(Model) > 0 ? "vault_forge_parts" : "vault_forge_no_blueprint", _forge.Rect);
            return;
        }
        _isForging = true;
        try
        {
            if (_vault.GetLost(Model) is { Count: > 0 } lost && !await _ui.GetWindow<VaultMeltPopup>().AskAsync(lost, OpenToken))
                return;
            // The card belongs to the player before the fire is seen to take the others.
            var isNew = !Model.IsOwned;
            _vault.Forge(Model);
            await Melt().Wait(OpenToken);
            await _loot.Show(new([new(Model, 1, isNew)], Before: null, IsForged: true));
            Show();
        }
        finally
        {
            _isForging = false;
        }
    }
}
