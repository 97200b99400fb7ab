using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>A dot for each page of a scroll view that rests on its children. The one of the current page looks different.</summary>
public abstract class ScrollDots : Component
{
    internal CustomScrollRect scrollRect = null!;

    /// <summary>The first child, switched off.</summary>
    internal SceneObject dotTemplate = null!;

    private readonly List<SceneObject> _dots = [];
    private int activeIndex = -1;

    protected override void OnEnable()
    {
        ListenUntilDisabled(scrollRect.SnappedChildChanged, Choose);
        foreach (var _ in scrollRect.content!.Children)
            AddDot();
        Choose(scrollRect.SnappedChild);
    }

    protected override void OnDisable()
    {
        foreach (var dot in _dots)
            dot.Destroy();
        _dots.Clear();
        activeIndex = -1;
    }

    protected abstract void Highlight(SceneObject dot, bool isActive);

    private void AddDot()
    {
        var dot = dotTemplate.Copy(SceneObject);
        dot.Transform.LocalPosition = Vector3.Zero;
        dot.Transform.LocalAngles = Vector3.Zero;
        dot.Transform.Scale = Vector3.One;
        dot.Active = true;
        _dots.Add(dot);
    }

    private void Choose(int index)
    {
        if (index == activeIndex)
            return;
        activeIndex = index;
        foreach (var (i, dot) in _dots.Index())
            Highlight(dot, i == index);
    }
}
