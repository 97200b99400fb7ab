namespace Playhouse.Games.Cooking;

/// <summary>Holds the cone that balls come onto.</summary>
internal sealed class ConeStand : PileStand<Cone>
{
    public Cone Cone => Current;

    private protected override Tween Fetch(SceneObject ball, Vector2 place) => ball.Get<Ball>()!.FlyTo(place);
}
