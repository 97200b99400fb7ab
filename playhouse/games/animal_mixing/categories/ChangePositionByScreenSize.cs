using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Moves the two sides apart as the screen gets wider: each stands a fifth of the way to its edge.</summary>
internal sealed class ChangePositionByScreenSize : SoleComponent<ChangePositionByScreenSize>
{
    /// <summary>Interface elements at the edges of the screen.</summary>
    internal Transform left = null!;
    internal Transform right = null!;
    internal Transform[] leftSide = [];
    internal Transform[] rightSide = [];

    private const float ShareOfWay = 0.2f;

    protected override void OnWake() => PublishIfFirst();

    protected override void OnStart()
    {
        Place(leftSide, left);
        Place(rightSide, right);
    }

    private static void Place(Transform[] side, Transform edge)
    {
        foreach (var thing in side)
            thing.Position = (ShareOfWay * edge.Position.X, 0);
    }
}
