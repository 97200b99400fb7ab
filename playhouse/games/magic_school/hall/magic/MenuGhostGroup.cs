namespace Playhouse.Games.MagicSchool;

/// <summary>Ghosts that come together.</summary>
public sealed class MenuGhostGroup : Component
{
    internal MenuTouchableGhost[] _ghosts = [];
}
