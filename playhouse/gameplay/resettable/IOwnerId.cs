namespace Playhouse.Gameplay;

/// <summary>Is found by its id.</summary>
public interface IOwnerId<T>
{
    T Id { get; set; }
}
