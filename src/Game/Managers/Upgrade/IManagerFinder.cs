namespace Game;

/// <summary>Knows where managers turn up whom the player hasn't found. Whoever hands them out registers it with the level's services.</summary>
public interface IManagerFinder
{
    /// <summary>None for those who don't turn up there, or not now.</summary>
    ManagerCardLead? LeadTo(ManagerCardConfig manager);
}
