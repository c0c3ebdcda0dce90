namespace Events;

/// <summary>People come forward in pairs: one is photographed, twice, and the other one says how.</summary>
/// <param name="queue">The front first.</param>
/// <param name="exits">Where the two go afterwards, before they stand in line again.</param>
sealed class PhotoZoneIdleActivity(StationType business, IReadOnlyList<PersonLook> people, IReadOnlyList<Pose> queue,
    Pose pose, Pose photo, (Pose Poser, Pose Photographer) exits)
    : LevelEventIdleActivity(business)
{
    protected override async Task StartIdleActivity(CancellationToken token)
    {
        var line = new WaitingLine(people.Select((look, number) => Add(look, queue[number])), ToWorld(queue));
        while (true)
        {
            var (poser, photographer) = (line.Next(), line.Next());
            await Task.WhenAll(poser.StrollTo(ToWorld(pose), token), photographer.StrollTo(ToWorld(photo), token));
            for (var picture = 0; picture < 2; picture++)
            {
                Act(poser, "Pose", ways: 3);
                await Wait.Seconds(1, token);
                await photographer.TakePhoto(token);
                await Wait.Seconds(2, token);
            }
            await Task.WhenAll(poser.StrollTo(ToWorld(exits.Poser), token), photographer.StrollTo(ToWorld(exits.Photographer), token));
            line.MoveUp(token);
            await Wait.Seconds(1, token);
        }
    }
}
