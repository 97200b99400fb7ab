namespace Playhouse.Gameplay;

/// <summary>Makes answers of things that are carried.</summary>
public static class ContactAnswers
{
    /// <summary>
    /// Lets it answer when the child lets go of it on something that carries numbers, or on a part of that. Of several the nearest
    /// counts; over none it just goes home.
    /// </summary>
    public static CollidedTaskActionInvoker AnswersByContact(this Draggable carried)
    {
        var answer = carried.SceneObject.Add(new CollidedTaskActionInvoker());
        carried._released.Add(_ =>
        {
            if (FindTarget(carried.SceneObject) is not { } target)
                return;
            answer.CacheIdentifier(target);
            answer.DoAction();
        });
        return answer;
    }

    private static IObjectIdentifier? FindTarget(SceneObject answer)
    {
        var found = new Collider[64];
        var count = ColliderQuery.Overlap(answer.Get<Collider>()!, found);
        return found.Take(count).Where(IsTarget)
            .MinBy(target => Vector2.Distance(target.WorldBounds.Center, answer.Transform.Position))?
            .SceneObject.GetAbove<IObjectIdentifier>();
    }

    /// <summary>Other answers carry numbers too.</summary>
    private static bool IsTarget(Collider collider) =>
        collider.SceneObject.GetAbove<IObjectIdentifier>() != null && collider.SceneObject.GetAbove<IActionInvoker>() == null;
}
