using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Clouds drift to the left and come back from the right, for ever.</summary>
internal sealed class MoveCloud : SoleComponent<MoveCloud>
{
    /// <summary>
    /// The clouds turn round at this x in the world. Place their parent at the left edge, so that all drift at one speed from the start.
    /// </summary>
    public const float Edge = 16;

    internal Transform[] clouds = [];

    private const float SecondsPerUnit = 2;

    private readonly List<Tween> _delayedLoops = [];

    protected override void OnWake() => PublishIfFirst();

    public void FirstMove()
    {
        SceneObject.Active = true;
        _delayedLoops.ForEach(static loop => loop.Kill());
        _delayedLoops.Clear();
        foreach (var cloud in clouds)
        {
            var way = cloud.LocalPosition.X > 0 ? cloud.LocalPosition.X : MathF.Abs(cloud.Position.X + Edge);
            Drift(cloud, way);
            _delayedLoops.Add(Tweens.Call(way * SecondsPerUnit, () => Loop(cloud)).InRealTime().BoundTo(this));
        }
    }

    private static void Loop(Transform cloud)
    {
        cloud.Position = cloud.Position.WithX(Edge);
        Drift(cloud, 2 * Edge).Endless();
    }

    private static Tween Drift(Transform cloud, float way)
    {
        Tweens.Kill(cloud);
        return cloud.MoveXTo(-Edge, way * SecondsPerUnit).Ease(Ease.Linear);
    }
}
