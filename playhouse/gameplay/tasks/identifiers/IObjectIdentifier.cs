namespace Playhouse.Gameplay;

/// <summary>Carries the numbers by which tasks, decals and looks find what belongs together.</summary>
public interface IObjectIdentifier
{
    IReadOnlyList<int> Identifiers { get; }
}
