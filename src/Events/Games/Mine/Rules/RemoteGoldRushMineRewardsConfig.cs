namespace Events;

/// <summary>A server's document that puts something else into single blocks of the game's own mines. It comes in place of one with whole mines.</summary>
sealed class RemoteGoldRushMineRewardsConfig
{
    const int ProjectCodeVersion = 0;

    readonly int _codeVersion = -1;
    readonly List<Mine> _levels = [];

    public bool IsOne => _codeVersion == ProjectCodeVersion;

    /// <summary>By mine and place. A block without one holds nuggets only.</summary>
    public IEnumerable<((int Mine, Cell Place) Block, RewardData? Prize)> Prizes =>
        _levels.SelectMany((mine, number) => mine.Cells.Select(block => ((number, new Cell(block.GridPosition.x, block.GridPosition.y)), block.All.FirstOrDefault())));

    sealed class Mine
    {
        public List<Block> Cells = [];
    }

    sealed class Block
    {
        public Place GridPosition = new();
        public List<RewardData> Rewards = [], GlobalRewards = [];

        public IEnumerable<RewardData> All => Rewards.Concat(GlobalRewards);
    }

    sealed class Place
    {
        public int x = 0, y = 0;
    }
}
