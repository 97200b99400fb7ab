using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// While an island is open, the corner leads out of it, and not out of the sea. Both buttons look alike: the first one stays for a moment
/// after that, so that a child who taps on and on doesn't fall out of the sea too.
/// </summary>
internal sealed class IslandCornerButton : Component
{
    internal SceneObject _outOfSea = null!;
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
        // It grows only as the scene begins.
        _outOfSea.Get<PopInOnEnable>()?.Enabled = false;
    }

    private void LeadOutOfSea() => Delay(() => Show(isIsland: false), RestSeconds);

    private void Show(bool isIsland)
    {
        _outOfSea.Active = !isIsland;
        _outOfIsland.Active = isIsland;
    }
}
