namespace Playhouse.Games.AnimalMixing;

/// <summary>Deals heads, bodies and legs anew, so that no two parts meet again that met in the last play or visit.</summary>
internal sealed class CreatureDealer : Component
{
    /// <summary>At least two creatures, each with its parts from top to bottom.</summary>
    internal AnimalGroup[] _creatures = [];

    private static readonly PerRun<string[]> _lastDeal = new(() => []);

    public void Deal()
    {
        do
            Shuffle();
        while (Joints().Intersect(_lastDeal.Value).Any());

        Remember();
        foreach (var creature in _creatures)
            creature.Gather();
    }

    /// <summary>Keeps in mind which parts are together now.</summary>
    public void Remember() => _lastDeal.Value = [.. Joints()];

    private void Shuffle()
    {
        for (var side = 0; side < _creatures[0]._members.Length; side++)
        {
            var parts = _creatures.Select(creature => creature._members[side]).ToList();
            Chance.Shuffle(parts);
            foreach (var (creature, part) in _creatures.Zip(parts))
                creature._members[side] = part;
        }
    }

    private IEnumerable<string> Joints() => _creatures.SelectMany(creature =>
        creature._members.Zip(creature._members.Skip(1), (upper, lower) => $"{upper.SceneObject.Name} on {lower.SceneObject.Name}"));
}
