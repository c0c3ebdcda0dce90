namespace Features;

/// <summary>Where copies of cars become a star: the player puts them into the slots, and there they melt.</summary>
sealed partial class StarSheet : Component
{
    readonly List<AutoparkCar?> _slots = [];
    AutoparkInventory _inventory;
    MAudio _audio;
    AutoparkCar _car;
    bool _isPlaying;

    /// <summary>The sheet was closed, and the car's own may come back.</summary>
    public event Action? Closed;

    /// <summary>A new star has reached its place.</summary>
    public event Action? Landed;

    public bool IsUp { get; private set; }

    void Construct(AutoparkInventory inventory, MAudio audio) => (_inventory, _audio) = (inventory, audio);

    /// <summary>Cars whose copies pay: first those that have some.</summary>
    IReadOnlyList<AutoparkCar> Pool => _inventory.IsOwnStarFodder(_car) ? [_car]
        : [.. _inventory.Cars.Where(car => car.Rarity == _inventory.GetStarFodder(_car) && (car.IsUnlocked || car.Duplicates > 0)).OrderByDescending(car => car.Duplicates > 0)];

    bool IsFull => !_slots.Contains(null);

    /// <summary>What the player taps next: a copy for the empty slot, or the button that makes a star of all copies. None while they melt.</summary>
    public Node? Next => _isPlaying ? null : IsFull ? _add.Node
        : Pool.Index().Where(car => CopiesLeft(car.Item) > 0).Select(car => _pool.Node.Children[car.Index]).FirstOrDefault();

    /// <summary>What is said above a car that stands alone in the pool. Beside several cars, there is no room for an arrow.</summary>
    public IReadOnlyList<Rect> Words => IsFull || Pool.Count > 1 ? [] : [_missing.Rect, _poolTitle.Rect];

    public void Open(AutoparkCar car)
    {
        (_car, IsUp, _isPlaying) = (car, true, false);
        _slots.Clear();
        _slots.AddRange(Enumerable.Repeat<AutoparkCar?>(null, _inventory.GetStarCost(car)));
        Rest();
        Show();
        Rise();
    }

    public void Close()
    {
        if (!IsUp)
            return;
        IsUp = false;
        Sink();
        Closed?.Invoke();
    }

    /// <summary>Puts one more copy of the car into the next slot.</summary>
    internal void Put(AutoparkCar car)
    {
        if (_isPlaying)
            return;
        var slot = _slots.IndexOf(null);
        if (CopiesLeft(car) < 1 || slot < 0)
        {
            Shake(slot < 0 ? _slotGrid.Node : _pool.Node.Children[Pool.Index().First(other => other.Item == car).Index]);
            return;
        }
        _slots[slot] = car;
        Show();
        PlayPut(car, slot);
    }

    /// <summary>Takes the copy out of its slot.</summary>
    internal void TakeBack(int slot)
    {
        if (_isPlaying || _slots[slot] is not { } car)
            return;
        _slots[slot] = null;
        Show();
        PlayTakenBack(car, slot);
    }

    internal void AddStar()
    {
        if (_isPlaying || !IsFull)
            return;
        var (spent, gain) = (_slots.OfType<AutoparkCar>().CountBy(car => car).ToDictionary(), _car.Balance.GetMaxLevel(_car.Stars + 1) - _car.MaxLevel);
        if (_inventory.AddStar(_car, spent) != AutoparkCarStarState.Available)
        {
            Show();
            return;
        }
        _isPlaying = true;
        PlayStar(spent, gain);
    }

    int CopiesLeft(AutoparkCar car) => car.Duplicates - _slots.Count(slot => slot == car);
}
