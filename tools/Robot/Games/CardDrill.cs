using Engine;
using Events;
using Game;

namespace Robot;

/// <summary>
/// <c>cards [--decks 10000]</c>: plays decks of the card game by their rules alone, and weighs what they pay to players who remember the cards,
/// to those who only guess, and to those who stop early. Now and then the game is closed in the middle of a deck.
/// </summary>
public static class CardDrill
{
    /// <summary>What a piece is worth in gems.</summary>
    static readonly IReadOnlyDictionary<RewardId, double> Worths = new Dictionary<RewardId, double>
    {
        [RewardId.CurrencyGem] = 1, [RewardId.InvestorMoney] = 1.2, [RewardId.CurrencyBourbon] = .14, [RewardId.CurrencyHammer] = 1.5, [RewardId.CurrencyChargingCell] = 2,
        // The card of every third deck takes a place where others have gems, and is meant to be worth as much.
        [RewardId.VaultCardFlashTrap] = 15,
    };

    /// <summary>What a card of the first deck is worth, by the number of rounds that are played.</summary>
    static readonly int[] Cards = [2, 3, 5, 8, 15];

    /// <summary>How far the worth may be from the plan, as whole pieces can't match it exactly.</summary>
    const double Tolerance = .12;

    public static int Report(string[] args)
    {
        var faults = new List<string>();
        foreach (var player in Run(args.Option("--decks", 10_000)))
        {
            Console.WriteLine(player);
            faults.AddRange(player.Faults);
        }
        faults.ForEach(Console.Error.WriteLine);
        return faults.Count == 0 ? 0 : 1;
    }

    public static IReadOnlyList<CardRecord> Run(int decks)
    {
        using var game = new GameHost(new MemoryStore(), seed: 1, modules: GameModules.In(), isWatched: false);
        game.EnterLevel();
        var (remote, collection) = (game.Root!.Get<MRemoteConfig>(), game.Root!.Get<CollectionChoice>());
        return [Play("follows the cards", Cards.Length, follows: true), Play("guesses to the end", Cards.Length, follows: false),
            .. Enumerable.Range(1, 4).Select(rounds => Play($"guesses {rounds}", rounds, follows: false))];

        CardRecord Play(string name, int rounds, bool follows)
        {
            var (random, faults, total) = (new Random(rounds), new List<string>(), 0.0);
            for (var deck = 0; deck < decks / 6; deck++)
            {
                var cards = new CardGame(remote, collection, []);
                cards.Begin();
                if (cards.End([]) is not [])
                    faults.Add($"{name}: paid without a deck");
                cards.Start();
                while (cards.IsStarted && !cards.IsLost && cards.Round < rounds)
                {
                    var dealt = cards.Cards;
                    var card = follows ? dealt.First(card => !CardGame.IsBomb(card)) : dealt[random.Next(dealt.Count)];
                    if (cards.Take(card) == Pick.LastPrize)
                        break;
                    if (random.Next(4) > 0)
                        continue;
                    var (bank, isLost, round) = (string.Join(' ', cards.Bank), cards.IsLost, cards.Round);
                    cards = new(remote, collection, []);
                    if ((string.Join(' ', cards.Bank), cards.IsLost, cards.Round) != (bank, isLost, round))
                        faults.Add($"{name}: had {bank} before the game was closed, and {string.Join(' ', cards.Bank)} after it");
                }
                total += cards.End([]).Sum(prize => Worths[prize.ID] * int.Parse(prize.Amount));
            }
            var planned = follows ? Cards.Sum() : Cards.Take(rounds).Sum() * Math.Pow(2 / 3.0, rounds - 1);
            var record = new CardRecord(name, decks / 6, total / (decks / 6), planned, faults);
            if (Math.Abs(record.Worth / planned - 1) > Tolerance)
                faults.Add($"{name}: a deck pays {record.Worth:F1} gems, and should pay {planned:F1}");
            return record;
        }
    }
}

/// <summary>What decks have paid, on average.</summary>
/// <param name="Worth">What a deck has paid, in gems.</param>
public sealed record CardRecord(string Name, int Decks, double Worth, double Planned, IReadOnlyList<string> Faults)
{
    public override string ToString() => $"{Name,-20}{Decks,6} decks  {Worth,5:F1} gems each, {Planned,5:F1} planned";
}
