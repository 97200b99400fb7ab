using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells that a paint is chosen by a child who has yet to see how the game goes.</summary>
internal sealed class StartFingerHint : Component
{
    /// <summary>Permits once the child has seen it.</summary>
    internal IFilterBehaviour _tutorialStatus = null!;

    /// <summary>Without one the hint is always on.</summary>
    internal IFilterBehaviour? _activeStatus;
    internal readonly SceneEvent _tutorialComplete = new();

    /// <param name="identifiers">Of any paint.</param>
    public void PaintButtonPressed(int[] identifiers)
    {
        if (!_tutorialStatus.IsPermitted() && _activeStatus.Permits())
            _tutorialComplete.Raise();
    }
}
