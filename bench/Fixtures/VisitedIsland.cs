using Playhouse.Core;
using Playhouse.Games.Boats;
using Stage;

namespace Bench.Fixtures;

/// <summary>The sea with the boat beside an island with a game.</summary>
internal sealed class VisitedIsland : IDisposable
{
    private const float Arrival = 1;

    /// <summary>More than the crane ever brings up in one game.</summary>
    private const int Blocks = 30;

    private readonly Island _island;

    public VisitedIsland(string name)
    {
        Sea = new BoatsScene(ConstantsBoat.BoatsScene, IslandLists.PortWith(name).World);
        Sea.SetOut();
        _island = Scenes.FindAll<Island>(Search.All).First(island => island.SceneObject.Name.Contains(name));
        BoatDrag.instance!.Transform.SetPositionXY(_island.Transform.Position.X, BoatDrag.instance.yPosition);
        Sea.Play(Arrival);
    }

    public BoatsScene Sea { get; }

    public void Dispose() => Sea.Dispose();

    public void Open()
    {
        _island.Open();
        Sea.PlayUntil(() => Island.opened == _island && !Island.IsChanging);
    }

    /// <summary>Fills quay and deck, on the island with the crane.</summary>
    public void PileUpBlocks()
    {
        if (_island.SceneObject.GetBelow<CraneBlocks>() is not { } pile)
            return;
        var (quay, ship) = (_island.Transform.Position.X, pile.hookDrag.shipContainer.Transform.Position.X);
        float[] stacks = [quay - 2.6f, quay - 1.4f, ship - 1.15f, ship, ship + 1.15f];
        for (var i = 0; i < Blocks; i++)
            pile.CreateBlock(slot: 0).Transform.SetPositionXY(stacks[i % stacks.Length], i / stacks.Length * 1.13f);
        Sea.Play(Arrival);
    }
}
