namespace Playhouse.Games.Planes;

/// <summary>Whether the pilot can eat its object.</summary>
public sealed class PresentEdibility : Component
{
    internal bool IsEdible;
}
