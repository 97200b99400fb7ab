namespace Playhouse.Games.Boats;

/// <summary>Brings a bird from far away that flies to the island and on.</summary>
public sealed class IslandBird : Component
{
    internal Template[] _templates = [];

    // Units to the left of it.
    private const int NearestStart = 30;
    private const int FarthestStart = 50;

    /// <summary>It moves to the right by this, and the bird with it.</summary>
    private const float Shift = 20;

    private URandom? _rand;

    public Collider? Collider => Get<Collider>();

    protected override void OnStart() => Generate();

    public void Generate()
    {
        if (_templates.Length == 0)
            return;
        var start = Transform.Position - (Chance.Range(NearestStart, FarthestStart), 0, 0);
        _rand ??= new URandom(0, _templates.Length - 1);
        var bird = _templates[_rand.Next()].Make(start, parent: SceneObject);
        bird.Get<IslandBirdMove>()!.target = Transform;
        Transform.Position += (Shift, 0, 0);
    }
}
