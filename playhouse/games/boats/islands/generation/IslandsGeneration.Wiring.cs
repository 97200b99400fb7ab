/*
 * Connects an island to the horizon and the buttons as soon as Place has put it into the scene.
 * Islands with an Island component pass their opening and closing on through _onOpen and _onClose,
 * and switch the spray and close buttons.
 */
namespace Playhouse.Games.Boats;

// What the buttons do while the boat is at an island.
public sealed partial class IslandsGeneration
{
    /// <summary>Raised when an island opens for play.</summary>
    internal readonly SceneEvent _onOpen = new();

    /// <summary>Raised when the island that was open closes.</summary>
    internal readonly SceneEvent _onClose = new();

    internal Button? _closeButton;
    internal Button? _sprayButton;
    internal VisitButton? _openButton;

    private void HandleIsland(SceneObject island)
    {
        SetLinkPosition(island);
        // Only the first match counts: a BigIsland gets no button wiring here, even if it has a
        // MiniGame or Island too.
        if (island.Get<BigIsland>() is { } big)
        {
            // Read by TrySkipPlace at the next spawn, which then stays empty.
            _isBigIsland = big.isBigIsland;
        }
        else if (island.Get<MiniGame>() is { } game)
        {
            game.miniGameIcon = _sprayButton?.SceneObject;
            game.Handle();
        }
        else if (island.Get<Island>() is { } place)
        {
            Handle(place);
        }
    }

    private void SetLinkPosition(SceneObject island)
    {
        if (island.Get<LinkPositionIsland>() is { } link)
        {
            link.target = _horizont;
            link.SetOffsetY();
        }
        else if (island.Get<LinkPositionParallaxFrontIslands>() is { } front)
        {
            front.target = _horizont;
        }
    }

    private void Handle(Island island)
    {
        island.onOpen.Add(_onOpen.Raise);
        island.onClose.Add(_onClose.Raise);
        var area = island.SceneObject.GetBelow<OnBoatDetected>(Search.All);
        var click = island.SceneObject.GetBelow<OnObjectClick>(Search.All);
        // Without both a boat area and something to click, the island only passes its two events
        // on.
        if (area == null || click == null)
            return;
        _openButton?.AddPicture(click);
        // The button fields are read when the event comes, not now.
        area._onBoatEnter.Add(() => Show(_sprayButton, false));
        area._onBoatExit.Add(() => Show(_sprayButton, true));
        island.onOpen.Add(() => Show(_closeButton, true));
        island.onClose.Add(() => Show(_closeButton, false));
    }

    private static void Show(Button? button, bool isShown) => button?.SceneObject.Active = isShown;
}
