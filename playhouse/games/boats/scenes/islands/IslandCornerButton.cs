using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// While an island is open, the corner leads out of it, and not out of the sea. Its button looks like the one back to the harbour: it stays
/// for a moment after that, so that a child who taps on and on doesn't fall out of the sea too.
/// </summary>
internal sealed class IslandCornerButton : Component
{
    internal SceneObject[] _outOfSea = [];
    internal SceneObject _outOfIsland = null!;

    private const float RestSeconds = 0.7f;

    protected override void OnWake() => _outOfIsland.Active = false;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Island.onOpenAction, LeadOutOfIsland);
        ListenUntilDisabled(Island.onCloseAction, LeadOutOfSea);
    }

    private void LeadOutOfIsland()
    {
        CancelDelays();
        Show(isIsland: true);
        // They grow only as the scene begins.
        foreach (var button in _outOfSea)
            button.Get<PopInOnEnable>()?.Enabled = false;
    }

    private void LeadOutOfSea() => Delay(() => Show(isIsland: false), RestSeconds);

    private void Show(bool isIsland)
    {
        foreach (var button in _outOfSea)
            button.Active = !isIsland;
        _outOfIsland.Active = isIsland;
    }
}
