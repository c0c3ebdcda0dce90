using Engine;
using LiveOps;

// dotnet run -c Release --project tools/LiveOpsBalance -- assets/balance/live-ops [out/balance]
// Checks the documents of events and offers as game and backend will, and shows the calendar that follows from them.
// With a second folder, it writes there what they compile to: each item, and the whole that the backend serves.
if (args is not [var folder, .. { Length: <= 1 } output])
{
    Console.Error.WriteLine("Say which documents to read: assets/balance/live-ops");
    return 1;
}

var now = TimeProvider.System.GetUtcNow().UtcDateTime;
BalanceDocuments documents;
try
{
    documents = BalanceDocuments.Read(folder, now);
}
catch (Exception error) when (error is InvalidDataException or IOException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

var target = output is [var path] ? new DataFolder(path) : null;
foreach (var item in ClientBalanceRaw.ItemNames)
    Write(item, (await documents.LoadAsync($"GameBalance/{item}"))!);
Write("Whole", BalanceSerializer.Serialize(documents.Balance));

var calendar =
    from settings in documents.Balance.UnifiedBalance!.Event!.GetAllEvents()
    from run in settings.ScheduleItems ?? []
    where run.EndDate > now && run.StartDate < now.AddMonths(1)
    orderby run.StartDate
    select $"{run.StartDate:yyyy-MM-dd HH:mm} to {run.EndDate:MM-dd HH:mm}  {settings.Id}";
Console.WriteLine(string.Join('\n', calendar.Prepend("")));
return 0;

void Write(string name, byte[] data)
{
    target?.Write(name + ".dat", data);
    Console.WriteLine($"{name,-18}{data.Length,7} B");
}
