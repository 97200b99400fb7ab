namespace Playhouse.Games.Boats;

/// <summary>Birds that fly over their island, one after the other, for as long as it is open.</summary>
public sealed class IslandBird : Component
{
    internal Template[] _templates = [];

    /// <summary>Seconds from one bird to the next.</summary>
    internal float _pause = 4;

    // Units to the left of where a bird flies.
    private const int NearestStart = 30;
    private const int FarthestStart = 50;

    private URandom _rand = null!;
    private IslandBirdMove? _bird;

    public Collider? Collider => Get<Collider>();

    protected override void OnWake()
    {
        _rand = new URandom(0, _templates.Length - 1);
        if (SceneObject.GetAbove<Island>() is not { } island)
            return;
        island.onOpenComplete.Add(Fly);
        island.onClose.Add(Generate);
    }

    protected override void OnStart() => Generate();

    /// <summary>Brings a new bird in place of the last one. It waits out of sight.</summary>
    public void Generate()
    {
        CancelDelays();
        _bird.Alive()?.SceneObject.Destroy();
        if (_templates.Length == 0)
            return;
        var bird = _templates[_rand.Next()].MakeAsleep();
        bird.Active = false;
        SceneObject.Add(bird);
        bird.Transform.LocalPosition = (-Chance.Range(NearestStart, FarthestStart), 0);
        _bird = bird.Get<IslandBirdMove>()!;
        _bird.target = Transform;
        _bird._onHidden.Add(() => Delay(FlyNext, _pause));
    }

    public void Fly()
    {
        if (_bird.Alive() is not { } bird)
            return;
        bird.SceneObject.Active = true;
        bird.isFly = true;
    }

    private void FlyNext()
    {
        Generate();
        Fly();
    }
}
