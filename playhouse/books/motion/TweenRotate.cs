using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Turns an element by the angles that the book's editor counts, and the shorter way.</summary>
public sealed class TweenRotate : TweenUI.TweenVector3
{
    internal bool disableFixing;
    internal BaseBehaviour? node;

    /// <summary>Reading it makes the angles count as they are given, however far that is.</summary>
    public TweenRotate DisableAngleFixing
    {
        get
        {
            disableFixing = true;
            return this;
        }
    }

    public static TweenRotate Rotate(BaseBehaviour target, float time, float delay = 0) =>
        new() { target = target, time = MathF.Max(time, 0), runningTime = -delay };

    public override void Reset()
    {
        base.Reset();
        disableFixing = false;
    }

    protected override void Init()
    {
        node = ElementOf(transform!);
        Init(static thing => ElementOf(thing).localRotation);
        if (!disableFixing)
            TakeShorterWay();
    }

    protected override void Apply()
    {
        if (node.Alive() is not { } turned)
        {
            NDebug.Log("target is null on TweenRotate");
            return;
        }
        Apply(turned.localRotation);
        turned.localRotation = valueVector3;
    }

    private static BaseBehaviour ElementOf(Transform thing) =>
        thing.SceneObject.Get<BaseBehaviour>()
        ?? throw new InvalidOperationException($"\"{thing.SceneObject.Path}\" is no element of a book");
}
