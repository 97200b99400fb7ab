using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Tells that a paint is chosen by a child who has yet to see how the game goes.</summary>
internal sealed class StartFingerHint : Component
{
    /// <summary>Permits once the child has seen it.</summary>
    internal IFilterBehaviour _tutorialStatus = null!;

    /// <summary>Permits the hint; without a filter it is always on.</summary>
    internal IFilterBehaviour? _activeStatus;
    internal readonly SceneEvent _tutorialComplete = new();

    /// <param name="identifiers">Numbers of the chosen paint.</param>
    public void PaintButtonPressed(int[] identifiers)
    {
        if (!_tutorialStatus.IsPermitted() && _activeStatus.Permits())
            _tutorialComplete.Raise();
    }
}
