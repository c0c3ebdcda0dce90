using R3;

namespace Events;

/// <summary>
/// The machine in the middle of an event's level. For tokens it gives money, gems and upgrades, and the more it is played, the better it gets.
/// Whatever it gives is decided and saved before anything moves.
/// </summary>
public abstract class EventMachine(MachineHall hall)
{
    readonly Subject<Unit> _changed = new();

    /// <summary>Raised after a turn or another choice, since both may change the price.</summary>
    public Observable<Unit> Changed => _changed;

    /// <summary>The tokens that turns are paid with.</summary>
    public BalanceProvider Tokens { get; } = hall.Stats.Get(hall.Event.Machine!.Token);

    /// <summary>What the player can choose from: how many things to take, or by how much to multiply a turn.</summary>
    public abstract IReadOnlyList<int> Choices { get; }

    public abstract int Choice { get; set; }

    /// <summary>Tokens that a turn costs now.</summary>
    public abstract int Price { get; }

    /// <summary>The price of the smallest choice.</summary>
    public abstract int LowestPrice { get; }

    public abstract MachineProgress Progress { get; }

    /// <summary>The number of tokens for a commercial, in the small pack and in the large one.</summary>
    public abstract (int Commercial, int SmallPack, int LargePack) Refills { get; }

    /// <summary>Turns played since the player came to the level.</summary>
    public int Turns { get; private set; }

    protected MachineHall Hall => hall;

    protected string Key { get; } = hall.Event.Machine!.Save;

    protected void Save(object record)
    {
        PrefsManager.SetRecord(Key, record);
        _changed.OnNext(default);
    }

    /// <summary>Takes the price, and decides the turn. The prizes are the player's from here on.</summary>
    /// <returns>Null if the player hasn't enough tokens.</returns>
    public MachineTurn? Play() => Tokens.TryPay(Price, null, () =>
    {
        hall.Log.Send("lte_slotmachine_roll", ("id_lte_event", hall.Event.ExternalId), ("liveops_event_id", hall.Event.Run), ("multiplier", Choice), ("slotmachine_level", Progress.Stage));
        var turn = Decide();
        Turns++;
        hall.Rewards.Promise(turn.Prizes);
        return turn;
    });

    /// <summary>Decides what the turn brings, and saves it.</summary>
    protected abstract MachineTurn Decide();

    /// <summary>As many upgrades as the level still has, and a chest in place of each missing one.</summary>
    protected IEnumerable<Reward> Upgrades(int amount)
    {
        var left = Math.Min(amount, hall.Upgrades.UncompletedUpgrades.Count);
        if (left > 0)
            yield return new(RewardId.GlobalUpgradeRandom, RewardType.GlobalUpgrade, left, RewardSource.SlotMachine);
        if (left < amount)
            yield return (hall.Event.Machine!.Consolation ?? hall.Event.FreeChest).AsReward(RewardSource.SlotMachine).WithAmount(amount - left);
    }
}

/// <summary>What a turn has brought.</summary>
public abstract record MachineTurn(IReadOnlyList<Reward> Prizes);

/// <param name="Stage">From 1 on.</param>
/// <param name="Done">How much of what leads to the next stage is done.</param>
/// <param name="Stages">How many there are.</param>
public readonly record struct MachineProgress(int Stage, int Done, int Of, int Stages)
{
    /// <summary>No better stage follows.</summary>
    public bool IsLast => Stage >= Stages;
}

/// <summary>What a machine needs of the game around it.</summary>
public sealed record MachineHall(LevelEvent Event, GameStats Stats, MLevelUpgrades Upgrades, RewardService Rewards, MAnalytics Log);
