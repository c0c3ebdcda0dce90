namespace Features;

/// <summary>What the speed camera pays, and the button that sets it up.</summary>
sealed class FlashTrapPopup() : OperationPopup(HeaderLook.Purple)
{
    FlashTrapRun _trap;
    Portraits _pictures;
    VaultBuffsService _vault;

    protected override TimedOperation Operation => _trap;

    void Construct(FlashTrapRun trap, Portraits pictures, VaultBuffsService vault) => (_trap, _pictures, _vault) = (trap, pictures, vault);

    protected override Node Picture(Kit kit) => kit.Icon(_pictures.Of(_vault[PrefKeys.FlashTrapVaultCard]), 520).Node;
}
