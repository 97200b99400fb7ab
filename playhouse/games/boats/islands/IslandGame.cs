namespace Playhouse.Games.Boats;

/// <summary>Switches the pieces of an island's game off while the island is closed, and tells the game when to begin and to end.</summary>
public sealed class IslandGame : Component
{
    internal Island _island = null!;

    /// <summary>
    /// Bodies, touch targets, and whatever notes places of the world on its first frame: that comes when the island first stands open.
    /// </summary>
    internal Component[] _pieces = [];

    /// <summary>The island stands at its full size, and all pieces are awake.</summary>
    internal readonly SceneEvent _onBegin = new();

    /// <summary>The island is about to go back to the horizon. All pieces are still awake.</summary>
    internal readonly SceneEvent _onEnd = new();

    protected override void OnWake()
    {
        Switch(false);
        _island.onOpenComplete.Add(Begin);
        _island.onClose.Add(End);
    }

    private void Begin()
    {
        Switch(true);
        _onBegin.Raise();
    }

    private void End()
    {
        _onEnd.Raise();
        Switch(false);
    }

    private void Switch(bool isOn)
    {
        foreach (var piece in _pieces)
            piece.Alive()?.Enabled = isOn;
    }
}
