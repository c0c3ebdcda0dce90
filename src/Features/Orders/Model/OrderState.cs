namespace Features;

/// <summary>An order that somebody would like to give.</summary>
public sealed class AvailableOrderState
{
    public string RecipeId = "";
    public OrderRequester Requester;

    /// <summary>One of <see cref="CallerNames"/>.</summary>
    public string RequesterName = "";

    /// <summary>How lucky each of its rewards is, from 0 to 100.</summary>
    public List<int> Rewards = [];

    /// <summary>The player lacks the recipe, and an event has pieces of it.</summary>
    public bool IsShowcase;
}

/// <summary>The order that the player has accepted.</summary>
public sealed class CurrentOrderState
{
    public string RecipeId = "";
    public OrderRequester Requester;
    public string RequesterName = "";
    public List<int> Rewards = [];
    public OrderState State = OrderState.WaitingStart;

    /// <summary>Tells the order from all others.</summary>
    public int Number;

    /// <summary>The stage that is being brewed or comes next, counted from 0.</summary>
    public int CurrentStage;

    /// <summary>The reagents of the stages before it are in the vessels already, so that they follow each other by themselves.</summary>
    public int AutoBuildUntil;

    /// <summary>In ticks of universal time.</summary>
    public long StageBegan;

    /// <summary>
    /// What it would have paid when it was last touched, for the case that its recipe goes, or the cellar. Money stays in seconds of income, because the player
    /// may get it on a later level.
    /// </summary>
    public List<Reward> Pay = [];

    /// <summary>What the recipe's level made of the rewards when the order was accepted.</summary>
    public float RewardMultiplier;

    /// <summary>The same for prestige tokens. 0 in an order that was accepted before tokens had a multiplier of their own.</summary>
    public float TokenMultiplier;

    /// <summary>What the order's money was worth when it was done. The income may have changed since.</summary>
    public double MoneyRewardAmount;

    /// <summary>The level on which the order was accepted. On a later one, which earns nothing at first, it pays by the income of the moment.</summary>
    public int MoneyRewardLevel;
}

/// <summary>The numbers are stored.</summary>
public enum OrderState
{
    InProgress = 1,

    /// <summary>The next stage waits for the player, or for reagents.</summary>
    WaitingStart = 2,

    /// <summary>Its pay waits.</summary>
    Completed = 3,
}

/// <summary>Who wants fuel. The numbers are stored.</summary>
public enum OrderRequester { Trucker, Biker, WeirdGuy, Mechanic, Racer, Redneck }

/// <summary>Why a stage began, in the event log's words.</summary>
public enum OrderStageStartReason { manual, auto, offline, gem_skip, ad_skip }
