namespace Playhouse.Gameplay;

/// <summary>Something that is used again and again, as from a pool: made ready by <see cref="Expose"/>, emptied by disposing it.</summary>
public interface IResettable : IDisposable
{
    void Expose();
}
