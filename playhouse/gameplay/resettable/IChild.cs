namespace Playhouse.Gameplay;

/// <summary>Knows what it belongs to.</summary>
public interface IChild
{
    object? Parent { get; set; }
}
