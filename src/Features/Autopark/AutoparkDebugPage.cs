namespace Features;

sealed class AutoparkDebugPage(
    AutoparkInventory inventory, AutoparkChests chests, AutoparkOnboarding onboarding, TutorialCarBoost boost, CollectionChoice choice, IEnumerable<CarChestShow> shows,
    GameStats stats, MSceneLoader scenes, MUI ui) : IDebugPage
{
    public string Name => "Autopark";

    [DebugAction("Collect cars", "In place of the vault's cards. The level begins anew.")]
    public void CollectCars() => Switch(CollectionKind.Cars);

    [DebugAction("Collect cards", "In place of cars. The level begins anew.")]
    public void CollectCards() => Switch(CollectionKind.Cards);

    [DebugAction("Choose anew", "What lay under the garbage can be chosen once more, after the garbage scene.")]
    public void Forget() => Switch(CollectionKind.Undecided);

    [DebugAction("Open", "Whatever the player has reached.")]
    public void Open() => ui.ShowWindowByFade<AutoparkInventoryScreen>();

    [DebugAction("Open chests")]
    public void OpenChests(int amount) => shows.Only()?.Show(chests.Open(amount), amount).Detach();

    [DebugAction("Give each car", "So many of it: the car, and copies.")]
    public void GiveAll(int copies)
    {
        foreach (var car in inventory.Cars)
            chests.Give(car, copies);
    }

    [DebugAction("Give parts")]
    public void GiveParts(int amount) => stats.Get(RewardId.CurrencyAutoparkParts).Add(amount);

    [DebugAction("Skip the lessons")]
    public void SkipLessons() => onboarding.Reach(AutoparkOnboardingStep.UpgradePassed);

    [DebugAction("Call Rusty 67", "She is the next to come.")]
    public void CallRusty() => boost.Call();

    void Switch(CollectionKind kind)
    {
        choice.Decide(kind);
        PrefsManager.ForceSave();
        scenes.ReloadLevel();
    }
}
