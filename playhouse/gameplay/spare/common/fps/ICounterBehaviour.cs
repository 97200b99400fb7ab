namespace Playhouse.Gameplay;

/// <summary>Measures something until it is ended.</summary>
public interface ICounterBehaviour
{
    void Begin();

    void End();

    int GetCurrent();

    int GetMin();

    int GetMax();

    float GetAverage();
}
