namespace Playhouse.Gameplay;

/// <summary>Counts up to a number.</summary>
public interface ICountable : IResettableBehaviour
{
    void SetMaxValue(int maxValue);

    void AddValue(int value);
}
