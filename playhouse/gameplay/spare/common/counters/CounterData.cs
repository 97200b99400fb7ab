/*
 * Holds a maximum as an asset, which CounterDataSetter hands to a counter.
 */
namespace Playhouse.Gameplay;

public class CounterData : Asset
{
    internal int _maxValue;

    public int MaxValue => _maxValue;
}
