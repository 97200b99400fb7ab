namespace Playhouse.Games.Boats;

/// <summary>Something tall in the sea that flings boats, such as the palm.</summary>
internal sealed class Sling : Component
{
    private static readonly PerRun<List<Sling>> _all = new(static () => []);

    protected override void OnEnable() => _all.Value.Add(this);

    protected override void OnDisable() => _all.Value.Remove(this);

    /// <param name="distance">To either side.</param>
    public static bool IsNear(float x, float distance)
    {
        foreach (var sling in _all.Value)
            if (MathF.Abs(sling.Transform.Position.X - x) < distance)
                return true;
        return false;
    }
}
