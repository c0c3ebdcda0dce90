namespace Events;

/// <summary>The card table as a page.</summary>
sealed class CardMadnessGameScreen : GamePage
{
    protected override SoundRecipe Song => Songs.CardTable;

    public CardTable Table { get; private set; }

    /// <summary>Builds the room and Scarlett.</summary>
    public static object Rehearse() => new[] { CardRoom.Curtain(), CardRoom.Table(), Scarlett.AtTable() };

    protected override Node Build(Kit kit)
    {
        Table = kit.CardTable();
        Time = Table.Timer;
        return kit.GameFrame("card madness", Table.Close, Table.Front, Table.Arrange, Table, kit.VisitingPurse()).Node;
    }

    protected override void OnClosed() => Table.Clear();
}
