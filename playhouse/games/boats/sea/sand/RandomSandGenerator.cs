using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Lays the sandbanks of the sea in another order for each trip.</summary>
[HookOrder(-1)] // Whoever places islands finds them in order.
public sealed class RandomSandGenerator : SoleComponent<RandomSandGenerator>
{
    internal Transform[] _intervalSand = [];

    // Nearer to the ports there is only sand.
    private const float FirstX = 60;
    private const float LastX = 900;

    /// <summary>Places for islands, from the left to the right.</summary>
    public List<Transform> islandSpawns { get; } = [];

    protected override void OnWake()
    {
        Publish();
        if (_intervalSand.Length == 0)
            return;
        float[] places = [.. _intervalSand.Select(bank => bank.Position.X)];
        var banks = new URandom(0, _intervalSand.Length - 1);
        foreach (var x in places)
        {
            var bank = _intervalSand[banks.Next()];
            bank.SetPositionXY(x, bank.Position.Y);
            if (bank.Get<ChangeDecoration>() is not { } decoration)
                continue;
            decoration.Init();
            if (x is < FirstX or > LastX)
                decoration.DisableDecoration();
        }
    }
}
