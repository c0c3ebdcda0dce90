namespace Game;

/// <summary>Puts other rewards in the place of those that can't be given at the moment.</summary>
public interface IRewardInterceptor
{
    /// <summary>The same reward, another one, or null for none.</summary>
    Reward? Replace(Reward reward);
}
