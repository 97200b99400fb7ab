namespace Playhouse.Games.Boats;

// Where it hangs in the scene, and how large it is there.
public sealed partial class ObjectDrag
{
    /// <summary>The depth from which on it would be behind the islands.</summary>
    private const float DeepestZ = 1;
    private const float NearZ = -0.1f;

    /// <summary>The least radius of what a child can touch.</summary>
    private const float Fingertip = 0.6f;
    private const float SmallestTouched = 0.5f;

    private Vector3 _scale;
    private float _radius;
    private Tween? _scaling;

    /// <summary>Goes back to where loose things are: on the open island, or else to its own <see cref="parent"/>.</summary>
    public override void ResetParent()
    {
        if (SceneObject.ActiveInTree)
            StartCoroutine(WaitForResetParent());
        if (Transform.LocalPosition.Z > DeepestZ)
            Transform.LocalPosition = Transform.LocalPosition with { Z = NearZ };
    }

    /// <summary>
    /// Makes it as large as it was made, times the factor, whatever it hangs on. On an island that is far away it is as small as that.
    /// </summary>
    public void SetScale(float factor, float duration, Action? onComplete = null)
    {
        KeepTouchable(factor);
        var around = Transform.Parent?.WorldScale ?? Vector3.One;
        var size = factor * (SceneObject.GetAbove<Island>()?.Transform.WorldScale.X ?? 1);
        var goal = new Vector3(Divide(_scale.X, around.X), Divide(_scale.Y, around.Y), Divide(_scale.Z, around.Z)) * size;
        _scaling?.Kill();
        _scaling = Transform.ScaleTo(goal, duration).OnDone(onComplete);
    }

    /// <summary>What is held while an island goes doesn't go with it.</summary>
    private void FollowFinger()
    {
        if (IsTouching)
            ResetParent();
    }

    /// <summary>However small it is, a finger finds it.</summary>
    private void KeepTouchable(float factor)
    {
        if (collider is CircleCollider circle)
            circle.Radius = MathF.Max(_radius, Fingertip / MathF.Max(factor, SmallestTouched));
    }

    private IEnumerator<Wait> WaitForResetParent()
    {
        while (Transform.Parent is { SceneObject.ActiveInTree: false })
            yield return Wait.EndOfFrame;
        // An island that is still small would grow with the thing on it.
        var island = Island.IsChanging ? null : Island.opened;
        if ((island?.objects ?? parent) is { } home)
            Transform.SetParent(home);
    }

    /// <summary>What hangs on something that has no size keeps its own.</summary>
    private static float Divide(float size, float around) => around == 0 ? size : size / around;
}
