using System.Numerics;

namespace Features;

/// <summary>The cards that let operations happen by the road, such as the speed camera.</summary>
sealed class OperationCards(VaultBuffsService vault, VaultDice dice, Portraits pictures, MUI ui) : IOperationCards
{
    static readonly Dictionary<string, VaultStat> Incomes = new()
    {
        [PrefKeys.FlashTrapVaultCard] = VaultStats.FlashTrapIncome, [PrefKeys.SpaceInvadersVaultCard] = VaultStats.UfoIncome,
    };

    public OperationCard? Find(string key) => vault[key] is { IsOwned: true } card ? new(card.Level + 1, vault.Stats[Incomes[key]], pictures.Of(card)) : null;

    public bool HasAny => Incomes.Keys.Any(key => vault[key].IsOwned);

    public bool CanUpgrade(string key) => vault.CanUpgrade(vault[key]);

    public void Show(string key) => ui.ShowModeledWindowByFade<VaultCardPopup, VaultBuff>(vault[key], WindowOpenSource.Manual);

    public bool Doubles(Vector3 car) => dice.Strikes(VaultStats.DoubleIncome, car);
}
