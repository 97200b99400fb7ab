/*
 * Copies the maximum from an asset to a counter, but only when SetValue is called.
 */
namespace Playhouse.Gameplay;

public sealed class CounterDataSetter : Component
{
    internal ICountable _counter = null!;
    internal CounterData _counterData = null!;

    public void SetValue() => _counter.SetMaxValue(_counterData.MaxValue);
}
