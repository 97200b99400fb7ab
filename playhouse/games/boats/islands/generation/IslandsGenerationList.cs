namespace Playhouse.Games.Boats;

/// <summary>The islands on the way to a port.</summary>
public sealed class IslandsGenerationList : Component
{
    internal IslandGenerationParameters[] templates = [];
}
