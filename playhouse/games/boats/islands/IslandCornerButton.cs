using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>While an island is open, the corner leads out of it, and not out of the sea.</summary>
internal sealed class IslandCornerButton : Component
{
    internal SceneObject _toHarbor = null!;
    internal SceneObject _toMenu = null!;
    internal SceneObject _outOfIsland = null!;

    protected override void OnWake() => _outOfIsland.Active = false;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Island.onOpenAction, LeadOutOfIsland);
        ListenUntilDisabled(Island.onCloseAction, LeadOutOfSea);
    }

    /// <summary>It goes as soon as an island is opened: a child who taps on beside that one's picture would hit it.</summary>
    protected override void OnFrame()
    {
        if (!Island.IsSeaSeen)
            _toMenu.Active = false;
    }

    private void LeadOutOfIsland()
    {
        _toHarbor.Active = false;
        // It grows only as the scene begins.
        _toHarbor.Get<PopInOnEnable>()?.Enabled = false;
        _outOfIsland.Active = true;
    }

    private void LeadOutOfSea()
    {
        _outOfIsland.Active = false;
        _toHarbor.Active = _toMenu.Active = true;
    }
}
