namespace Playhouse.Games.Planes;

/// <summary>Marks what the pilot notices of a present when it touches him.</summary>
public sealed class SelectAHeroOnTouch : Component;
