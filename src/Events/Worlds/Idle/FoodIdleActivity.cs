namespace Events;

/// <summary>Guests fetch something to eat, one after the other, and have it at whichever table is free.</summary>
/// <param name="meal">As it is carried, around its middle.</param>
sealed class FoodIdleActivity(StationType business, Prop meal, IReadOnlyList<PersonLook> guests, IReadOnlyList<Pose> orderPoints, IReadOnlyList<Pose> tables)
    : LevelEventIdleActivity(business)
{
    const double ServeTime = 2.5;

    protected override async Task StartIdleActivity(CancellationToken token)
    {
        var seats = new Places(ToWorld(tables));
        SceneCharacter[] people = [.. guests.Select((look, number) => Add(look, tables[number % tables.Count]))];
        Pose[] counter = [.. ToWorld(orderPoints)];
        foreach (var guest in people)
            guest.Carry(meal.Mesh);
        for (var turns = new Turns(people);;)
        {
            var guest = turns.Next();
            var seat = seats.Take(guest);
            guest.CharacterInfo.Style = WalkStyle.Walk;
            await guest.StrollTo(counter.RandomElement(), token);
            await Wait.Seconds(ServeTime, token);
            ReturnToTable(guest, seat, token).Detach();
        }
    }

    static async Task ReturnToTable(SceneCharacter guest, Pose seat, CancellationToken token)
    {
        guest.CharacterInfo.Style = WalkStyle.Carry;
        await guest.StrollTo(seat, token);
        guest.Act("EatPie");
    }
}
