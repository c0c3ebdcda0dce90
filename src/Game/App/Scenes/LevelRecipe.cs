namespace Game;

/// <summary>What a level brings of its own, on the campaign's highway as in an event: its keys, its numbers and its managers.</summary>
public sealed record LevelRecipe
{
    public required LevelKeys Keys { get; init; }
    public required LevelQuestKeys QuestKeys { get; init; }

    /// <summary>As which places the level counts for rewards that can't be given everywhere.</summary>
    public required IReadOnlyList<RewardContext> RewardContexts { get; init; }

    /// <summary>A <see cref="LevelBalanceService"/>.</summary>
    public required Type Balance { get; init; }

    /// <summary>An <see cref="IPriceValueCalculator"/>.</summary>
    public required Type Prices { get; init; }

    /// <summary>An <see cref="IIncomeValueCalculator"/>.</summary>
    public required Type Incomes { get; init; }

    /// <summary>An <see cref="IBuildingGemsPriceCalculator"/>.</summary>
    public required Type GemPrices { get; init; }

    /// <summary>An <see cref="MManagersInventory"/>.</summary>
    public required Type Managers { get; init; }

    /// <summary>An <see cref="IManagerCurrencyProvider"/>.</summary>
    public required Type ManagerCurrency { get; init; }

    /// <summary>An <see cref="IAutomatisationDependentHelper"/>.</summary>
    public required Type Automation { get; init; }

    public required Func<Scope, IManagerLevelCurve> ManagerLevels { get; init; }
    public required Func<Scope, IChestNumbers> Chests { get; init; }

    /// <summary>A <see cref="BaseTutorialService"/>.</summary>
    public required Type Tutorials { get; init; }

    /// <summary>A <see cref="GameScreen"/>.</summary>
    public required Type Screen { get; init; }
}

/// <summary>Makes a level of its recipe.</summary>
public static class LevelRegistration
{
    public static ScopeBuilder AddLevel(this ScopeBuilder services, LevelRecipe own) => services
        .Single(own.Balance, typeof(LevelBalanceService))
        .Single(own.Prices, typeof(IPriceValueCalculator))
        .Single(own.Incomes, typeof(IIncomeValueCalculator))
        .Single(own.GemPrices, typeof(IBuildingGemsPriceCalculator))
        .Single<LevelFacts>(typeof(ILevelFacts))
        .AddLevelState(own.Keys)
        .Single<MIncome>(typeof(ILevelIncome))
        .Single(own.ManagerLevels)
        .Single(own.Chests)
        .Single(own.Managers, typeof(MManagersInventory))
        .Single(own.ManagerCurrency, typeof(IManagerCurrencyProvider))
        .Single(own.Automation, typeof(IAutomatisationDependentHelper))
        .AddLevelQuests(own.QuestKeys)
        .AddInvestor()
        .Single(own.Tutorials, typeof(BaseTutorialService))
        .Instance(new WindowVariant(typeof(GameScreen), own.Screen))
        .Wake(GameplayStep.GameScreen, (MUI ui) => ui.ShowWindow<GameScreen>())
        .Wake(GameplayStep.RewardContext, (RewardContextService rewards) =>
        {
            foreach (var context in own.RewardContexts)
                rewards.OnContextStarted(context);
        });
}
