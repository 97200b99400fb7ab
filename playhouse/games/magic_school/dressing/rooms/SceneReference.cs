namespace Playhouse.Games.Dressing;

/// <summary>A room, and the template that it is made from.</summary>
public sealed record SceneReference(SceneName name, Template asset);
