namespace Playhouse.Gameplay;

/// <summary>Adds up what its filter permits, and tells when it has reached its number.</summary>
public sealed class Counter : Component, ICountable
{
    internal IFilterBehaviour? _changerFilter;

    /// <summary>Raised below the number.</summary>
    internal readonly SceneEvent<int> _valueChanged = new();

    /// <summary>Raised at the number, and with everything that is added later.</summary>
    internal readonly SceneEvent<int> _counted = new();
    internal int _maxValue;

    private int _currentValue;

    public void SetMaxValue(int maxValue) => _maxValue = maxValue;

    public void AddValue(int value)
    {
        if (!_changerFilter.Permits())
            return;
        _currentValue += value;
        (_currentValue < _maxValue ? _valueChanged : _counted).Raise(_currentValue);
    }

    public void ResetToDefault() => _currentValue = 0;
}
