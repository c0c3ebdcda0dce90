namespace Events;

/// <summary>Says that the card game is over: Scarlett at her table by night, and an ace that falls from above.</summary>
public sealed class CardMadnessClosingPopup : ClosingPopup
{
    protected override EventDefinition Event => CardMadnessGame.Definition;

    protected override Node Build(Kit kit) => Goodbye(kit, new(Room, "cards_closing", new(0x4A2490, 0x241050), 0x180A3A));

    static ModelView Room() => new(new Node("room") { CardRoom.Curtain(), CardRoom.Table(), Scarlett.AtTable(), Ace.Falling() })
    {
        Pitch = 12, Width = 2.3f, Middle = new(0, 1.46f, 0), IsLively = true,
        Lighting = ClosingTime.Night(new NearLamp(new(.3f, 1.9f, 1.3f), 2.6f, new(2.4f, 1.7f, 1.1f)), new NearLamp(new(-.9f, 1.2f, .8f), 1.8f, new(1.2f, .5f, .9f))),
    };
}
