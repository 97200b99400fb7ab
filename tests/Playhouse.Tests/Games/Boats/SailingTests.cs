using Playhouse.Games.Boats;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The base of tests that sail a boat through the whole scene.</summary>
public abstract class SailingTests : GameTests
{
    private protected static BoatDrag Boat => BoatDrag.instance!;

    private protected void SailOut(string boat, IslandType port = IslandType.BoatStandart)
    {
        Open(GlobalSceneManager.Menu);
        ReadyBoat.Choose(boat, port);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(BoatScenes.Sea);
        WaitForBoat();
    }

    private protected void WaitForBoat() => PlayUntil(() => BoatDrag.instance is { isTouchable: true });
}
