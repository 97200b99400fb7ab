/*
 * Reads four figures from a counter whenever UpdateValues is called, and raises each as text on
 * its own event. It does not poll by itself, so its caller sets the pace.
 */
using System.Globalization;

namespace Playhouse.Gameplay;

/// <summary>Hands what a counter has measured to whoever shows it.</summary>
public sealed class Visualizer : Component
{
    internal ICounterBehaviour _counter = null!;
    internal readonly SceneEvent<string> _currentUpdated = new();
    internal readonly SceneEvent<string> _averageUpdated = new();
    internal readonly SceneEvent<string> _minUpdated = new();
    internal readonly SceneEvent<string> _maxUpdated = new();

    public void UpdateValues()
    {
        Tell(_currentUpdated, _counter.GetCurrent());
        Tell(_averageUpdated, _counter.GetAverage());
        Tell(_minUpdated, _counter.GetMin());
        Tell(_maxUpdated, _counter.GetMax());
    }

    private static void Tell<T>(SceneEvent<string> updated, T value) where T : IFormattable
    {
        // Without listeners no text is made. The invariant culture keeps the decimal point, so
        // 59.5 reads "59.5" whatever the device's language.
        if (updated.Count > 0)
            updated.Raise(value.ToString(null, CultureInfo.InvariantCulture));
    }
}
