using static Art.AudioEvent;

namespace Art;

partial class Effects
{
    public static SoundRecipe Of(AudioEvent type) => type switch
    {
        InvestorShow => Investor,
        InvestorHide => InvestorLeaves,
        BuildingUpgradeClick => Upgrade,
        BuildingStarUpgrade => Star,
        NewBuildingClick => Unlock,
        ClickUI => Tap,
        BuildingSkinVipClick => Notice,
        BoxClick => Box,
        WorkerSpeedUp => Hurry,
        LevelUpgradePurchase => Purchase,
        GetMoney => Collect,
        GetGem => Gem,
        NewBuildingInstalled => Build,
        GemPanel => GemTouch,
        BuildingSkinApplied => Paint,
        ChestAppeared => ChestArrives,
        ChestLoot => Reward,
        ChallengeEventCompleted => Challenge,

        LootBoxShowNextLoot => Card,
        IAPurchase => Thanks,
        IceCreamNewLevel => Sundae,
        VictorReactionLose => VictorGrumbles,
        VictorReactionWin => VictorCheers,
        StarCitySlotMachineSpinStart => Lever,
        StarCitySlotMachineDrumEnd1 => FirstDrum,
        StarCitySlotMachineDrumEnd2 => SecondDrum,
        StarCitySlotMachineDrumEnd3 => ThirdDrum,
        StarCitySlotMachineRewardGive => Jackpot,

        CardMadnessWinStreakUp => StreakUp,
        CardMadnessWinStreakDown => StreakDown,
        CellDestruction => RockBreaks,
        StrongCellCorruption => RockCracks,
        BonusModeReward => BonusRound,
        VictorParachute => Parachute,
        ParachuteVanished => Puff,
        DiggingDetailFound => Find,

        BoardGameWheelSpin => WheelSpin,
        BoardGameWheelTick => Tick,
        BoardGameCarHop => Landing,
        BoardGamePointsFly => PointsFly,
        BoardGameCheckpointComplete => Checkpoint,
        BoardGameMultiplier => Multiplier,
        BoardGameWaystall => Door,
        BoardGameBigReward => BigReward,
        BoardGameSegmentComplete => Segment,
        BoardGameGrandPrize => GrandPrize,
        BoardGameNotEnoughFuel => EmptyTank,
        BoardGameRoadCarMove => DriveOn,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };
}
