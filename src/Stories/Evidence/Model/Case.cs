using static Game.PrefKeys;

namespace Stories;

/// <summary>What can be found in a state, in the order of its scenes, and where the save keeps what has become of it.</summary>
/// <param name="OpensAt">So many clues are worth a board.</param>
/// <param name="ProductId">Of its top secret drawers.</param>
public sealed partial record Case(StateName State, int OpensAt, string ProductId, IReadOnlyList<Clue> Clues)
{
    public static readonly IReadOnlyList<Case> All =
    [
        new(StateName.Nevada, OpensAt: 2, "evidence_nevada", NevadaClues)
        {
            FreeRow = NevadaMapBattlePassRewardsKey, EliteRow = NevadaMapBattlePassEliteRewardsKey, PassEnd = EvidenceKeys.NevadaBattlePassLastLevel, Told = OpenedEvidence,
        },
        new(StateName.Oregon, OpensAt: 1, "evidence_oregon", OregonClues)
        {
            FreeRow = OregonMapBattlePassRewardsKey, EliteRow = OregonMapBattlePassEliteRewardsKey, PassEnd = EvidenceKeys.OregonBattlePassLastLevel, Told = OregonMapCollectedRewards,
        },
        new(StateName.California, OpensAt: 1, "evidence_california", CaliforniaClues)
        {
            FreeRow = CaliforniaMapBattlePassRewardsKey, EliteRow = CaliforniaMapBattlePassEliteRewardsKey, PassEnd = EvidenceKeys.CaliforniaBattlePassLastLevel,
            Told = CaliforniaMapCollectedRewards,
        },
    ];

    /// <summary>Which drawers were emptied: those of everybody, and those that are bought.</summary>
    public required string FreeRow { get; init; }
    public required string EliteRow { get; init; }

    /// <summary>The last level on which what was bought stays open.</summary>
    public required string PassEnd { get; init; }

    /// <summary>How many clues the player has been shown.</summary>
    public required string Told { get; init; }

    /// <summary>Of a level, counted through all rounds.</summary>
    public static Case On(int level) => All[(int)Campaign.State(level)];

    /// <summary>For as long as a state lasts at most. After that they are closed again, for the next round.</summary>
    /// <param name="level">On which the top secret drawers were bought.</param>
    public static void OpenSecrets(int level) => PrefsManager.SetInt(On(level).PassEnd, level + Campaign.LevelsInState - 1);
}
