namespace Game;

/// <summary>Gives the player a sum on every level, once its first station stands.</summary>
public interface IStartMoney
{
    SafeDouble Amount { get; }
}
