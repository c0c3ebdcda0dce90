using R3;

namespace Features;

/// <summary>
/// A box of cards lay under the garbage. June shows the workshop to players who keep it, and gives them their first card. Players who have left the
/// first level without the box get both on the next.
/// </summary>
sealed class VaultTutorial(
    BaseTutorialService tutorials, DialogueService dialogues, VaultBuffsService vault, FeatureGates gates, QuestEvents quests, GameStats stats,
    CollectionChoice choice, CollectionFind find, MUI ui)
    : QueuedTutorial(tutorials, VaultKeys.IsVaultTutorialEnded, Urgency.Introduction)
{
    /// <summary>Set as soon as the scene before this lesson begins.</summary>
    static bool IsGarbageGone => PrefsManager.GetBool(PrefKeys.VaultTutorial0Ended);

    public override bool IsNotEnded => base.IsNotEnded && !choice.IsCars;

    /// <summary>A player who has cards knows where they hang. He may have found them while the lesson waited.</summary>
    bool IsKnown => stats.LevelNumber > 0 && vault.Cards.Any(card => card.IsOwned);

    /// <summary>The player has just come to the level.</summary>
    protected override bool IsNews => stats.LevelNumber > 0;

    protected override bool NeedsLateButton => true;

    public override void Subscribe()
    {
        if (IsKnown)
            End();
        else if (stats.LevelNumber > 0 || IsGarbageGone)
            CreateEvent();
        else
            Disposable.Add(quests.CutSceneWatched.Where(_ => IsGarbageGone).Take(1).Subscribe(_ => CreateEvent()));
    }

    protected override void OnEnded() => gates.Of("vault").Open();

    protected override async Task Play(CancellationToken token)
    {
        if (IsKnown)
        {
            End();
            return;
        }
        if (await find.Decide(token) == CollectionKind.Cars)
            return;
        await dialogues.HeroSaysAsync(token, "vault_lesson_1", "vault_lesson_2", "vault_lesson_3");
        gates.Of("vault").Open();
        var guide = Run.Guide(typeof(VaultScreen), typeof(VaultLootScreen), typeof(VaultCardPopup));
        var (workshop, loot, popup) = (ui.GetWindow<VaultScreen>(), ui.GetWindow<VaultLootScreen>(), ui.GetWindow<VaultCardPopup>());
        await guide.LeadAside(GameScreenScrollElementType.Vault, () => workshop.IsOpened.CurrentValue, "vault_hint_button");
        if (!vault.Cards.Any(card => card.IsOwned))
        {
            await guide.Lead(() => workshop.BuyButton.Node, () => vault.Cards.Any(card => card.IsOwned), "vault_hint_free");
            using (guide.Allow(loot.Node))
                await loot.WaitClosed(token);
        }
        var first = vault.Cards.First(card => card.IsOwned);
        End();
        await guide.Lead(() => workshop.Find(first)?.Node, () => popup.IsOpened.CurrentValue);
        await guide.Explain(popup.UpgradeButton.Node, "vault_hint_hammers");
        await guide.LetStay(popup);
        await guide.LetStay(workshop, workshop.InfoButton);
    }
}
