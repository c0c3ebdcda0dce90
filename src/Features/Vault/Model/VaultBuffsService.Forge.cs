namespace Features;

// The forge. The best cards come as blueprints, and are made of others.
partial class VaultBuffsService
{
    readonly VaultForgeSavedData _forge = PrefsManager.GetRecord<VaultForgeSavedData>(PrefKeys.VaultForgeSavedDataKey);

    public int GetBlueprints(VaultBuff card) => _forge._savedData.GetValueOrDefault(card.Key);
    public bool IsBlueprintNew(VaultBuff card) => GetBlueprints(card) > 0 && !_forge._viewingData.GetValueOrDefault(card.Key);

    /// <summary>The cards of which one copy each goes into the fire. Empty for a card that isn't forged.</summary>
    public IReadOnlyList<VaultBuff> GetIngredients(VaultBuff card) => [.. VaultContent.Recipes.GetValueOrDefault(card.Key, []).Select(key => this[key])];

    /// <summary>How often the player has cards enough, whatever blueprints he holds.</summary>
    public int GetPossibleForgings(VaultBuff card) =>
        GetIngredients(card).CountBy(part => part).Select(part => part.Key.Copies / part.Value).DefaultIfEmpty().Min();

    /// <summary>Cards of which no copy would be left: the player would lose what they do.</summary>
    public IReadOnlyList<VaultBuff> GetLost(VaultBuff card) =>
        [.. GetIngredients(card).CountBy(part => part).Where(part => part.Key.Level == 0 && part.Key.Copies == part.Value).Select(part => part.Key)];

    public bool CanForge(VaultBuff card) => GetBlueprints(card) > 0 && GetPossibleForgings(card) > 0;

    /// <returns>False when something is missing.</returns>
    public bool Forge(VaultBuff card)
    {
        if (!CanForge(card))
            return false;
        Change(() =>
        {
            foreach (var part in GetIngredients(card))
                part.Melt();
            AddCopy(card);
            AddBlueprints(card, -1);
            _quests.OnCardAdding(1);
            _quests.OnCardForged();
            _quests.OnCardChanged(new(CardFactKind.Vault, card.Key, card.Rarity));
        });
        return true;
    }

    /// <summary>Gives a forged card without a fire: for the debug menu.</summary>
    internal void GiveForged(VaultBuff card, int copies) => Change(() => card.Add(copies));

    void AddBlueprints(VaultBuff card, int amount)
    {
        _forge._savedData[card.Key] = GetBlueprints(card) + amount;
        _forge._viewingData.TryAdd(card.Key, false);
        PrefsManager.SetRecord(PrefKeys.VaultForgeSavedDataKey, _forge);
    }

    void ViewBlueprint(VaultBuff card)
    {
        _forge._viewingData[card.Key] = true;
        PrefsManager.SetRecord(PrefKeys.VaultForgeSavedDataKey, _forge);
    }
}
