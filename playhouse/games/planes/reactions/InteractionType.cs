namespace Playhouse.Games.Planes;

/// <summary>Who may eat a thing.</summary>
public enum InteractionType
{
    ByTap = 0,
    ByPlane = 1,
}
