namespace Playhouse.Gameplay;

/// <summary>Permits now and then.</summary>
public sealed class RandomFilter : Component, IFilterBehaviour
{
    /// <summary>Permits when a number from 1 to 100 is below it: 50 is 49 times in a hundred, 101 always.</summary>
    internal int _chanceToPermitted = 50;

    public bool IsPermitted() => Chance.Range(1, 101) < _chanceToPermitted;

    public void SetChance(int chance) => _chanceToPermitted = chance;
}
