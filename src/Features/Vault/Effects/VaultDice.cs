using System.Numerics;

namespace Features;

/// <summary>Throws for the cards that strike now and then, and shows when one did.</summary>
sealed class VaultDice(VaultBuffsService vault, QuestEvents quests, TimeScaleService time, ICurrentLevel current, IEnumerable<WorldUIService> worldUi, Runtime game)
{
    static readonly Vector3 OverRoof = new(0, 2.6f, 0);

    readonly WorldUIService? _worldUi = worldUi.Only();

    /// <param name="place">Where in the level the strike is shown. None: the caller shows it.</param>
    public bool Strikes(VaultStat stat, Vector3? place = null)
    {
        // Most levels of a card add only some hundredths of a percent.
        if (game.Random.Range(0, 10_000) >= vault.Stats[stat] * 100)
            return false;
        quests.OnBuffActivated();
        if (place is { } here && game.Display.IsWatched && !time.LockStationUI && _worldUi is not { CanShowFX: false })
            Fx.Play(current.Level.Node, Fx.Pop(stat.Icon, 1.5f), here + OverRoof);
        return true;
    }
}
