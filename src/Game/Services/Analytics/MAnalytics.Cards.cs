namespace Game;

public sealed partial class MAnalytics
{
    /// <param name="duplicates">Those that the player has of the manager now.</param>
    public void OnManagerGot(string id, int amount, int duplicates, string source) =>
        Send("got_manager_card", ("manager_card_id", id), ("duplicate_card_count", amount), ("card_balance", duplicates), ("source", source));
}
