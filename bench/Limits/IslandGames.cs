using Playhouse.Core;
using Playhouse.Games.Boats;
using Stage;

namespace Bench.Limits;

/// <summary>Opens the islands with a game, each on a trip that passes it.</summary>
internal static class IslandGames
{
    private const float Arrival = 1;

    /// <summary>More than the crane ever brings up in one game.</summary>
    private const int Blocks = 30;

    private const float BlockPause = 0.25f;

    /// <summary>The greatest of what is measured at any of them.</summary>
    /// <param name="measure">Gets the sea and a closed island, beside which the boat lies.</param>
    public static double Worst(Func<BoatsScene, Island, double> measure) => Islands.WithGame.Max(name =>
    {
        using var sea = new BoatsScene(ConstantsBoat.BoatsScene, IslandLists.PortWith(name).World);
        sea.SetOut();
        var island = Scenes.FindAll<Island>(Search.All).First(island => island.SceneObject.Name.Contains(name));
        BoatDrag.instance!.Transform.SetPositionXY(island.Transform.Position.X, BoatDrag.instance.yPosition);
        sea.Play(Arrival);
        return measure(sea, island);
    });

    /// <summary>Opens it, and plays until everything there is moves.</summary>
    public static void Open(BoatsScene sea, Island island)
    {
        island.Open();
        sea.PlayUntil(() => Island.opened == island && !Island.IsChanging);
        if (island.SceneObject.GetBelow<CraneBlocks>() is not { } pile)
            return;
        for (var i = 0; i < Blocks; i++)
        {
            pile.CreateBlock().Transform.Position = pile.hookDrag.shipContainer.Transform.Position + (i % 3 - 1, 5);
            sea.Play(BlockPause);
        }
    }
}
