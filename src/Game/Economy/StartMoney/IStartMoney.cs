namespace Game;

/// <summary>Pays the player a sum on every level, once its first station stands.</summary>
public interface IStartMoney
{
    SafeDouble Amount { get; }
}
