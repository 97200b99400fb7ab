namespace Playhouse.Gameplay;

/// <summary>Passes a whole number on as a float.</summary>
public sealed class CastIntToFloat : Component, IValueSetter<int>
{
    internal readonly SceneEvent<float> _floatValueDispatch = new();

    public void SetValue(int value) => _floatValueDispatch.Raise(value);
}
