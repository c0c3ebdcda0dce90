using System.Globalization;
using System.Reflection;
using Art;
using Engine;
using Tuner;

// dotnet run -c Release --project tools/Tuner -- [NAME...] [--save FOLDER]
// Measures the songs and effects of these names, or all of them, and says what is wrong with them. A fault ends the program with an error.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var folder = args is [.., "--save", var last] ? Directory.CreateDirectory(last).FullName : null;
var wanted = folder is null ? args : args[..^2];

SoundRecipe[] songs = [.. Recipes(typeof(Songs))], effects = [.. Recipes(typeof(Effects))];
var unknown = wanted.Except(songs.Concat(effects).Select(recipe => recipe.Name)).ToArray();
if (unknown is not [])
{
    Console.Error.WriteLine($"Nothing is called {string.Join(", ", unknown)}. There are {string.Join(", ", songs.Concat(effects).Select(recipe => recipe.Name))}");
    return 2;
}

Console.WriteLine($"{"",-18} {"LUFS",6} {"s",6} {"<350",6} {"2k-5k",6} {">5k",6}  made in s");
var isOff = false;
// Songs need much memory while they are made.
const int atOnce = 3;
foreach (var reading in songs.Concat(effects).Where(recipe => wanted is [] || wanted.Contains(recipe.Name))
    .AsParallel().AsOrdered().WithDegreeOfParallelism(atOnce).WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(recipe => Reading.Of(recipe, folder)))
{
    Console.WriteLine(reading);
    isOff |= reading.Faults.Any();
}
return isOff ? 1 : 0;

static IEnumerable<SoundRecipe> Recipes(Type library) =>
    library.GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => field.GetValue(null)).OfType<SoundRecipe>();
