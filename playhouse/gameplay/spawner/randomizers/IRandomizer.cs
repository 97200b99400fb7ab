namespace Playhouse.Gameplay;

/// <summary>Chooses one of several by its index.</summary>
public interface IRandomizer
{
    /// <summary>Tells how many there are.</summary>
    void SetMax(int max);

    /// <summary>An index from 0 up to, but without, the maximum.</summary>
    int GetIndex();
}
