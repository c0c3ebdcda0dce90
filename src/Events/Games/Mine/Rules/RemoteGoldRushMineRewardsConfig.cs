namespace Events;

/// <summary>A server's document with other rewards for single blocks of the game's own mines. A run can name it in place of a document with whole mines.</summary>
sealed class RemoteGoldRushMineRewardsConfig
{
    const int ProjectCodeVersion = 0;

    readonly int _codeVersion = -1;
    readonly List<Mine> _levels = [];

    public bool IsOne => _codeVersion == ProjectCodeVersion;

    /// <summary>The rewards by mine and place, nuggets among them. They take the place of all that was in the block.</summary>
    public IEnumerable<((int Mine, Cell Place) Block, IEnumerable<RewardData> Rewards)> Blocks =>
        _levels.SelectMany((mine, number) => mine.Cells.Select(block => ((number, new Cell(block.GridPosition.x, block.GridPosition.y)), block.All)));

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
