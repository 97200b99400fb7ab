using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// While an island is open, the corner leads out of it, and not out of the sea. Its button looks like the one back to the harbor: it stays
/// until nobody has tapped it for a moment, so that a child who taps on and on doesn't fall out of the sea too.
/// </summary>
internal sealed class IslandCornerButton : Component
{
    internal SceneObject _toHarbor = null!;
    internal SceneObject _toMenu = null!;
    internal Button _outOfIsland = null!;

    private const float RestSeconds = 0.7f;

    protected override void OnWake()
    {
        _outOfIsland.SceneObject.Active = false;
        _outOfIsland.Clicked.Add(LeadOutOfSea);
    }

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
        CancelDelays();
        _toHarbor.Active = false;
        // It grows only as the scene begins.
        _toHarbor.Get<PopInOnEnable>()?.Enabled = false;
        _outOfIsland.SceneObject.Active = true;
    }

    private void LeadOutOfSea()
    {
        CancelDelays();
        Delay(() =>
        {
            _outOfIsland.SceneObject.Active = false;
            _toHarbor.Active = _toMenu.Active = true;
        }, RestSeconds);
    }
}
