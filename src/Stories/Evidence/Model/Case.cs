using static Game.PrefKeys;

namespace Stories;

/// <summary>The clues of a state, in the order of its scenes, and where their progress is saved.</summary>
/// <param name="OpensAt">How many clues it takes to open the board.</param>
/// <param name="ProductId">The store's product that opens the top secret drawers.</param>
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

    /// <summary>Where the emptied drawers are saved: the free ones, and those that are bought.</summary>
    public required string FreeRow { get; init; }
    public required string EliteRow { get; init; }

    /// <summary>Where the last level is saved on which bought drawers stay open.</summary>
    public required string PassEnd { get; init; }

    /// <summary>Where is saved how many clues the player has been shown.</summary>
    public required string Told { get; init; }

    /// <summary>The case of a level, counted through all rounds.</summary>
    public static Case On(int level) => All[(int)Campaign.State(level)];

    /// <summary>Opens the top secret drawers until the end of the state. In the next round of the campaign they are closed again.</summary>
    /// <param name="level">The level on which they were bought.</param>
    public static void OpenSecrets(int level) => PrefsManager.SetInt(On(level).PassEnd, level + Campaign.LevelsInState - 1);
}
